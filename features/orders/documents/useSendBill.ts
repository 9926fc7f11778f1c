/*
 * Runs the sending of a bill, from the picked file through the confirmation to the message at the
 * end. ask opens the confirmation, and send does nothing unless it is open. The request itself
 * goes through change from useOrderChange, whose outcome decides whether the screen goes back.
 */
import { useState } from 'react';
import { billOf } from '../../../components/orders/billOf';
import { orderChanges } from '../../../components/orders/orderChanges';
import { useOrderChange } from '../../../components/orders/useOrderChange';
import { useEntries } from '../../../core/navigation/entries';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch } from '../../../core/state/appState';
import { filePart } from '../../../foundation/files';
import { wait } from '../../../foundation/wait';
import type { PickedFile } from '../../../platform/files/files';
import type { TransactionOrder } from '../../../services/types/order';
import { patchSendInvoice } from '../actions';
import { showMessage } from '../showMessage';

const AFTER_LOADER = 500;

/** The bill of one order: its file, the confirmation and the sending. */
export function useSendBill(order: TransactionOrder) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  // null means that no files have been set, which ask tells apart from a list the field has
  // refused.
  const [files, setFiles] = useState<PickedFile[] | null>(null);
  useEntries(files !== null);
  const [isRefused, setRefused] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const { state, change } = useOrderChange();

  async function send() {
    // A second press meets the confirmation on its way out.
    if (!isAsking) return;
    // Only the first file is sent. Without one the form stays empty and the bill goes out all the
    // same.
    const [file] = files ?? [];
    setAsking(false);
    if (file) analyticsLog('detail_transaksi_unggah_faktur_pajak');
    analyticsLog('kirim_tagihan_konfirmasi');
    analyticsLog('detail_transaksi_unggah_faktur_pajak');
    const form = file ? [['file', filePart(file)] as const] : [];
    const outcome = await change({
      order,
      ...billOf(form),
      // The same form feeds billOf and the request, so both describe the same file.
      sendOnce: () => dispatch(patchSendInvoice(form, order.invoice_number)),
    });
    // Stands before the early return, so listeners hear of a sent bill even when the user is
    // already away.
    if (outcome.ok) orderChanges.notify();
    // In these two cases the hook neither goes back nor shows a message. Any other failure does
    // both, with the outcome's own text.
    if (outcome.end === 'outdated' || outcome.isAway) return;
    await wait(AFTER_LOADER);
    nav.goBack();
    showMessage(outcome.ok ? 'Berhasil mengirim tagihan.' : outcome.message);
  }

  return {
    files,
    setFiles,
    setRefused,
    isAsking,
    isSending: state.isLoading,
    /** A file that the field refuses stops it there. */
    ask() {
      // With files at null the confirmation opens even if isRefused is still true.
      if (!files || !isRefused) setAsking(true);
    },
    cancel() {
      setAsking(false);
      analyticsLog('kirim_tagihan_batal');
    },
    send: () => void send(),
  };
}
