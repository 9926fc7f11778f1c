import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { MediaAsset, PictureSize } from './media.types';
import { drawWithin, FINEST, isWithin, limitsOf, writtenName } from './pictureSize';

type Picked = MediaAsset & { fileName: string };

const draw = (uri: string, room: { maxWidth: number; maxHeight: number }) =>
  ImageManipulator.manipulate(uri, room).renderAsync();

/** Large enough to see that a picture can be drawn. */
const GLANCE = { maxWidth: 100, maxHeight: 100 };

/** A phone lays no white under a JPEG: what may be clear in places becomes a PNG. */
const typeFor = (type: string) =>
  /^image\/(jpe?g|hei[cf])$/i.test(type) ? 'image/jpeg' : 'image/png';

/**
 * A picked file, a photo as forms take it: iPhones have them as HEIC, and many are too large. Nothing
 * for a picture that can't be drawn.
 */
export async function fitPicture(picked: Picked, size: PictureSize): Promise<Picked | undefined> {
  const limits = limitsOf(size);
  // Pickers may name the size of the original, of which this file is a smaller copy.
  const photo = { ...picked, fileSize: new File(picked.uri).size };
  if (!photo.type?.startsWith('image/')) return photo;
  const type = typeFor(photo.type);
  const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const compress = Math.min(size.quality ?? 1, FINEST);
  try {
    if (isWithin(limits, photo)) {
      await draw(photo.uri, GLANCE);
      return photo;
    }
    const written = await drawWithin(limits, async ({ width, height }) => {
      const drawn = await draw(photo.uri, { maxWidth: width, maxHeight: height });
      const { base64: _, ...saved } = await drawn.saveAsync({ format, compress });
      return { ...saved, fileSize: new File(saved.uri).size };
    });
    return { ...written, type, fileName: writtenName(photo.fileName, type) };
  } catch {
    return undefined;
  }
}
