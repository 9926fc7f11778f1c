import { holdFile } from './heldFiles';
import type { MediaAsset, PictureSize } from './media.types';
import { drawWithin, FINEST, isWithin, limitsOf, writtenName, writtenType } from './pictureSize';

const canDraw = () => typeof createImageBitmap === 'function' && typeof document !== 'undefined';

type Draw = (on: CanvasRenderingContext2D) => void | Promise<void>;

/** A drawing of the given size; the function that comes back saves it as a file. */
export function drawn(width: number, height: number, draw: Draw) {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas');
  const isDone = draw(context);
  return async (type = 'image/jpeg', quality = 0.92) => {
    await isDone;
    return new Promise<Blob>((resolve, reject) => {
      const take = (file: Blob | null) => (file ? resolve(file) : reject(new Error('No picture')));
      canvas.toBlob(take, type, quality);
    });
  };
}

/** A chosen picture as a pick, redrawn where it is larger or finer than wanted. */
export async function takePicture(file: File, size: PictureSize = {}): Promise<MediaAsset> {
  const { quality = 1 } = size;
  const limits = limitsOf(size);
  const whole = { fileName: file.name, type: file.type, fileSize: file.size };
  const asItIs = () => ({ ...whole, uri: holdFile(file) });
  if (!canDraw() || !file.type.startsWith('image/')) return asItIs();
  // A file that only calls itself a picture stays as it is: the screens' checks come later.
  const picture = await createImageBitmap(file).catch(() => undefined);
  if (!picture) return asItIs();
  const { width, height } = picture;
  const known = { ...asItIs(), width, height };
  if (quality >= 1 && isWithin(limits, known)) return known;

  const type = writtenType(file.type);
  const { smaller, ...written } = await drawWithin(limits, async (room) => {
    const scale = Math.min(1, room.width / width, room.height / height);
    const drawnSize = { width: Math.round(width * scale), height: Math.round(height * scale) };
    const save = drawn(drawnSize.width, drawnSize.height, (on) =>
      on.drawImage(picture, 0, 0, drawnSize.width, drawnSize.height),
    );
    const blob = await save(type, Math.min(quality, FINEST));
    return { ...drawnSize, smaller: blob, fileSize: blob.size };
  });
  return { ...written, uri: holdFile(smaller), type, fileName: writtenName(file.name, type) };
}
