import { lookFor } from '../../../core/state/makeSure';
import { refusedWith, type Outcome } from '../../../core/state/outcome';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { PRODUCT } from '../../../services/product';
import type { ProductDetail, ProductSummaryEntry } from '../../../services/types/product';
import type { ProductSubmission } from '../types';

// What became of a product whose answer got lost.

/** On its way a text's lines may have got other ends. */
const plain = (text = '') => text.replaceAll(/\s+/g, ' ').trim();

/** Compares what every product has; the marketplace writes some other fields in its own way. */
const isAsEntered = (stored: ProductDetail | undefined, entered: ProductSubmission) =>
  plain(stored?.name) === plain(entered.prodName) &&
  plain(stored?.description) === plain(entered.prodDesc) &&
  stored?.price_before_ppn === entered.prodPrice &&
  stored.assets?.filter(({ type }) => type === 'image').length === entered.prodImage?.assets.length;

/** All products together have the tab with this id. */
export const totalOf = (tabs: readonly ProductSummaryEntry[] | undefined) =>
  tabs?.find(({ id }) => id === 1)?.count;

const getDetail = (id: string | undefined) => ask(() => PRODUCT.getDetail(id), lacksSuccess);
const getNamed = (keyword: string) =>
  ask(() => PRODUCT.getListProduct({ page: 1, keyword }), lacksSuccess);

/** Whether a new product is there. `total` counts those before it, where that is known. */
export async function findNew(
  entered: ProductSubmission,
  total: number | undefined,
): Promise<Outcome<never>> {
  const counted = await lookFor(
    ask(() => PRODUCT.productSummary(), lacksSuccess),
    (tabs) => total === undefined || totalOf(tabs) !== total,
  );
  if (!counted.ok) return counted;
  const keyword = entered.prodName.trim();
  const list = await lookFor(getNamed(keyword), (page) => page?.products ?? []);
  if (!list.ok) return list;
  for (const { _id, name } of list.reply.data ?? []) {
    if (plain(name) !== plain(keyword)) continue;
    // eslint-disable-next-line no-await-in-loop -- there is hardly ever a second one
    const found = await lookFor(getDetail(_id), (stored) => isAsEntered(stored, entered));
    if (found.end !== 'refused') return found;
  }
  return refusedWith('');
}

/** Without what a server may add to the address of each picture. */
const textOf = (product: ProductDetail | undefined) =>
  JSON.stringify(product).replaceAll(/\?[^"]*/g, '');

/** Whether `product` has changed to what was entered. */
export const findChanges = (product: ProductDetail, entered: ProductSubmission) =>
  lookFor(
    getDetail(product._id),
    (stored) => textOf(stored) !== textOf(product) && isAsEntered(stored, entered),
  );

/** Whether the seller has a product of this name. */
export function findNamesake({ prodName }: ProductSubmission) {
  const keyword = prodName.trim();
  return lookFor(getNamed(keyword), (page) =>
    page?.products?.some(({ name }) => name?.trim() === keyword),
  );
}

/** The addresses of a product's media, without what a server may add to each answer. */
const mediaOf = ({ assets }: ProductDetail = {}) =>
  (assets ?? []).flatMap(({ asset_ref }) => asset_ref?.split('?')[0] || []);

/** Whether the marketplace has got photos or files since the form was opened. */
export function findMedia(product: ProductDetail) {
  const known = mediaOf(product);
  return lookFor(getDetail(product._id), (stored) =>
    mediaOf(stored).some((address) => !known.includes(address)),
  );
}
