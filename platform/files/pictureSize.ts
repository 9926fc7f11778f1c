import type { PictureSize } from './media.types';

type Size = { width: number; height: number };
type Limits = Size & { bytes: number };

/** No form takes a larger photo. */
const MOST_BYTES = 5_000_000;

/** Larger drawings don't fit into every device's memory. */
export const LONGEST_SIDE = 4000;

/** Drawn finer than this, a photo only gets larger. */
export const FINEST = 0.9;

const TRIES = 6;

export const limitsOf = ({ maxWidth, maxHeight, maxBytes }: PictureSize): Limits => ({
  width: maxWidth ?? Infinity,
  height: maxHeight ?? Infinity,
  bytes: maxBytes ?? MOST_BYTES,
});

/** Whether a picture can be sent as it is. Forms take JPEG and PNG; phones and the web have others. */
export const isWithin = (
  { width, height, bytes }: Limits,
  picture: Partial<Size> & { fileSize: number; type?: string },
) =>
  /^image\/(jpe?g|png)$/i.test(picture.type ?? '') &&
  (picture.width ?? 0) <= width &&
  (picture.height ?? 0) <= height &&
  picture.fileSize <= bytes;

/** The format that a picture keeps: a PNG may be clear in places, which no JPEG can be. */
export const writtenType = (type = '') => (type === 'image/png' ? type : 'image/jpeg');

/** The name with the ending of that type. */
export const writtenName = (name: string, type?: string) =>
  `${name.replace(/\.[^.]*$/, '')}.${writtenType(type) === 'image/png' ? 'png' : 'jpg'}`;

/** Draws a picture within the limits: first as large as they allow, then smaller until the file fits. */
export async function drawWithin<Drawn extends Size & { fileSize: number }>(
  limits: Limits,
  draw: (room: Size) => Promise<Drawn>,
): Promise<Drawn> {
  let room = {
    width: Math.min(limits.width, LONGEST_SIDE),
    height: Math.min(limits.height, LONGEST_SIDE),
  };
  for (let tries = 1; ; tries += 1) {
    const drawn = await draw(room);
    if (drawn.fileSize <= limits.bytes || tries === TRIES) return drawn;
    // A file's bytes go with the picture's area; smaller ones need a few more for each point.
    const scale = 0.9 * Math.sqrt(limits.bytes / drawn.fileSize);
    room = { width: shrunk(drawn.width, scale), height: shrunk(drawn.height, scale) };
  }
}

const shrunk = (side: number, scale: number) => Math.max(1, Math.floor(side * scale));
