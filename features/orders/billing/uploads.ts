/*
 * Uploads the documents of an order: its tax invoice, delivery note and other tax files. Each
 * sender builds a form, passes the request to the given `send`, and turns the outcome into a
 * reload, a message and, on failure, a call of the host's `fail`. An outdated outcome ends without
 * any of these.
 */
import { analyticsLog } from '../../../core/reporting/analytics';
import type { Thunk } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { isServerSilent } from '../../../foundation/errors';
import { filePart } from '../../../foundation/files';
import { showSnackbar } from '../../../foundation/notices';
import type { PickedFile } from '../../../platform/files';
import type { Form } from '../../../platform/form';
import type { TransactionOrder } from '../../../services/types/order';
import { patchDeliveryDocument, patchTaxDocument, uploadTaxInvoice } from '../actions';
import { failureText } from '../failure/failureText';
import type { OrderHost, TaxFileKind, TaxKind } from '../flows.types';
import { reloadAndTell } from '../tell';
import { TAX_FILES } from './documents';

/** `dispatch`, or one that shows a spinner meanwhile. */
type Send = (request: Thunk<Promise<Outcome>>) => Promise<Outcome>;
type Upload = { order: TransactionOrder; file: PickedFile };

/** The tax invoice is the bill of a seller who is registered for VAT. */
export async function sendTaxInvoice(
  send: Send,
  host: OrderHost,
  { order, file, kind, date }: Upload & { kind: TaxKind; date?: string },
) {
  // The date is optional: without one the field is left out of the form rather than sent empty.
  const dated = date ? [['tax_invoice_date', date] as const] : [];
  const form: Form = [...dated, ['file', filePart(file)]];
  const outcome = await send(uploadTaxInvoice(form, order.invoice_number, kind));
  if (outcome.isOutdated) return;
  // Without an answer it may have arrived all the same.
  if (outcome.ok || isServerSilent(outcome.cause)) host.reload();
  showSnackbar({ text: `${outcome.ok ? 'Berhasil' : 'Gagal'} unggah Faktur Pajak` });
  // Only the detail is told of the failure here. Another host gets just the snackbar.
  if (!outcome.ok && host.name === 'detail') host.fail(outcome.message, order);
}

export async function sendDeliveryNote(send: Send, host: OrderHost, { order, file }: Upload) {
  const form: Form = [['file', filePart(file)]];
  const outcome = await send(patchDeliveryDocument(form, order.invoice_number));
  await report(host, order, outcome, 'Surat jalan telah ditambah.');
}

export async function sendTaxFile(
  send: Send,
  host: OrderHost,
  { order, file, kind }: Upload & { kind: TaxFileKind },
) {
  // Logged before the request, so failed uploads count as well.
  analyticsLog(`detail_transaksi_upload_${kind}`);
  const form: Form = [
    ['type', kind],
    ['file', filePart(file)],
  ];
  const outcome = await send(patchTaxDocument(form, order.invoice_number));
  await report(host, order, outcome, `Dokumen ${TAX_FILES[kind]} telah diunggah`);
}

/**
 * Shared by the delivery note and the tax files.
 */
async function report(host: OrderHost, order: TransactionOrder, outcome: Outcome, done: string) {
  if (outcome.isOutdated) return;
  // Awaited, so the reload and its message come before the host hears of a failure. Success and
  // failure both reload.
  await reloadAndTell(host, outcome.ok ? done : failureText(outcome.message));
  if (!outcome.ok) host.fail(outcome.message, order);
}
