// The drawings of the receipt's document, which can load no picture.

export const LOGO = `<svg width="60" height="34" viewBox="0 0 60 34" xmlns="http://www.w3.org/2000/svg" font-family="Ubuntu, sans-serif">
<g font-size="17" font-weight="700"><text x="0" y="22" fill="#0E2457" textLength="43" lengthAdjust="spacingAndGlyphs">VORN</text>
<rect x="45" y="7" width="15" height="17" rx="2" fill="#0092AC"/><text x="52.5" y="22" fill="#FFFFFF" text-anchor="middle">A</text></g>
<circle cx="52.5" cy="3" r="2.5" fill="#0E2457"/>
<text x="0" y="33" font-size="7" fill="#0E2457" textLength="60">KASIR UMKM</text></svg>`;

/**
 * The number of bulges around the ring. The dashes of the inner circle are counted from it too, so
 * the two stay in step.
 */
const WAVES = 18;
/**
 * Eight points draw one wave, which makes 144 points, 2.5 degrees apart.
 */
const POINTS = WAVES * 8;

const wavyRing = Array.from({ length: POINTS }, (_, index) => {
  const angle = (index / POINTS) * 2 * Math.PI;
  // The radius swings between 44 and 48. At index 0 it is 48, which gives the point "98.0 50.0";
  // at index 4, half a wave on, it is 44.
  const radius = 46 + 2 * Math.cos(WAVES * angle);
  return [Math.cos(angle), Math.sin(angle)].map((way) => (50 + radius * way).toFixed(1)).join(' ');
}).join('L');

/**
 * `M` before the joined points and `Z` after them close the ring. With a `pathLength` of 72, a
 * dash of 1 and a gap of 3 repeat 18 times.
 */
export const PAID = `<svg width="100" height="100" viewBox="0 0 100 100" xmlns="http://www.w3.org/2000/svg" opacity="0.2">
<g fill="none" stroke="#25974C" stroke-width="2.5"><path d="M${wavyRing}Z"/><circle cx="50" cy="50" r="33"/>
<circle cx="50" cy="50" r="38.5" stroke-width="5" pathLength="${WAVES * 4}" stroke-dasharray="1 3"/>
<path d="M41 32l7 7 12-13" stroke-width="4"/></g>
<text x="50" y="64" font-family="Ubuntu, sans-serif" font-size="22" font-weight="700" fill="#25974C" text-anchor="middle" transform="rotate(8 50 57)">PAID</text></svg>`;
