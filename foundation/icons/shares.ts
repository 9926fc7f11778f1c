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

// Ways to share a product. Plain signs: no network's own logo.

export const IconWaShare = plated(() => MessageCircle, {
  plate: success500,
  size: 44,
  round: true,
  share: 0.5,
});
export const IconFbShare = plated(() => ThumbsUp, {
  plate: information,
  size: 44,
  round: true,
  share: 0.5,
});
export const IconTwitterShare = plated(() => Bird, {
  plate: blue,
  size: 44,
  round: true,
  share: 0.5,
});
export const IconTelegramShare = plated(() => Send, {
  plate: secondary,
  size: 44,
  round: true,
  share: 0.5,
});
export const IconCopylinkShare = plated(() => Link, {
  plate: secondaryTint,
  color: secondary,
  size: 44,
  round: true,
  share: 0.5,
});
export const IconEmailShare = plated(() => Mail, {
  plate: secondaryTint,
  color: secondary,
  size: 44,
  round: true,
  share: 0.5,
});
export const IconOtherShare = plated(() => Ellipsis, {
  plate: secondaryTint,
  color: secondary,
  size: 44,
  round: true,
  share: 0.5,
});
