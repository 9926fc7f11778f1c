import { colours } from './colours.ts';

// Cloths and weaves as SVG patterns: `fill="url(#id)"` lays them out.

const { navy, orange, amber } = colours;

const tile = (id: string, side: number, body: string, turn = 0) =>
  `<pattern id="${id}" width="${side}" height="${side}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${body}</pattern>`;

/** Four petals that meet in the tile's middle, with a seed in each. */
export function kawung(id: string, ground: string, petal: string, seed: string): string {
  const petals = [45, 135, 225, 315].map(
    (turn) =>
      `<g transform="rotate(${turn} 11 11)"><ellipse cx="17.8" cy="11" rx="6.2" ry="3.7" fill="${petal}"/><ellipse cx="18" cy="11" rx="2.6" ry="1" fill="${seed}"/></g>`,
  );
  return tile(id, 22, `<path d="M0 0h22v22H0z" fill="${ground}"/>${petals.join('')}`);
}

/** Slanting rows of waves with a thin row between them. */
export const parang = (id: string, ground: string, wave: string, thin: string) =>
  tile(
    id,
    26,
    `<path d="M0 0h26v26H0z" fill="${ground}"/><path d="M0 3h26v3.4H0z" fill="${thin}"/>
    ${[0, 13].map((x) => `<path d="M${x} 22c0-7 4-11 9-11 3 0 4 3 2 4.5-3-1-5 1-4 3.5 1 3 4 3 6 3z" fill="${wave}"/><circle cx="${x + 2.5}" cy="12" r="1.5" fill="${thin}"/>`).join('')}`,
    -45,
  );

/** Pairs of strands, by turns lying and standing. */
export function weave(id: string, light: string, dark: string): string {
  const pair = `<rect x=".4" y=".5" width="8.2" height="3.5" rx="1.2"/><rect x=".4" y="5" width="8.2" height="3.5" rx="1.2"/>`;
  return tile(
    id,
    18,
    `<path d="M0 0h18v18H0z" fill="${dark}"/><g fill="${light}">${pair}<g transform="translate(9 9)">${pair}</g>
    <g transform="matrix(0 1 1 0 9 0)">${pair}</g><g transform="matrix(0 1 1 0 0 9)">${pair}</g></g>`,
  );
}

/** Diamonds between two stripes. */
export const tenun = (id: string) =>
  tile(
    id,
    32,
    `<path d="M0 0h32v32H0z" fill="#0E6F84"/><path d="M0 0h32v4H0z" fill="${orange}"/><path d="M0 5.5h32v1.5H0zM0 29.5h32V31H0z" fill="#F7E7C8"/>
  <path d="M16 8.5 26 18 16 27.5 6 18z" fill="#F7E7C8"/><path d="M16 12.5 21.8 18 16 23.5 10.2 18z" fill="${navy}"/>
  <path d="M0 12.5 5 18l-5 5.5zM32 12.5 27 18l5 5.5z" fill="${amber}"/>`,
  );
