/*
 * Sends tax invoices, delivery notes and tax files through `change`, which gets the request
 * together with the words that describe it. The outcome then decides what the host reloads and
 * what the seller reads. An outdated outcome brings no failure dialog, and a seller who is away
 * gets none either.
 */
import { changeOrder } from '../../../components/orders/changeOrder';
import { isBilled } from '../../../components/orders/doneChecks';
import { analyticsLog } from '../../../core/reporting/analytics';
import { useAppDispatch } from '../../../core/state/appState';
import { hasFailed, reasonOr, type Outcome } from '../../../core/state/outcome';
import { filePart } from '../../../foundation/files';
import { showSnackbar } from '../../../foundation/notices';
import type { PickedFile } from '../../../platform/files/files';
import type { Form } from '../../../platform/files/form';
import type { TaxDocumentKind, TransactionOrder } from '../../../services/types/order';
import { patchDeliveryDocument, patchTaxDocument, uploadTaxInvoice } from '../actions';
import type { OrderHost, TaxKind } from '../flows.types';
import { conclude, showMessage } from '../showMessage';
import { TAX_FILES } from './documents';

export type Upload = { order: TransactionOrder; file: PickedFile };

/** Sends an order's documents, each by its request; `change` may show that one is on its way. */
export function useUploads(host: OrderHost, change = changeOrder) {
  // `change` defaults to the plain `changeOrder`; a caller that wants to show progress passes its
  // own.
  const dispatch = useAppDispatch();

  /** A refusal shows at once, and behind the dialog the order as it is. */
  async function report(order: TransactionOrder, outcome: Outcome, done: string) {
    if (outcome.ok || outcome.end === 'outdated') return conclude(host, order, outcome, done);
    // Reloads even if the seller is away, since only the message and the dialog depend on his
    // presence.
    host.reload(order);
    if (outcome.isAway) return;
    showMessage(outcome.message);
    host.fail(outcome, order);
  }

  return {
    /** The tax invoice is the bill of a seller who is registered for VAT. */
    async sendTaxInvoice({ order, file, kind, date }: Upload & { kind: TaxKind; date?: string }) {
      const dated = date ? [['tax_invoice_date', date] as const] : [];
      // Built outside the callback, so calling that again would send the same part.
      const part = filePart(file);
      const form: Form = [...dated, ['file', part]];
      const outcome = await change({
        order,
        about: 'tax invoice',
        part: 'Faktur Pajak',
        done: 'diunggah',
        entered: form,
        // Passed as `sendOnce` along with a check that the order is billed, while the two senders
        // below pass a plain `send` and no check.
        sendOnce: () => dispatch(uploadTaxInvoice(form, order.invoice_number, kind)),
        isDone: isBilled,
      });
      // Comes before the check for absence: the order has changed, whether or not the seller is
      // there to read about it.
      if (outcome.ok) host.reload(order);
      if (outcome.end === 'outdated' || outcome.isAway) return;
      if (outcome.ok) return showSnackbar({ text: 'Berhasil unggah Faktur Pajak' });
      const text = 'Gagal unggah Faktur Pajak';
      // The list shows a single message, with the reason if there is one. Elsewhere the snackbar
      // appears only if `hasFailed` says so, but the host's `fail` is called either way.
      if (host.name === 'list') return showMessage(reasonOr(outcome, text));
      if (hasFailed(outcome)) showSnackbar({ text });
      host.fail(outcome, order);
    },

    async sendDeliveryNote({ order, file }: Upload) {
      const part = filePart(file);
      const outcome = await change({
        order,
        about: 'delivery note',
        part: 'Surat Jalan',
        done: 'diunggah',
        send: () => dispatch(patchDeliveryDocument([['file', part]], order.invoice_number)),
      });
      await report(order, outcome, 'Surat jalan telah ditambah.');
    },

    async sendTaxFile({ order, file, kind }: Upload & { kind: TaxDocumentKind }) {
      // Counts the attempt, whatever becomes of it.
      analyticsLog(`detail_transaksi_upload_${kind}`);
      const part = filePart(file);
      const form: Form = [
        ['type', kind],
        ['file', part],
      ];
      const outcome = await change({
        order,
        about: kind,
        part: TAX_FILES[kind],
        done: 'diunggah',
        send: () => dispatch(patchTaxDocument(form, order.invoice_number)),
      });
      // `kind` picks both the form's type and the document's name in the messages, so `TAX_FILES`
      // needs an entry for it.
      await report(order, outcome, `Dokumen ${TAX_FILES[kind]} telah diunggah`);
    },
  };
}
