import { holdFile } from './heldFiles';
import type { MediaAsset, PictureSize } from './media.types';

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
  const { quality = 1, maxWidth = Infinity, maxHeight = Infinity } = size;
  const asset = { fileName: file.name, type: file.type };
  const whole = () => ({ ...asset, uri: holdFile(file), fileSize: file.size });
  if (!canDraw() || !file.type.startsWith('image/')) return whole();
  // A file that only calls itself a picture stays as it is: the screens' checks come later.
  const picture = await createImageBitmap(file).catch(() => undefined);
  if (!picture) return whole();
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);
  const width = Math.round(picture.width * scale);
  const height = Math.round(picture.height * scale);
  if (scale === 1 && quality >= 1) return { ...whole(), width, height };
  const save = drawn(width, height, (on) => on.drawImage(picture, 0, 0, width, height));
  const smaller = await save(file.type, quality);
  return { ...asset, uri: holdFile(smaller), fileSize: smaller.size, width, height };
}
