/*
 * Builds the round share buttons, each a glyph on a coloured plate made by `plated`. All start
 * from the measures in `ROUND`; some add a plate colour of their own, the others take the pale set
 * as it is.
 */
import Bird from 'lucide-react-native/icons/bird';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Link from 'lucide-react-native/icons/link';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Send from 'lucide-react-native/icons/send';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { palettes } from '../theme/palettes';
import { plated } from './icon';

const { success500, information, blue, secondary, secondaryTint } = palettes.default;

const ROUND = { size: 44, round: true, share: 0.5 };
/**
 * The spread comes first, so keys written after it would win over those of `ROUND`. The result is
 * size 44, round, share 0.5, with a tinted plate and the glyph in the secondary colour.
 */
const PALE = { ...ROUND, plate: secondaryTint, color: secondary };

// Ways to share a product. Plain signs: no network's own logo.

export const IconWaShare = plated(() => MessageCircle, { ...ROUND, plate: success500 });
export const IconFbShare = plated(() => ThumbsUp, { ...ROUND, plate: information });
export const IconTwitterShare = plated(() => Bird, { ...ROUND, plate: blue });
export const IconTelegramShare = plated(() => Send, { ...ROUND, plate: secondary });
/**
 * This and the next two get the very same `PALE` object, so an edit there changes all three.
 */
export const IconCopylinkShare = plated(() => Link, PALE);
export const IconEmailShare = plated(() => Mail, PALE);
export const IconOtherShare = plated(() => Ellipsis, PALE);
