/*
 * Sends a product to the marketplace as an update if it is stored already, or through `adding` if
 * it is new. Both ways can end in `save`, which first looks for media that an earlier try may have
 * left behind and has them deleted in the same request. The ref `hasLeftMedia` carries that
 * suspicion from one try to the next.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import { useAppDispatch } from '../../../core/state/appState';
import { adding } from '../../../core/state/listedChange';
import type { Outcome } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import type { ProductAsset, ProductDetail } from '../../../services/types/product';
import { addProduct, update } from '../actions';
import type { ProductSubmission } from '../types';
import { loadAddedMedia, loadNamed } from './lookUps';

/** Stores a new product, or the changes to `product`. */
export function useStoring(product: ProductDetail | undefined) {
  const dispatch = useAppDispatch();
  const { isBusy, change } = useChange();
  // A new product has no id yet; this one stays the same over all tries of the form and names the
  // change in `about`.
  const [draft] = useState(nanoid);
  /** An earlier try may have left its photos and files with the product. */
  const hasLeftMedia = useRef(false);

  /** Each save adds its photos and files: those of a try without an answer go in the same step. */
  async function save(
    entered: ProductSubmission,
    { _id = '', assets = [] }: { _id?: string; assets?: ProductAsset[] },
  ): Promise<Outcome> {
    const left = hasLeftMedia.current ? await loadAddedMedia(_id, assets) : undefined;
    // A failed look-up ends the save before anything is sent, since the update could otherwise
    // store the same photos twice.
    if (left?.ok === false) return left;
    // With one asset removed by the seller and two left by an earlier try, three are deleted.
    const delAssets = [...entered.delAssets, ...(left?.reply.data ?? [])];
    const outcome = await dispatch(update(_id, { ...entered, delAssets }));
    if (outcome.ok) hasLeftMedia.current = false;
    // A refusal changes nothing here: media suspected before are looked for again next time.
    if (outcome.end === 'unanswered') hasLeftMedia.current = true;
    return outcome;
  }

  function store(entered: ProductSubmission): Promise<Outcome> {
    const { prodName: name } = entered;
    const texts = {
      about: `save product ${product?._id ?? draft}`,
      name: `"${name.trim()}"`,
      where: 'Periksa "Daftar Produk"',
    };
    if (product) return change({ ...texts, send: () => save(entered, product) });
    return change({
      ...texts,
      ...adding({
        record: { name },
        entered,
        loadAll: () => loadNamed(name.trim()),
        create: () => dispatch(addProduct(entered)),
        update(_id) {
          // Set before `save`, which reads it at once. No `assets` are passed, so the look-up
          // starts from an empty list.
          hasLeftMedia.current = true;
          return save(entered, { _id });
        },
      }),
    });
  }
  return { isStoring: isBusy, store };
}
