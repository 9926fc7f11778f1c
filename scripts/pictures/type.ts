/*
 * Sets text as SVG: partners' wordmarks and the app's own logo. `label` writes one line of text,
 * which `wordmark` and `logo` place inside a picture from `svg`. The marks are bare parts without
 * an `<svg>` around them, to be placed in another picture.
 */
import { colours } from './colours.ts';
import { svg, type Size } from './scene.ts';

type Style = {
  size: number;
  colour?: string;
  bold?: boolean;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
};

/**
 * `y` is the baseline, not the top. A bare ampersand would make the SVG invalid, hence the escape.
 */
export function label(x: number, y: number, text: string, style: Style): string {
  const { size, colour = colours.ink, bold = false, anchor = 'start', spacing = 0 } = style;
  const escaped = text.replaceAll('&', '&amp;');
  return `<text x="${x}" y="${y}" font-family="Ubuntu" font-weight="${bold ? 700 : 500}" font-size="${size}" letter-spacing="${spacing}" text-anchor="${anchor}" fill="${colour}">${escaped}</text>`;
}

/** A partner's name in plain type with a coloured bar: no partner's own logo is copied. */
export function wordmark(size: Size, name: string, colour: string, below = ''): string {
  const [width, height] = size;
  // Height or length limits the letters, whichever is tighter: at 160 by 60, eight letters without
  // a second line get min(51, 30) = 30. Names under six letters count as six, so they don't grow
  // huge.
  const wide = Math.min(height * (below ? 0.42 : 0.85), (width * 1.5) / Math.max(name.length, 6));
  const narrow = Math.min(wide * 0.48, (width * 1.75) / Math.max(below.length, 6));
  // A name alone has its baseline a third of the letter size below the middle, which centres it by
  // eye.
  const middle = below ? height * 0.52 : height * 0.5 + wide * 0.34;
  return svg(
    size,
    `${label(width / 2, middle, name, { size: wide, colour, bold: true, anchor: 'middle' })}
    ${below ? label(width / 2, height * 0.8, below, { size: narrow, colour: colours.grey, anchor: 'middle', spacing: 0.3 }) : ''}`,
  );
}

const MARK = (left: string, right: string, dot: string) => `
  <path d="M8 12 27 56" stroke="${left}" stroke-width="13" stroke-linecap="round"/>
  <path d="M27 56 46 12" stroke="${right}" stroke-width="13" stroke-linecap="round"/>
  <circle cx="27" cy="9.5" r="6.2" fill="${dot}"/>`;

/** The V of the logo: a seller with raised arms. 54 wide and 63 high. */
export const mark = MARK(colours.teal, colours.navy, colours.orange);
export const markOnDark = MARK('#29BBD5', colours.white, colours.orange);
export const whiteMark = MARK(colours.white, colours.white, colours.white);

const LOGO: Size = [160, 90];
/**
 * Positions inside the group are in the mark's units, before scaling. The text starts at 48,
 * within the mark's width, because the V is narrow near the baseline.
 */
export const logo = svg(
  LOGO,
  `<g transform="translate(3 8) scale(.965)">${mark}
    ${label(48, 61.5, 'orna', { size: 54, colour: colours.navy, bold: true, spacing: -1.6 })}
    ${label(51, 82, 'UMKM', { size: 18, colour: colours.teal, bold: true, spacing: 12.6 })}
  </g>`,
);
