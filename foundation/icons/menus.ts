/*
 * Defines menu icons in three looks: plain outlines in the text colour, outlines with a faint
 * fill, and glyphs on coloured tiles. The tiles share a few pairs of glyph and plate colour, so
 * one edit to a pair recolours its whole group. A glyph may serve several exports, as the look is
 * what differs. Export names must not occur in the other icon files, because index.ts joins them
 * with `export *`, which can't pass on a name that two modules define.
 */
import Banknote from 'lucide-react-native/icons/banknote';
import Bell from 'lucide-react-native/icons/bell';
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clock3 from 'lucide-react-native/icons/clock-3';
import FileSignature from 'lucide-react-native/icons/file-signature';
import FileText from 'lucide-react-native/icons/file-text';
import Files from 'lucide-react-native/icons/files';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import House from 'lucide-react-native/icons/house';
import IdCard from 'lucide-react-native/icons/id-card';
import Inbox from 'lucide-react-native/icons/inbox';
import KeyRound from 'lucide-react-native/icons/key-round';
import Landmark from 'lucide-react-native/icons/landmark';
import LayoutTemplate from 'lucide-react-native/icons/layout-template';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Scale from 'lucide-react-native/icons/scale';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Star from 'lucide-react-native/icons/star';
import Store from 'lucide-react-native/icons/store';
import Truck from 'lucide-react-native/icons/truck';
import UserRound from 'lucide-react-native/icons/user-round';
import UsersRound from 'lucide-react-native/icons/users-round';
import Wrench from 'lucide-react-native/icons/wrench';
import { palettes } from '../theme/palettes';
import { icon, plated } from './icon';

/**
 * Read once on load from the default palette, so these icons don't follow a change of palette by
 * themselves; a screen passes `color` for that.
 */
const {
  secondary,
  secondaryTint,
  tertiary,
  containerOrange,
  information,
  info,
  danger,
  errorAccent,
} = palettes.default;
/**
 * In these pairs `color` is the glyph and `plate` the tile behind it. They set no size and no
 * `round`, so plated falls back to a tile of 35 with a glyph of 19.95 and corners of 9.8 (0.28 of
 * the side).
 */
const TEAL = { color: secondary, plate: secondaryTint };
const ORANGE = { color: tertiary, plate: containerOrange };
const BLUE = { color: information, plate: info };
const RED = { color: danger, plate: errorAccent };

// The tabs, the dashboard menu and the account menu.

export const IconHome = icon(() => House);
/**
 * ReceiptText appears three times here: plain in this one, tinted in IconReceiptEdit and on a tile
 * in IconTaxReturn.
 */
export const IconTransaction = icon(() => ReceiptText);
export const IconLoan = icon(() => HandCoins);
export const IconChat = icon(() => MessageCircleMore);
export const IconUser = icon(() => UserRound);
export const IconBell = icon(() => Bell);
export const IconInbox = icon(() => Inbox);
export const IconMail = icon(() => Mail);
/**
 * A fill of 0.12 paints the inside of the shape in the outline's colour at 12% opacity. A `color`
 * prop replaces both, so the tint can't fall out of step with the outline.
 */
export const IconLoanDashboard = icon(() => HandCoins, { color: secondary, fill: 0.12 });
export const IconShoppingBagDashboard = icon(() => ShoppingBag, { color: secondary, fill: 0.12 });
export const IconStarDashboard = icon(() => Star, { color: secondary, fill: 0.12 });
export const IconLawDashboard = icon(() => Scale, { color: secondary, fill: 0.12 });
export const IconLayoutDashboard = icon(() => LayoutTemplate, { color: secondary, fill: 0.12 });
export const IconFileTextDashboard = icon(() => FileText, { color: secondary, fill: 0.12 });
export const IconMoneyDashboard = icon(() => Banknote, { color: secondary, fill: 0.12 });
export const IconDocumentOrder = icon(() => FileSignature, { color: secondary, fill: 0.12 });
export const IconReceiptEdit = icon(() => ReceiptText, { color: secondary, fill: 0.12 });
/**
 * On a tile, `color` changes the glyph alone. The plate gives way only to a backgroundColor in
 * `style`, which plated applies after its own box.
 */
export const IconBuilding = plated(() => Building2, TEAL);
export const IconDoc = plated(() => Files, TEAL);
export const IconCarSend = plated(() => Truck, TEAL);
export const IconFinace = plated(() => Landmark, TEAL);
export const IconBalance = plated(() => Scale, TEAL);
export const IconTaxReturn = plated(() => ReceiptText, TEAL);
export const IconCapital = plated(() => Banknote, TEAL);
export const IconOfflineStore = plated(() => Store, TEAL);
/**
 * Takes the TEAL pair like its neighbours; the BLUE pair is used further down.
 */
export const IconClockBlue = plated(() => Clock3, TEAL);
export const IconCalendarColored = plated(() => CalendarDays, TEAL);
export const IconPeople = plated(() => UsersRound, TEAL);
export const IconPersonalCard = plated(() => IdCard, TEAL);
export const IconDocLegal = plated(() => ScrollText, TEAL);
export const IconProfileCompany = plated(() => Store, TEAL);
export const IconExp = plated(() => BriefcaseBusiness, ORANGE);
export const IconsettingProfile = plated(() => Wrench, ORANGE);
export const IconKey = plated(() => KeyRound, BLUE);
export const Iconphone = plated(() => Smartphone, BLUE);
export const IconShield = plated(() => ShieldCheck, BLUE);
/**
 * The one tile here with the RED pair, which sets it apart from the other rows.
 */
export const Iconlogout = plated(() => LogOut, RED);
