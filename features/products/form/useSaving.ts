/*
 * Leads a product from the tax question through storing to what follows, and switches a stored
 * product between published and unpublished. `confirm` records where to go afterwards, which opens
 * the question; `save` clears that and stores the current submission; the result then waits until
 * `goOn` closes it and leaves or resets the form. Publishing goes its own way: it sends only the
 * publish flag and leaves the page by itself, unless the form holds unsaved entries.
 */
import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { lookFor } from '../../../core/state/makeSure';
import { lacksSuccess } from '../../../core/state/refusals';
import { ask } from '../../../core/state/send';
import { useChange } from '../../../core/state/useChange';
import { useLatest } from '../../../core/state/useLatest';
import { showClosable } from '../../../foundation/notices';
import { wait } from '../../../foundation/wait';
import { PRODUCT } from '../../../services/product';
import type { ProductDetail } from '../../../services/types/product';
import { putPublishProduct, setNpsInProductSuccess } from '../actions';
import { productChanges } from '../productChanges';
import type { ProductSubmission } from '../types';
import { useResult, type Next } from './useResult';
import { useStoring } from './useStoring';

type SavingOptions = {
  /** The stored product that the form changes. */
  product: ProductDetail | undefined;
  /**
   * Owned by the caller, so that other requests of the form can report into the same single
   * message.
   */
  result: ReturnType<typeof useResult>;
  /** The product as the form holds it now. */
  submission: () => ProductSubmission;
  /** Makes room for another product. */
  reset: () => void;
};

/** Saves the product once the seller has confirmed its tax, and publishes a stored one. */
export function useSaving({ product, result, submission, reset }: SavingOptions) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const { isStoring, store } = useStoring(product);
  const { isBusy, change } = useChange();
  const hasAnswered = useAppSelector((state) => Boolean(state.addProductReducer.npsStatus));
  /** Set while the seller is asked about the tax. */
  const [next, setNext] = useState<Next>();
  const [isLeaving, setLeaving] = useState(false);
  const id = product?._id ?? '';
  const [isPublished, setPublished] = useState(Boolean(product?.publish));
  // The submission as text, so that two states of the form can be compared by content rather than
  // by object identity.
  const entries = () => JSON.stringify(submission());
  // Taken once, on the first render, and never updated: the measure for whether the seller has
  // changed anything.
  const [stored] = useState(entries);
  const latestEntries = useLatest(entries);
  const leave = () => nav.popTo('productList', { showNps: !hasAnswered });

  // `then` travels with the success message, and `goOn` acts on it only after the seller has read
  // that.
  async function save(then: Next) {
    setNext(undefined);
    const outcome = await store(submission());
    if (outcome.isAway) productChanges.notify();
    if (outcome.ok) {
      result.succeed(outcome.reply.meta?.message || 'Produk berhasil dimasukan!', then);
    } else result.report(outcome);
  }

  async function publish() {
    const body = { publish: !isPublished, unpublish_reason: 'string' };
    const done = body.publish ? 'ditayangkan' : 'diturunkan';
    const outcome = await change({
      about: `publish product ${id}`,
      name: `"${product?.name}"`,
      done,
      where: 'Periksa "Daftar Produk"',
      send: () => dispatch(putPublishProduct(id, body)),
      // Looks at the stored product: the change counts as done once its flag equals the one sent.
      // A product without the flag counts as unpublished.
      isDone: () =>
        lookFor(
          ask(() => PRODUCT.getDetail(id), lacksSuccess),
          (stored) => Boolean(stored?.publish) === body.publish,
        ),
    });
    if (outcome.isAway) return productChanges.notify();
    if (!outcome.ok) return result.report(outcome);
    setPublished(body.publish);
    // The first call fetches the newest `entries`, the second runs it, because the seller may have
    // typed while the request was under way. With changed entries the page stays open, as leaving
    // would lose them.
    if (latestEntries()() !== stored) {
      return showClosable(`Produk berhasil ${done}. Perubahan yang Anda isi belum disimpan.`);
    }
    // Keeps `isBusy` true through the pause, when the request itself is already over.
    setLeaving(true);
    await wait(500);
    showClosable('Berhasil menyimpan produk');
    return leave();
  }

  return {
    result: result.result,
    isBusy: isStoring || isBusy || isLeaving,
    isPublished,
    isConfirming: next !== undefined,
    confirm: setNext,
    cancel: () => setNext(undefined),
    // Does nothing unless `confirm` has set where to go.
    save: () => next && void save(next),
    publish: () => void publish(),
    /** The seller has read the result. */
    goOn() {
      // Closing only schedules a new state, so `result.result` below is still the message just
      // read. A failure has no `next` and ends here, with the form as it was.
      result.close();
      const then = result.result?.next;
      if (!then) return;
      dispatch(setNpsInProductSuccess());
      if (then === 'list') leave();
      else reset();
    },
  };
}

export type Saving = ReturnType<typeof useSaving>;
