/*
 * Draws a 120 by 120 picture for each PNG that the seeded products refer to and `goods` lacks,
 * keyed by file name. All of it happens on import, so a file whose name matches no drawing makes
 * the import fail.
 */
import { sellerProducts } from '../../sandbox/seed/products.ts';
import { colours, tints, type Tint } from './colours.ts';
import { goods } from './goods.ts';
import { blob, drawing, svg } from './scene.ts';

const TINTS: Tint[] = ['orange', 'teal', 'green', 'blue', 'red'];

/**
 * The index picks tint and form, so a new product may change the looks of those after it.
 */
function photo(name: string, index: number): string {
  const tint = tints[TINTS[index % TINTS.length] ?? 'teal'];
  return svg(
    [120, 120],
    `<rect width="120" height="120" fill="${colours.card}"/><path d="${blob(60, 58, 52, 50, index)}" fill="${tint.blob}"/>
    <ellipse cx="60" cy="100" rx="30" ry="3.5" fill="${colours.navy}" opacity=".12"/>${drawing(name, 24, 22, 72)}`,
  );
}

/**
 * Products sharing a file need it once.
 */
const named = new Set(
  sellerProducts().flatMap(({ assets = [] }) =>
    assets.map(({ asset_ref = '' }) => asset_ref.split('/').at(-1) ?? ''),
  ),
);

/** Photographs for the products that have no drawing of their own, from the flat object they name. */
export const stock: Record<string, string> = Object.fromEntries(
  [...named]
    .filter((file) => file.endsWith('.png') && !(file in goods))
    .map((file, index) => [file, photo(file.slice('product-'.length, -4), index)]),
);
