/*
 * Takes the file chosen in the picker sheet and decides which request it belongs to. The task
 * store says which order and kind the sheet was opened for; the host's screen, the seller's tax
 * status and the order's state settle the rest. A bill is sent here, the other documents through
 * `useUploads`. A delivery note that would replace a present one is held in state until the seller
 * decides.
 */
import { useState } from 'react';
import { billOf } from '../../../components/orders/billOf';
import { usePatchSendInvoice } from '../../../components/orders/requests';
import { useOrderChange } from '../../../components/orders/useOrderChange';
import { analyticsLog } from '../../../core/reporting/analytics';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { hasFailed } from '../../../core/state/outcome';
import { filePart } from '../../../foundation/files';
import { STEP } from '../../../foundation/orderStatus';
import { validateMediaSize } from '../../../foundation/validators';
import { wait } from '../../../foundation/wait';
import type { PickedFile } from '../../../platform/files/files';
import type { TransactionOrder } from '../../../services/types/order';
import { factsOf } from '../facts';
import type { DocumentKind, OrderHost } from '../flows.types';
import { showMessage } from '../showMessage';
import type { TaskStore } from './useBilling';
import { useUploads, type Upload } from './useUploads';

/** A larger photo isn't taken for the list's bill. */
const LARGEST = 10_000_000;
const AFTER_SHEET = 250;

/** Sends a picked file where it belongs: by its kind, without one as the bill or the delivery note. */
export function useDocumentPicker(task: TaskStore<DocumentKind | undefined>, host: OrderHost) {
  const isPkp = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const { patchSendInvoiceSend } = usePatchSendInvoice();
  // Two separate changes, because the picker shows the outcome of a bill in its own dialogs but
  // only the progress of a document.
  const bill = useOrderChange();
  const document = useOrderChange();
  const { sendTaxInvoice, sendDeliveryNote, sendTaxFile } = useUploads(host, document.change);
  /** A delivery note that the seller may not want to replace the order's present one. */
  const [newNote, setNewNote] = useState<Upload>();
  const dropNote = () => setNewNote(undefined);
  const isList = host.name === 'list';

  /** The picker's own dialogs say why it failed. */
  async function sendBill(order: TransactionOrder, file: PickedFile) {
    const part = filePart(file);
    const form = [
      ['file', part],
      ['type', 'ppn'],
    ] as const;
    const outcome = await bill.change({
      order,
      ...billOf(form),
      sendOnce: () => patchSendInvoiceSend(form, order.invoice_number),
    });
    // Covers just the failures that `hasFailed` doesn't count; the others are left to the picker's
    // dialogs.
    if (!outcome.ok && !hasFailed(outcome)) tellFailure(outcome);
    if (!outcome.ok) return;
    // The pause comes before both the reload and the message.
    await wait(AFTER_SHEET);
    host.reload(order);
    if (!outcome.isAway) showMessage('Berhasil mengubah status pesanan.');
  }

  async function upload(file: PickedFile) {
    // The sheet is already closed by now, but closing changes only `isOpen`, so order and kind can
    // still be read.
    const { order, kind } = task.get();
    if (kind === 'delivery_document') return sendDeliveryNote({ order, file });
    if (kind) return sendTaxFile({ order, file, kind });
    // The order of these checks matters. In the list, a seller with `pkp_status` sends a tax
    // invoice and another seller a bill; on the detail, a file without a kind is a bill only at
    // the step where a tax invoice was asked for, and otherwise a delivery note.
    if (isList && isPkp) return sendTaxInvoice({ order, file, kind: factsOf(order).taxType });
    if (isList || order.status?.id === STEP.TAX_INVOICE_ASKED) return sendBill(order, file);
    analyticsLog('detail_transaksi_unggah_surat_jalan');
    if (order.files?.delivery_document) return setNewNote({ order, file });
    return sendDeliveryNote({ order, file });
  }

  return {
    /** For the picker's spinner and dialogs. */
    request: { ...bill.state, isLoading: bill.state.isLoading || document.state.isLoading },
    take(picked: readonly PickedFile[] | null) {
      const file = picked?.[0];
      if (!file) return;
      const { error, message } = validateMediaSize('Dokumen', picked, LARGEST);
      // A size error stops the file only in the list, and leaves the sheet open for another
      // choice.
      if (isList && error) return showMessage(message);
      task.set({ isOpen: false });
      void upload(file);
    },
    isReplacing: newNote !== undefined,
    dropNote,
    replaceNote() {
      // Clearing the state first closes the question. `newNote` still holds this render's value,
      // so the note can be sent afterwards.
      dropNote();
      if (newNote) void sendDeliveryNote(newNote);
    },
  };
}
