/*
 * Turns the text lists of goods into full product records. sellerProducts() cuts each list into
 * sections and lines, finds the category that a section's heading names, and has build() make one
 * record from each line. What a line can't say comes from the table of special products, whose
 * values are laid over the derived ones. Nothing is kept between calls: each call reads the lists
 * again and makes new records.
 */
import { drawn } from '../files.ts';
import { CATEGORIES, pathTo } from './categories.ts';
import { clothing } from './goods/clothing.ts';
import { craft } from './goods/craft.ts';
import { equipment } from './goods/equipment.ts';
import { food } from './goods/food.ts';
import { household } from './goods/household.ts';
import { office } from './goods/office.ts';
import { services } from './goods/services.ts';
import { special } from './goods/special.ts';
import { PRODUCT_STATUS } from './productStatuses.ts';
import type { ProductDetail } from './types.ts';

export type Product = ProductDetail & {
  _id: string;
  name: string;
  product_type: 1 | 2;
  price_before_ppn: number;
  unit: string;
  weight: number;
  stock: number;
  status: { id: number; name: string };
};

/**
 * Each heading names a category of the third level, each line below it one product: key, name,
 * price, unit, stock, grams, centimetres, picture, description.
 */
const LISTS = [clothing, office, craft, food, household, equipment, services];

export const productId = (key: string) => `product-${key}`;

export function sellerProducts(): Product[] {
  return LISTS.flatMap((list) =>
    list
      .split('# ')
      .slice(1)
      .flatMap((section) => {
        // The trim matters: a line break left at the end of a section would give an empty line,
        // and so a product without key or name. A '# ' within a description would begin a new
        // section.
        const [heading = '', ...lines] = section.trim().split('\n');
        return lines.map((line) => build(line.split(' | '), categoryNamed(heading)));
      }),
  );
}

/**
 * Where several categories share a name, the last in the tree's list wins. An unknown heading
 * throws, so a typo stops the seed instead of leaving products without a category.
 */
function categoryNamed(name: string) {
  const found = CATEGORIES.findLast((category) => category.name === name);
  if (!found) throw new Error(`The tree has no category ${name}`);
  return found;
}

/**
 * The order of the columns is fixed, and a ' | ' inside the description would cut it off there.
 */
function build(fields: string[], category: ReturnType<typeof categoryNamed>): Product {
  const [key = '', name = '', price, unit = '', stock, grams, size = '', picture = '', text] =
    fields;
  const isService = category.type_product === 2;
  const price_before_ppn = Number(price);
  // Read ahead of the spread below because price_after_ppn depends on it. Other special values
  // don't flow into derived fields: a special price_before_ppn needs its own price_after_ppn
  // beside it.
  const { product_with_ppn = true } = special[key] ?? {};
  const [length, width, height] = isService ? [0, 0, 0] : size.split('x').map(Number);
  // Decides the unit for both weights, so that they stay comparable: 1500 grams become 1.5 kg, 999
  // stay 999 gram. The volume weight follows the real one, even if it is above 1000 itself.
  const isHeavy = Number(grams) >= 1000;
  // A copy, so that a change to a product doesn't reach the table, which the next call reads
  // again. Most keys need no entry there: without one this is undefined, and spreading that adds
  // nothing.
  const own = structuredClone(special[key]);
  const inUnit = (weight: number) => (isHeavy ? weight / 1000 : weight);
  return {
    _id: productId(key),
    name,
    description: text,
    brand: isService ? '' : 'Maju Jaya',
    product_type: isService ? 2 : 1,
    category: pathTo(category),
    price_before_ppn,
    price_after_ppn: product_with_ppn ? withVat(price_before_ppn) : price_before_ppn,
    product_with_ppn,
    is_discount: false,
    price_before_discount: 0,
    use_tempo: false,
    variants: [],
    pph: isService ? 'pph23' : 'pph22',
    stock: Number(stock),
    always_ready_stock: isService,
    unit,
    min_purchase: 1,
    weight: inUnit(Number(grams)),
    weight_volume: inUnit(volumeWeight({ length, width, height })),
    weight_unit: isHeavy ? 'kg' : 'gram',
    length,
    width,
    height,
    free_shipping_cost: false,
    shipping_insurance: price_before_ppn >= 1_000_000 && !isService,
    pre_order: false,
    pre_order_duration: 0,
    pdn: true,
    tkdn_type: 3,
    tkdn_value: 0,
    tkdn_ref: '',
    assets: [{ type: 'image', asset_ref: pictureOf(picture) }],
    publish: true,
    unpublish_reason: '',
    // Spread over the list, but the same at every start.
    sold: (name.length * 37 + price_before_ppn / 500) % 240,
    ...own,
    status: { ...PRODUCT_STATUS.active, ...own?.status },
  };
}

/**
 * Adds 11 percent and rounds to whole rupiah: 12,345 becomes 13,702.95 and then 13,703.
 */
export const withVat = (price: number) => Math.round(price * 1.11);

type Measures = { length?: number; width?: number; height?: number };

/** In grams: a courier counts six cubic decimetres as one kilogram. */
export const volumeWeight = ({ length = 0, width = 0, height = 0 }: Measures) =>
  Math.round((length * width * height) / 6);

const pictureOf = (name: string) => drawn(`product-${name}.png`);
