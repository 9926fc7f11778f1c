import { nanoid } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { refusedWith } from '../../../core/state/outcome';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask, type Outcome } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { PRODUCT } from '../../../services/product';
import type { ProductDetail } from '../../../services/types/product';
import { addProduct, update } from '../actions';
import type { ProductSubmission } from '../types';
import { findChanges, findNew, totalOf } from './lookUps';

const PRODUCT_THERE =
  'Produk dengan nama ini sudah ada di Daftar Produk. Simpan lagi hanya jika Anda ingin menambahkannya sekali lagi.';
// The form may hold further changes by now, so that it doesn't say that all is stored.
const MEDIA_THERE =
  'Percobaan sebelumnya sudah tersimpan, juga foto dan file barunya. Hapus foto dan file itu dari formulir sebelum menyimpan lagi, agar tidak ganda.';

/** Whether the seller has a product of this name. */
async function findProduct({ prodName }: ProductSubmission): Promise<Outcome<boolean>> {
  const keyword = prodName.trim();
  const answer = await ask(() => PRODUCT.getListProduct({ page: 1, keyword }), lacksSuccess);
  if (!answer.ok) return answer;
  const { products = [] } = answer.reply.data ?? {};
  return { ok: true, reply: { data: products.some(({ name }) => name?.trim() === keyword) } };
}

/** The addresses of a product's media, without what a server may add to each answer. */
const mediaOf = ({ assets }: ProductDetail = {}) =>
  (assets ?? []).flatMap(({ asset_ref }) => asset_ref?.split('?')[0] || []);

/** Whether the marketplace has got photos or files since the form was opened. */
async function findMedia(product: ProductDetail): Promise<Outcome<boolean>> {
  const answer = await ask(() => PRODUCT.getDetail(product._id), lacksSuccess);
  if (!answer.ok) return answer;
  const known = mediaOf(product);
  const isMore = mediaOf(answer.reply.data).some((address) => !known.includes(address));
  return { ok: true, reply: { data: isMore } };
}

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
      const found = await (product ? findMedia(product) : findProduct(entered));
      if (!found.ok) return found;
      setMayBeStored(false);
      if (found.reply.data) return refusedWith(product ? MEDIA_THERE : PRODUCT_THERE);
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
