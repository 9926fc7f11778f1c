/*
 * Keeps the state of the two sheets that end a sale and of the message that follows them, and
 * returns it shaped as the props of those dialogs. `ask` opens a sheet, its confirmation runs
 * `finish` or `cancel`, and both report through `tell`. One `open` value serves both sheets, so
 * they can't show together. If the account lacks a password, `noPassword` shows in place of the
 * sheet that asks for one.
 */
import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnArrival } from '../../../core/navigation/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { reasonOr } from '../../../core/state/outcome';
import { useChange } from '../../../core/state/useChange';
import { MODAL_DEFAULT, MODAL_ERROR, MODAL_SUCCESS } from '../../../foundation/constants/modals';
import { rupiah } from '../../../foundation/money';
import { wait } from '../../../foundation/wait';
import { ensureSellerAccount } from '../../account/actions';
import { selectLacksPassword } from '../../account/selectors';
import { saleChanges } from '../saleChanges';
import { hasEnded } from '../store/lookUps';
import { cancelOrderOffline } from '../store/sale';
import { SALES_LIST } from '../useCreateSale';
import { useFinishSale } from '../useFinishSale';

/** Until a sheet has left. */
const PAUSE = 500;

/** How a cash sale ends: it is finished, or cancelled with the seller's password. */
export function useEnding(invoice_number: string | undefined, total: number | undefined) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState<'finish' | 'cancel'>();
  const finishing = useFinishSale(invoice_number, total);
  const cancelling = useChange();
  const lacksPassword = useAppSelector(selectLacksPassword);
  const [result, setResult] = useState(MODAL_DEFAULT);

  useOnArrival(() => dispatch(ensureSellerAccount()));

  // The order matters: the sheet is closed first and the message is set 500 ms later, so that the
  // two don't overlap.
  async function tell(hasWorked: boolean, text: string) {
    setOpen(undefined);
    await wait(PAUSE);
    setResult(hasWorked ? MODAL_SUCCESS(text, '') : MODAL_ERROR(text, ''));
  }
  async function finish() {
    const isFinished = await finishing.finish();
    // Without a verdict nothing is told here, and the sheet stays open.
    if (isFinished === undefined) return;
    await tell(isFinished, `Transaksi ${isFinished ? 'berhasil' : 'gagal'} diselesaikan`);
  }
  async function cancel(password: string) {
    if (!invoice_number) return;
    const outcome = await cancelling.change({
      about: `cancel sale ${invoice_number}`,
      name: `Transaksi ${rupiah(total)}`,
      done: 'dibatalkan',
      where: SALES_LIST,
      send: () => dispatch(cancelOrderOffline({ invoice_id: invoice_number, password })),
      isDone: () => hasEnded(invoice_number, 'cancelled'),
    });
    // Another password is under way: the one typed now stays, for the next try.
    if (outcome.end === 'heldBack') return tellFailure(outcome);
    // With `isAway` set, the sheet and the result here are left alone and the news goes through
    // `saleChanges`. This stands before the checks on `ok`, so success and failure are both told
    // that way.
    if (outcome.isAway) return saleChanges.notify();
    if (outcome.end === 'outdated') return undefined;
    if (outcome.ok) return tell(true, 'Transaksi berhasil dibatalkan');
    return tell(false, reasonOr(outcome, 'Transaksi gagal dibatalkan'));
  }
  const closeResult = () => {
    setResult(MODAL_DEFAULT);
    // `result` is still the one from this render, despite the reset above. A success leads back to
    // the list, a failure leaves the seller on the page.
    if (result.type === 'success') nav.popTo('vornaKasir');
  };

  return {
    ask: setOpen,
    result: { ...result, onButtonPress: closeResult, onBackdropPress: closeResult },
    finishing: {
      visible: open === 'finish',
      onClose: () => setOpen(undefined),
      handleConfirmation: () => void finish(),
      isLoading: finishing.isBusy,
    },
    noPassword: { visible: open === 'cancel' && lacksPassword, onClose: () => setOpen(undefined) },
    cancelling: {
      visible: open === 'cancel' && !lacksPassword,
      onClose: () => setOpen(undefined),
      handleConfirmation: (password: string) => void cancel(password),
      isLoading: cancelling.isBusy,
    },
  };
}
