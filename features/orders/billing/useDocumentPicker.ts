import { useState } from 'react';
import { usePatchSendInvoice } from '../../../components/orders/requests';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog } from '../../../core/reporting/analytics';
import { selectSeller } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector, type Thunk } from '../../../core/state/appState';
import { isServerSilent } from '../../../foundation/errors';
import { filePart } from '../../../foundation/files';
import { validateMediaSize } from '../../../foundation/validators';
import { noop } from '../../../foundation/values';
import { wait } from '../../../foundation/wait';
import type { PickedFile } from '../../../platform/files';
import type { TransactionOrder } from '../../../services/types/order';
import type { DocumentKind, OrderHost } from '../flows.types';
import { tell } from '../tell';
import type { TaskStore } from './task';
import { sendDeliveryNote, sendTaxFile, sendTaxInvoice } from './uploads';

/** A larger photo isn't taken for the list's bill. */
const LARGEST = 10_000_000;
const TAX_INVOICE_ASKED = 35;
const AFTER_SHEET = 250;

/** Sends a picked file where it belongs: by its kind, without one as the bill or the delivery note. */
export function useDocumentPicker(task: TaskStore<DocumentKind | undefined>, host: OrderHost) {
  const isPkp = useAppSelector((state) => Boolean(selectSeller(state)?.pkp_status));
  const { patchSendInvoice, patchSendInvoiceService } = usePatchSendInvoice();
  const { isBusy, send } = useBusyDispatch();
  /** A delivery note that the seller may not want to replace the order's present one. */
  const [newNote, setNewNote] = useState<{ order: TransactionOrder; file: PickedFile }>();
  const dropNote = () => setNewNote(undefined);
  const [visit, setVisit] = useState(0);
  useOnLeave(() => {
    dropNote();
    setVisit((now) => now + 1);
  });
  const isList = host.name === 'list';

  /** The picker's own dialogs tell why it failed. */
  async function sendBill(order: TransactionOrder, file: PickedFile, date?: string) {
    const dated = date ? [['tax_invoice_date', date] as const] : [];
    const form = [['file', filePart(file)], ['type', 'ppn'], ...dated] as const;
    const answer = patchSendInvoiceService(form, order.invoice_number);
    const failure = await answer.then(noop, (cause: unknown) => ({ cause }));
    if (failure && !isServerSilent(failure.cause)) return;
    await wait(AFTER_SHEET);
    host.reload();
    if (!failure) tell('Berhasil mengubah status pesanan.');
  }

  async function upload(file: PickedFile, date?: string) {
    const { order, kind } = task.get();
    if (kind === 'delivery_document') return sendDeliveryNote(send, host, { order, file });
    if (kind) return sendTaxFile(send, host, { order, file, kind });
    if (isList && isPkp) {
      const isPrepaid = order.payment_type === 'prepaid';
      return sendTaxInvoice(send, host, { order, file, kind: isPrepaid ? 'ppn_prepaid' : 'ppn' });
    }
    if (isList || order.status?.id === TAX_INVOICE_ASKED) return sendBill(order, file, date);
    analyticsLog('detail_transaksi_unggah_surat_jalan');
    if (order.files?.delivery_document) return setNewNote({ order, file });
    return sendDeliveryNote(send, host, { order, file });
  }

  return {
    /** Changes when the screen is left: a form of the picker's own ends there. */
    visit,
    /** For the picker's spinner and dialogs. */
    request: { ...patchSendInvoice, isLoading: patchSendInvoice.isLoading || isBusy },
    take(picked: readonly PickedFile[] | null, date?: string) {
      const file = picked?.[0];
      if (!file || (isList && validateMediaSize('', picked, LARGEST).error)) return;
      task.set({ isOpen: false });
      void upload(file, date);
    },
    isReplacing: newNote !== undefined,
    dropNote,
    replaceNote() {
      dropNote();
      if (newNote) void sendDeliveryNote(send, host, newNote);
    },
  };
}

function useBusyDispatch() {
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);
  async function send<Result>(request: Thunk<Promise<Result>>) {
    setBusy(true);
    const result = await dispatch(request);
    setBusy(false);
    return result;
  }
  return { isBusy, send };
}
