import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { MediaAsset, PictureSize } from './media.types';
import { drawWithin, FINEST, isWithin, limitsOf, writtenName, writtenType } from './pictureSize';

type Picked = MediaAsset & { fileName: string };

/** A picked file, a photo as forms take it: iPhones have them as HEIC, and many are too large. */
export async function fitPicture(picked: Picked, size: PictureSize): Promise<Picked> {
  const limits = limitsOf(size);
  // Pickers may name the size of the original, of which this file is a smaller copy.
  const photo = { ...picked, fileSize: new File(picked.uri).size };
  if (!photo.type?.startsWith('image/') || isWithin(limits, photo)) return photo;
  const type = writtenType(photo.type);
  const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const compress = Math.min(size.quality ?? 1, FINEST);
  try {
    const written = await drawWithin(limits, async ({ width, height }) => {
      const room = { maxWidth: width, maxHeight: height };
      const drawn = await ImageManipulator.manipulate(photo.uri, room).renderAsync();
      const { base64: _, ...saved } = await drawn.saveAsync({ format, compress });
      return { ...saved, fileSize: new File(saved.uri).size };
    });
    return { ...written, type, fileName: writtenName(photo.fileName, type) };
  } catch {
    // A file that only calls itself a picture stays as it is: the screens' checks come later.
    return photo;
  }
}
