/*
 * Ties glyphs to colours and sizes through two makers: icon draws the bare glyph, plated centres
 * it on a coloured shape. The looks given here are defaults that the props color, width and height
 * replace for one use. The colours are read from the default palette once, when the module loads.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock3 from 'lucide-react-native/icons/clock-3';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import FileText from 'lucide-react-native/icons/file-text';
import Lock from 'lucide-react-native/icons/lock';
import Search from 'lucide-react-native/icons/search';
import Upload from 'lucide-react-native/icons/upload';
import X from 'lucide-react-native/icons/x';
import { palettes } from '../theme/palettes';
import { icon, plated, round } from './icon';

// What messages, sheets and fields are made of. Apart from the other icons: a first start loads
// these alone.
const { danger, success500, textInactive } = palettes.default;

export const IconClose = icon(() => X);
export const IconCloseX = icon(() => X, { size: 20 });
/**
 * The glyph takes 0.57 of the plate, so 22.8 of these 40. The marks made without a size are 24
 * wide, with a glyph of 13.68.
 */
export const IconCheckCircleGreen = plated(() => Check, round(success500, 40));
export const IconCloseCircleRed = plated(() => X, round(danger));
export const IconTickCircle = plated(() => Check, round(success500));
export const IconLock = icon(() => Lock);
export const IconBack = icon(() => ArrowLeft);
export const IconCarretDown = icon(() => ChevronDown, { size: 20 });
export const IconEye = icon(() => Eye, { size: 20 });
export const IconEyeOff = icon(() => EyeOff, { size: 20 });
export const IconSearch = icon(() => Search, { size: 20 });
export const IconCloseRound = icon(() => CircleX, { size: 20, color: textInactive });
export const IconUpload = icon(() => Upload);
/**
 * The shape is filled with the icon's own colour at a tenth of its strength, so a `color` prop
 * changes outline and tint together.
 */
export const IconInfoDanger = icon(() => CircleAlert, { color: danger, fill: 0.1 });
export const IconClockGray = icon(() => Clock3, { size: 20, color: textInactive });
export const IconCalendar = icon(() => CalendarDays, { size: 20 });
export const IconPdf = icon(() => FileText, { color: danger, fill: 0.1 });
