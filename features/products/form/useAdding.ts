import { useState } from 'react';
import { useAppDispatch } from '../../../core/state/appState';
import { ask, type Outcome } from '../../../core/state/send';
import { lacksSuccess } from '../../../core/state/verdict';
import { isServerSilent } from '../../../foundation/errors';
import { PRODUCT } from '../../../services/product';
import { addProduct } from '../actions';
import type { ProductSubmission } from '../types';

const ALREADY_THERE =
  'Produk dengan nama ini sudah ada di Daftar Produk. Simpan lagi hanya jika Anda ingin menambahkannya sekali lagi.';

/**
 * Stores a new product. When no answer came the marketplace may have it all the same: the next try
 * looks first, and leaves it to the seller whether there is to be a second one.
 */
export function useAdding() {
  const dispatch = useAppDispatch();
  const [mayBeStored, setMayBeStored] = useState(false);

  return async (product: ProductSubmission): Promise<Outcome> => {
    if (mayBeStored) {
      const keyword = product.prodName.trim();
      const found = await ask(() => PRODUCT.getListProduct({ page: 1, keyword }), lacksSuccess);
      if (!found.ok) return found;
      setMayBeStored(false);
      const isThere = found.reply.data?.products?.some(({ name }) => name?.trim() === keyword);
      if (isThere) return { ok: false, message: ALREADY_THERE };
    }
    const outcome = await dispatch(addProduct(product));
    setMayBeStored(!outcome.ok && isServerSilent(outcome.cause));
    return outcome;
  };
}
