import { colours } from './colours.ts';
import { svg, type Size } from './scene.ts';
import { label } from './type.ts';

/** White signs on a partner's square, 24 by 24. None is taken from a real one. */
const SIGNS = {
  gem: 'M8 7h8l3 4-7 7-7-7zM5 11h14',
  bars: 'M7 17v-3M12 17v-7M17 17V7',
  sprout: 'M12 19v-7M12 12c0-4-3-6-6-6 0 4 2 6 6 6zM12 15c0-3 3-5 6-5 0 3-2 5-6 5z',
  bank: 'M5 10l7-4 7 4zM7.5 13v4M12 13v4M16.5 13v4',
  coin: 'M12 5a7 7 0 1 0 0 14 7 7 0 0 0 0-14zM12 9v6',
  islands: 'M5 10q3.5-4 7 0t7 0M5 16q3.5-4 7 0t7 0',
  sunrise: 'M5 17h14M8 17a4 4 0 0 1 8 0M12 6v3M6 9l1.8 1.8M18 9l-1.8 1.8',
  bolt: 'M13 5l-6 8h5l-1 6 6-8h-5z',
  letter: 'M5 7.5h14v9.5H5zM5 8l7 5 7-5',
  truck: 'M4 8h9v8H4zM13 11h4l3 3v2h-7',
  leaf: 'M6 18C6 10 10 6 18 6c0 8-4 12-12 12zM6 18l6-6',
} as const;

type Partner = { name: string; below?: string; colour: string; sign: keyof typeof SIGNS };

/** Apps show it 60 points wide. */
const SIZE: Size = [120, 60];

const emblem = (x: number, y: number, side: number, { colour, sign }: Partner) =>
  `<g transform="translate(${x} ${y}) scale(${side / 24})"><rect width="24" height="24" rx="6" fill="${colour}"/>
  <path d="${SIGNS[sign]}" fill="none" stroke="${colours.white}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/></g>`;

/** The mark of a lender or courier fills its box: a short name stands beside the emblem, a long one under it. */
export function partnerMark(mark: Partner): string {
  const { name, below, colour } = mark;
  const bold = { colour, bold: true };
  if (!below && name.length > 4) {
    const size = Math.min(25, 190 / name.length);
    return svg(
      SIZE,
      `${emblem(44, 1, 32, mark)}${label(60, 55, name, { ...bold, size, anchor: 'middle' })}`,
    );
  }
  const room = 72;
  const size = Math.min(31, room / (name.length * 0.66));
  const small = below ? Math.min(17, room / (below.length * 0.56)) : 0;
  return svg(
    SIZE,
    `${emblem(0, 9, 42, mark)}${label(48, below ? 31 : 41, name, { ...bold, size })}
    ${below ? label(48, 49, below, { size: small, colour: colours.ink }) : ''}`,
  );
}

/** The app shows a lender's logo only 40 points wide, in a frame of its own. */
const SMALL: Size = [100, 40];

/** It fills that room, and two letters are all that can be read there. */
export const lenderMark = (mark: Partner) =>
  svg(
    SMALL,
    `${emblem(0, 0, 40, mark)}${label(73, 32, mark.name, { colour: mark.colour, bold: true, size: 32, anchor: 'middle' })}`,
  );
