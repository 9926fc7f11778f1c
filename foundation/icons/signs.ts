/*
 * Defines the signs for notices, ratings, favourites and read marks. `icon` takes a glyph with its
 * options, `plated` sets one on a plate, and `round` prepares the options for a round plate from a
 * colour. Several signs come as pairs for on and off, which keep one size so that swapping them
 * does not move what stands beside them. The options are evaluated on loading, with the colours
 * taken from the default palette.
 */
import Check from 'lucide-react-native/icons/check';
import CheckCheck from 'lucide-react-native/icons/check-check';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Clock3 from 'lucide-react-native/icons/clock-3';
import Dot from 'lucide-react-native/icons/dot';
import Heart from 'lucide-react-native/icons/heart';
import Info from 'lucide-react-native/icons/info';
import Moon from 'lucide-react-native/icons/moon';
import OctagonAlert from 'lucide-react-native/icons/octagon-alert';
import Signature from 'lucide-react-native/icons/signature';
import Star from 'lucide-react-native/icons/star';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import Timer from 'lucide-react-native/icons/timer';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import UserCheck from 'lucide-react-native/icons/user-check';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { palettes } from '../theme/palettes';
import { icon, plated, round } from './icon';

/**
 * Taken once on loading; the signs below keep these values.
 */
const {
  information,
  tertiary,
  textInactive,
  container,
  danger,
  secondary,
  warning,
  secondaryBlack,
  disabledDark,
} = palettes.default;

// States, ratings and notices.

export const IconInfo = icon(() => Info, { size: 20 });
export const IconInfoBig = icon(() => Info, { color: tertiary, fill: 0.12 });
export const IconInfoDisable = icon(() => Info, { size: 16, color: textInactive });
/**
 * Takes the triangle, not the "i" of its neighbours, at the same size of 16 as the disabled and
 * white ones.
 */
export const IconInfoWarn = icon(() => TriangleAlert, { size: 16, color: tertiary });
export const IconInfoWhite = icon(() => Info, { size: 16, color: container });
export const IconWarning = icon(() => TriangleAlert, { color: tertiary, fill: 0.12 });
export const IconWarningBlue = icon(() => TriangleAlert, { color: secondary, fill: 0.12 });
/**
 * A fill of 0.1 where the other tinted signs here have 0.12, as with the danger signs of orders.
 */
export const IconDanger = icon(() => OctagonAlert, { color: danger, fill: 0.1 });
export const IconAlertCircle = icon(() => CircleAlert, { color: tertiary });
export const IconHelp = icon(() => CircleQuestionMark);
export const IconMoon = icon(() => Moon);
/**
 * `round` turns the colour into the options that `plated` takes; the three check marks differ by
 * that colour only.
 */
export const IconCheckCircleYellow = plated(() => Check, round(warning));
export const IconCheckCircleBlue = plated(() => Check, round(secondary));
export const IconCheckCircleGray = plated(() => Check, round(secondaryBlack));
/**
 * `share` stands after the spread, so 0.5 holds even if `round` sets a share itself. The second
 * argument, 90, goes to `round` and is left out for the check marks.
 */
export const IconLikeShape = plated(() => ThumbsUp, { ...round(secondary, 90), share: 0.5 });
export const IconThumbsUp = icon(() => ThumbsUp);
/**
 * Fill 1 here, against the 0.12 of the tinted signs. The inactive star has the same size and fill
 * and differs by colour alone, so a row of both stays even.
 */
export const IconStar = icon(() => Star, { size: 16, color: warning, fill: 1 });
export const IconStarInactive = icon(() => Star, { size: 16, color: secondaryBlack, fill: 1 });
/**
 * The larger pair repeats the colours of the small one at 32; a new rating colour has to be set in
 * both pairs.
 */
export const IconStarLg = icon(() => Star, { size: 32, color: warning, fill: 1 });
export const IconStarLgInactive = icon(() => Star, { size: 32, color: secondaryBlack, fill: 1 });
/**
 * Active and inactive differ in two ways: this one has the danger colour and fill 1, the other a
 * grey text colour and no fill option.
 */
export const IconFavActive = icon(() => Heart, { size: 20, color: danger, fill: 1 });
export const IconFavInActive = icon(() => Heart, { size: 20, color: textInactive });
/**
 * Equal to `IconFavInActive` in glyph and options, yet separate: a change to one does not reach
 * the other.
 */
export const IconFavInActive2 = icon(() => Heart, { size: 20, color: textInactive });
export const IconClock = icon(() => Clock3, { size: 20 });
export const IconTimer = icon(() => Timer, { size: 20, color: tertiary });
export const IconWifiOff = icon(() => WifiOff, { color: danger });
/**
 * Read is two ticks in the secondary colour, unread one tick in the inactive colour, so the state
 * shows by shape as well as by colour.
 */
export const IconRead = icon(() => CheckCheck, { size: 16, color: secondary });
export const IconUnread = icon(() => Check, { size: 16, color: textInactive });
export const IconDot = icon(() => Dot, { color: disabledDark });
/** The mark of the provider of electronic signatures. */
export const IconSigner = plated(() => Signature, { plate: information, size: 40 });
export const IconSignerAccount = icon(() => UserCheck, { size: 20 });
