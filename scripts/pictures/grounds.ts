/*
 * Draws the quiet grounds of headers, cards and pages as SVG texts. Most lay a full colour down
 * first, then large soft forms, and at last a few objects near an edge or in a group. `house` and
 * `tree` build the street from shapes that share one ground line. The account card's forms have no
 * full colour, so what lies beneath them shows through.
 */
import { colours, tints } from './colours.ts';
import { blob, drawing, svg, type Size } from './scene.ts';

// Pictures that lie behind texts: soft forms, with objects only where no text stands.

const { navy, teal, white } = colours;

/**
 * Centres may lie on or beyond the picture's edge, which cuts the form off: one at y 154 on a card
 * 150 high shows only its upper part.
 */
const shape = (cx: number, cy: number, rx: number, ry: number, fill: string, form = 0) =>
  `<path d="${blob(cx, cy, rx, ry, form)}" fill="${fill}"/>`;
const full = ([width, height]: Size, fill: string) =>
  `<rect width="${width}" height="${height}" fill="${fill}"/>`;

const LOAN: Size = [375, 150];
export const loanHeader = svg(
  LOAN,
  `${full(LOAN, '#E1F3F6')}${shape(330, 20, 110, 90, '#C9E9EF')}${shape(20, 150, 90, 50, '#D5EEF3', 1)}`,
);

/**
 * Two cards share this size, so a change moves the edges of both.
 */
const CARD: Size = [343, 150];
export const loanCard = svg(
  CARD,
  `${full(CARD, white)}${shape(330, 0, 80, 56, '#EAF6F9')}${shape(6, 154, 74, 44, '#F2FAFB', 2)}`,
);

/**
 * The star ends at 324 and leaves 19 units to the right edge.
 */
export const ratingCard = svg(
  CARD,
  `${full(CARD, '#EAF6F9')}${shape(320, 4, 92, 66, '#D3EDF2')}${shape(10, 152, 100, 46, '#DDF1F5', 1)}
  ${drawing('star', 300, 10, 24)}`,
);

/**
 * The trophy takes 314 to 358 at the right; the rest is left to the text.
 */
const BANNER: Size = [375, 210];
export const ratingBanner = svg(
  BANNER,
  `${full(BANNER, teal)}${shape(340, 20, 130, 100, '#0084A0')}${shape(20, 214, 150, 70, '#007C96', 1)}
  ${shape(352, 4, 66, 52, '#0A9DB8', 2)}${drawing('trophy', 314, 16, 44)}`,
);

const TAX: Size = [375, 220];
export const taxHeader = svg(
  TAX,
  `${full(TAX, teal)}${shape(350, 10, 150, 110, '#0084A0')}${shape(0, 210, 170, 80, '#007C96', 1)}`,
);

/**
 * Forms stand only near the upper and lower ends, so the long middle stays even behind the text.
 */
const PAGE: Size = [375, 720];
export const taxPage = svg(
  PAGE,
  `${full(PAGE, '#F5FBFF')}${shape(350, 10, 210, 150, '#E1F3F6')}${shape(0, 90, 90, 80, '#EAF6F9', 2)}
  ${shape(40, 730, 210, 120, '#E1F3F6', 1)}${shape(370, 620, 80, 70, '#EAF6F9')}`,
);

/**
 * The clip rounds the corners. Without it the full colour and the forms would fill them, as
 * neither knows of the radius.
 */
const CALL: Size = [320, 100];
export const financingBanner = svg(
  CALL,
  `<clipPath id="card"><rect width="320" height="100" rx="10"/></clipPath><g clip-path="url(#card)">
    ${full(CALL, '#E1F3F6')}${shape(160, 58, 132, 62, '#C9E9EF')}${shape(10, 104, 70, 34, '#D5EEF3', 1)}
    <ellipse cx="160" cy="87" rx="112" ry="4" fill="${navy}" opacity=".1"/>
    ${drawing('laptop', 50, 22, 66)}${drawing('shop', 126, 20, 68)}${drawing('rupiah', 184, 52, 34)}
    ${drawing('open-book', 222, 44, 44)}${drawing('light-bulb', 234, 10, 28)}</g>`,
);

/** The shape behind a legal aid card's upper part, stretched to the card's width. */
export const wave = svg(
  [343, 170],
  `<path d="M0 0h343v112C290 168 236 176 172 150S58 112 0 146z" fill="#DDF1F5"/>
  <path d="M0 0h343v84C286 138 232 146 168 122S56 88 0 118z" fill="#CBEAF0"/>`,
);

/**
 * Stands on y 118, where `tree` and the street's pavement begin too, so the three must change
 * together. Each of the five awning stripes is 0.8 wider than a fifth of the wall, so the awning
 * juts out by 2 on both sides: a wall of 62 from x 40 gets stripes of 13.2 that reach from 38 to
 * 104. Even stripes take the roof's colour, which puts it at both ends.
 */
function house(x: number, width: number, height: number, wall: string, roof: string): string {
  const top = 118 - height;
  const stripe = width / 5;
  return `<rect x="${x}" y="${top}" width="${width}" height="${height}" rx="2" fill="${wall}"/>
    ${[0, 1, 2, 3, 4].map((n) => `<path d="M${x - 2 + n * (stripe + 0.8)} ${top}h${stripe + 0.8}v9a${(stripe + 0.8) / 2} ${(stripe + 0.8) / 2} 0 0 1-${stripe + 0.8} 0z" fill="${n % 2 ? white : roof}"/>`).join('')}
    <rect x="${x + width * 0.14}" y="${top + 20}" width="${width * 0.36}" height="${height * 0.3}" rx="1.5" fill="${white}" opacity=".75"/>
    <path d="M${x + width * 0.62} 118v-${height * 0.5}h${width * 0.24}v${height * 0.5}z" fill="${white}" opacity=".75"/>`;
}

/**
 * The trunk is 0.9 of the size and the crown's middle is at the full size, so the trunk ends
 * inside the crown, which is drawn over it. At size 42 the middle lies at 76.
 */
const tree = (x: number, size: number, fill: string) =>
  `<path d="M${x} 118v-${size * 0.9}" stroke="#8CCBD7" stroke-width="2.5"/><ellipse cx="${x}" cy="${118 - size}" rx="${size * 0.42}" ry="${size * 0.55}" fill="${fill}"/>`;

/** A street of small shops along the bottom of the screens before sign-in. */
export const street = svg(
  [375, 130],
  `<path d="M0 130V74C40 44 84 52 124 70S214 46 258 60s78 14 117-12v82z" fill="#EDF8FA"/>
  ${tree(20, 34, '#BFE4EB')}${house(40, 62, 52, '#CDEBF0', teal)}${tree(118, 26, '#CBEAF0')}
  ${house(138, 74, 64, '#BFE4EB', '#F7A94B')}${tree(228, 36, '#BFE4EB')}${house(246, 58, 48, '#CDEBF0', '#33A8BD')}
  ${tree(320, 28, '#CBEAF0')}${tree(342, 42, '#BFE4EB')}
  <path d="M0 118h375v12H0z" fill="#BFE4EB"/>`,
);

/** The account card's upper and lower forms. */
export const accountTop = (premium: boolean) => {
  // Premium accounts get orange forms, others teal. `accountBottom` holds the same two pairs, and
  // both must agree for the card to look whole.
  const [far, near] = premium ? ['#FEF2E6', '#FDE3C4'] : [tints.teal.blob, '#C9E9EF'];
  return svg([240, 170], `${shape(180, 40, 140, 104, far)}${shape(216, 10, 84, 74, near, 1)}`);
};

export const accountBottom = (premium: boolean) => {
  const [far, near] = premium ? ['#FEF2E6', '#FDE3C4'] : [tints.teal.blob, '#C9E9EF'];
  return svg([120, 50], `${shape(30, 52, 84, 40, far, 1)}${shape(8, 56, 50, 30, near)}`);
};

/**
 * The package overlaps the truck by 22 units and the pin by 20, and both are drawn after it to lie
 * in front.
 */
const SHIPPING: Size = [343, 164];
export const shippingBanner = svg(
  SHIPPING,
  `${full(SHIPPING, '#E1F3F6')}${shape(172, 84, 150, 74, '#C9E9EF')}
  <ellipse cx="176" cy="140" rx="96" ry="5" fill="${navy}" opacity=".1"/>
  ${drawing('delivery-truck', 104, 26, 122)}${drawing('package', 204, 90, 52)}${drawing('pin', 78, 40, 46)}`,
);
