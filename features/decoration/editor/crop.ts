export type Size = { width: number; height: number };

/** How the picture lies behind the frame: its middle, in points from the frame's, and its size. */
export type Place = { x: number; y: number; scale: number };

/** In the middle, and no larger than it must be to fill the frame. */
export const CENTRED: Place = { x: 0, y: 0, scale: 1 };

const LARGEST = 8;

const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

export const turnedSize = ({ width, height }: Size, turns: number): Size =>
  turns % 2 === 1 ? { width: height, height: width } : { width, height };

/** The picture as it shows, rotated already. */
export function drawnSize(picture: Size, frame: Size, scale: number): Size {
  const fill = Math.max(frame.width / picture.width, frame.height / picture.height) * scale;
  return { width: picture.width * fill, height: picture.height * fill };
}

/** The nearest place at which no part of the frame is empty. */
export function filling(picture: Size, frame: Size, { x, y, scale: wanted }: Place): Place {
  const scale = Math.max(1, Math.min(LARGEST, wanted));
  const { width, height } = drawnSize(picture, frame, scale);
  return {
    scale,
    x: within(x, (width - frame.width) / 2),
    y: within(y, (height - frame.height) / 2),
  };
}

/** What of the picture lies in the frame, in shares of its width and height. */
export function partInFrame(picture: Size, frame: Size, { x, y, scale }: Place) {
  const { width, height } = drawnSize(picture, frame, scale);
  return {
    x: ((width - frame.width) / 2 - x) / width,
    y: ((height - frame.height) / 2 - y) / height,
    width: frame.width / width,
    height: frame.height / height,
  };
}
