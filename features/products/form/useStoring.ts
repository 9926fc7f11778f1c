import { nanoid } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { refusedWith } from '../../../core/state/outcome';
import type { Outcome } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import type { ProductDetail } from '../../../services/types/product';
import { addProduct, update } from '../actions';
import type { ProductSubmission } from '../types';
import { findChanges, findMedia, findNamesake, findNew, totalOf } from './lookUps';

const PRODUCT_THERE =
  'Produk dengan nama ini sudah ada di Daftar Produk. Simpan lagi hanya jika Anda ingin menambahkannya sekali lagi.';
// The form may hold further changes by now, so that it doesn't say that all is stored.
const MEDIA_THERE =
  'Percobaan sebelumnya sudah tersimpan, juga foto dan file barunya. Hapus foto dan file itu dari formulir sebelum menyimpan lagi, agar tidak ganda.';

/**
 * Stores a new product, or the changes to `product`. When no answer came and it wasn't there
 * either, it may still have come since: the next try looks first. What the seller has changed
 * meanwhile is another product, or has the same photos once more, which he decides himself.
 */
export function useStoring(product: ProductDetail | undefined) {
  const dispatch = useAppDispatch();
  const { isBusy, change } = useChange();
  const total = useAppSelector(({ productReducer }) => totalOf(productReducer.summary.data));
  const [draft] = useState(nanoid);
  const [mayBeStored, setMayBeStored] = useState(false);

  async function send(entered: ProductSubmission): Promise<Outcome> {
    if (mayBeStored) {
      const found = await (product ? findMedia(product) : findNamesake(entered));
      if (!found.ok && found.end !== 'refused') return found;
      setMayBeStored(false);
      if (found.ok) return refusedWith(product ? MEDIA_THERE : PRODUCT_THERE);
    }
    const outcome = await dispatch(
      product ? update(product._id ?? '', entered) : addProduct(entered),
    );
    setMayBeStored(outcome.end === 'unanswered');
    return outcome;
  }

  async function store(entered: ProductSubmission) {
    const outcome = await change({
      about: `save product ${product?._id ?? draft}`,
      name: `"${entered.prodName.trim()}"`,
      where: 'Periksa "Daftar Produk"',
      send: () => send(entered),
      before: () => total,
      lookUp: (known) => (product ? findChanges(product, entered) : findNew(entered, known)),
    });
    // The form may go on with another product.
    if (outcome.ok) setMayBeStored(false);
    return outcome;
  }
  return { isStoring: isBusy, store };
}
