/*
 * Gives the glyphs for documents, pictures and receipts their looks, mostly as plain outlines of
 * 24 in the text colour. Two file kinds are told apart by colour with a faint fill, and the
 * profile pair sits on round plates.
 */
import Camera from 'lucide-react-native/icons/camera';
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import FileText from 'lucide-react-native/icons/file-text';
import FileType from 'lucide-react-native/icons/file-type';
import Files from 'lucide-react-native/icons/files';
import Image from 'lucide-react-native/icons/image';
import Images from 'lucide-react-native/icons/images';
import Paperclip from 'lucide-react-native/icons/paperclip';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Video from 'lucide-react-native/icons/video';
import { palettes } from '../theme/palettes';
import { icon, plated, round } from './icon';

const { information, success500, secondary } = palettes.default;

/** The two ways to a new profile photo. */
const PROFILE = { ...round(secondary, 48), share: 0.5 };

// Files, pictures and dates.

export const IconFile = icon(() => FileText, { size: 20 });
/**
 * The same glyph as IconFile, at the default size of 24 instead of 20.
 */
export const IconDocument = icon(() => FileText);
export const IconDocuments = icon(() => Files);
export const IconWord = icon(() => FileType, { color: information, fill: 0.1 });
export const IconExcel = icon(() => FileSpreadsheet, { color: success500, fill: 0.1 });
export const IconPaperClip = icon(() => Paperclip);
export const IconImage = icon(() => Image);
export const IconVideo = icon(() => Video);
export const IconCamera = icon(() => Camera);
export const IconGallery = icon(() => Images);
/**
 * With a share of 0.5 the glyph is 24 wide on the plate of 48. The share also holds for other
 * sizes: a width and height of 96 give a glyph of 48.
 */
export const IconCameraProfile = plated(() => Camera, PROFILE);
export const IconGaleryProfile = plated(() => Images, PROFILE);
export const IconReceipt = icon(() => ReceiptText);
