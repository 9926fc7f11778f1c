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
    // A JPEG would be black where the picture is clear.
    if (type === 'image/jpeg') {
      Object.assign(context, { globalCompositeOperation: 'destination-over', fillStyle: 'white' });
      context.resetTransform();
      context.fillRect(0, 0, width, height);
    }
    return new Promise<Blob>((resolve, reject) => {
      const take = (file: Blob | null) => (file ? resolve(file) : reject(new Error('No picture')));
      canvas.toBlob(take, type, quality);
    });
  };
}

/** Not every browser knows a type for an iPhone's photos. */
const isPicture = ({ name, type }: File) => type.startsWith('image/') || /\.hei[cf]$/i.test(name);

const asItIs = (file: File) => ({
  fileName: file.name,
  type: file.type,
  fileSize: file.size,
  uri: holdFile(file),
});

/** A chosen file as a pick; nothing for a picture that can't be drawn. */
async function takePicture(file: File, size: PictureSize = {}): Promise<MediaAsset | undefined> {
  if (!canDraw() || !isPicture(file)) return asItIs(file);
  return fitPicture(file, size).catch(() => undefined);
}

/** One after the other: a cheap phone has no room for several large photos at a time. */
export async function takePictures(chosen: readonly File[], size?: PictureSize) {
  const taken: (MediaAsset | undefined)[] = [];
  for (const file of chosen) taken.push(await takePicture(file, size));
  return taken;
}

async function fitPicture(file: File, size: PictureSize): Promise<MediaAsset> {
  const picture = await createImageBitmap(file);
  try {
    return await fitted(file, picture, size);
  } finally {
    picture.close();
  }
}

/** The picture, redrawn where it is larger or finer than wanted. */
async function fitted(file: File, picture: ImageBitmap, size: PictureSize): Promise<MediaAsset> {
  const { quality = 1 } = size;
  const limits = limitsOf(size);
  const { width, height } = picture;
  const whole = { fileSize: file.size, type: file.type, width, height };
  if (quality >= 1 && isWithin(limits, whole)) return { ...asItIs(file), width, height };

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
