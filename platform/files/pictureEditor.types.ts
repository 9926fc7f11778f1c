/** The part of a picture that is kept. */
type Cut = {
  /** Quarters by which the picture is turned to the right before. */
  turns: number;
  /** Where the part is in the rotated picture, in shares of its width and height. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Of the file that comes out: "image/png" and so on. */
  type?: string;
  /** 0 to 1. */
  quality: number;
};

type Size = { width: number; height: number };

/** Both reject when the file is no picture. */
export type PictureEditor = {
  /** Of the picture as it is seen, whichever way the camera was held. */
  size(uri: string): Promise<Size>;
  /** Writes the part into a file of its own. */
  cut(uri: string, cut: Cut): Promise<Size & { uri: string }>;
};

/** The part in whole points of a picture of this size. */
export function pointsOf({ x, y, width, height }: Cut, size: Size) {
  const originX = Math.round(x * size.width);
  const originY = Math.round(y * size.height);
  return {
    originX,
    originY,
    width: Math.max(1, Math.min(Math.round(width * size.width), size.width - originX)),
    height: Math.max(1, Math.min(Math.round(height * size.height), size.height - originY)),
  };
}
