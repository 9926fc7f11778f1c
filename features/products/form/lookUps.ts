import { lookFor } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { PRODUCT } from '../../../services/product';
import type { ProductAsset } from '../../../services/types/product';
import type { ProductMedia } from '../types';

// What became of a product whose answer got lost.

/** The seller's products whose name has these words, in whatever order they come. */
export const loadNamed = (keyword: string) =>
  lookFor(
    ask(() => PRODUCT.getListProduct({ page: 1, limit: 100, keyword }), lacksSuccess),
    (page) => page?.products ?? [],
  );

/** Without what a server may add to the address in each answer. */
const addressOf = ({ asset_ref }: ProductAsset) => asset_ref?.split('?')[0];

/** The photos and files that a product has got since it had the `known` ones, as a save deletes them. */
export const loadAddedMedia = (id: string, known: readonly ProductAsset[]) =>
  lookFor(
    ask(() => PRODUCT.getDetail(id), lacksSuccess),
    (stored): ProductMedia[] => {
      const before = known.map(addressOf);
      const added = stored?.assets?.filter((asset) => !before.includes(addressOf(asset)));
      return (added ?? []).map((asset) => ({ uri: '', ...asset }));
    },
  );
