/*
 * Builds the small logos as a table from file name to picture, filled once when the module loads.
 * The courier marks come from `partnerMark` and the bank names from `wordmark`, while `code` draws
 * its own grid of squares from a fixed formula, so each run gives the same picture.
 */
import { colours } from './colours.ts';
import { partnerMark } from './partners.ts';
import { svg, type Size } from './scene.ts';
import { wordmark } from './type.ts';

/** A line of text fills it: apps show it 20 points high. */
const LOGO: Size = [130, 40];
const { blue, navy, orange, red, green } = colours;

/**
 * Must stand above `logos`: filling that table calls `code`, which is hoisted, but this constant
 * is not.
 */
const square = (x: number, y: number, width: number, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${width}" rx=".3" ${more}/>`;

/** The couriers and banks that records name, and a code to pay by. */
export const logos: Record<string, string> = {
  'logo-kilat.png': partnerMark({ name: 'Kilat', below: 'Ekspres', colour: red, sign: 'bolt' }),
  'logo-pos.png': partnerMark({ name: 'Pos', below: 'Nusantara', colour: orange, sign: 'letter' }),
  'logo-lintas.png': partnerMark({ name: 'Lintas', below: 'Kargo', colour: green, sign: 'truck' }),
  'logo-bca.png': wordmark(LOGO, 'BCA', blue),
  'logo-mandiri.png': wordmark(LOGO, 'Mandiri', navy),
  'logo-bni.png': wordmark(LOGO, 'BNI', orange),
  'logo-bri.png': wordmark(LOGO, 'BRI', blue),
  'logo-qris.png': wordmark(LOGO, 'QRIS', navy),
  'qris-code.png': code(29),
};

/** Looks like a code; no reader finds anything in it. */
function code(size: number): string {
  const corners = [
    [0, 0],
    [size - 7, 0],
    [0, size - 7],
  ] as const;
  // Takes in a margin of one cell around each 7 by 7 corner, so no dot touches a frame. With size
  // 29 the right corner starts at 22 and keeps columns 21 to 28 free.
  const isCorner = (x: number, y: number) =>
    corners.some(([left, top]) => x >= left - 1 && x < left + 8 && y >= top - 1 && y < top + 8);
  // `at` counts cells row by row. The power binds before the remainder: cell (9, 0) gives 657 ** 3
  // % 101 = 38 and is drawn, cell (8, 0) gives 58 and stays empty.
  const dots = Array.from({ length: size * size }, (_, at) => [at % size, Math.floor(at / size)])
    .filter(([x = 0, y = 0]) => !isCorner(x, y) && (x * 73 + y * 179) ** 3 % 101 < 47)
    .map(([x = 0, y = 0]) => square(x, y, 1));
  // A stroke is one unit wide by default and lies half outside its square, so a square of 6 set in
  // by 0.5 covers exactly 7 cells.
  const frames = corners.map(
    ([x, y]) => square(x + 0.5, y + 0.5, 6, 'fill="none" stroke="#000"') + square(x + 2, y + 2, 3),
  );
  // The scale suits 29 cells only: 29 * 8 = 232, which leaves 4 on each side of 240. Another size
  // needs another scale.
  return svg(
    [240, 240],
    `<path d="M0 0h240v240H0z" fill="#fff"/><g transform="translate(4 4) scale(8)">${[...frames, ...dots].join('')}</g>`,
  );
}
