import { keepFile } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { earn, moveTo } from '../orderFlow.ts';
import { ok } from '../reply.ts';
import { takeOver } from '../seed/changes.ts';
import type { Order } from '../seed/order.types.ts';
import type { OrderFiles } from '../seed/types.ts';
import { askedOrder, orderIn } from './orders.ts';

const CHANGE_ASKED = 30;

/** Bills, tax documents, and the buyer's wishes to change them. */
export function bills(api: Api, market: Marketplace) {
  const list = '/seller/transaction/orders';

  api.put('/payment/invoice-revision-approval/:invoice', async (c) => {
    const sent = await input(c, { approve: 'boolean', reject_reason: 'text?' });
    const order = orderIn(c, [30], 'Tidak ada permintaan perubahan');
    if (sent.approve) takeOver(order);
    else order.changes = { ...order.changes, reject_reason: sent.reject_reason };
    moveTo(market, order, sent.approve ? 31 : 32, { notes: sent.reject_reason });
    return ok(c);
  });

  /** The bill of a delivered order, with its tax invoice or without. */
  api.post('/payment/send-invoice/:invoice', async (c) => {
    const { file } = await input(c, { file: 'file?', tax_invoice_date: 'text?', type: 'text?' });
    const order = orderIn(c, [7, 29, 31, 32, 35], whyNotNow(askedOrder(c)));
    if (file) await addTaxInvoice(order, file);
    // Only an order on credit is still to be paid.
    moveTo(market, order, order.payment_type === 'prepaid' ? 21 : 18);
    return ok(c);
  });

  /** With its tax invoice a paid order's income reaches the balance. */
  api.post('/disbursement/tax-invoice-prepaid/:invoice', async (c) => {
    const { file } = await input(c, { file: 'file', tax_invoice_date: 'text?' });
    const { account } = c.var;
    const order = orderIn(c, [7, 21, 35], whyNotNow(askedOrder(c)));
    await addTaxInvoice(order, file);
    if (order.status_id === 21) earn(order, account);
    else moveTo(market, order, 21);
    return ok(c);
  });

  api.delete('/disbursement/delete-tax-invoice-prepaid/:invoice', (c) => {
    const order = askedOrder(c);
    removeFile(order, 'ppn');
    // Until there is a new one the income is out of the balance again.
    if (order.status_id === 21 && order.fund === 61) order.fund = undefined;
    return ok(c);
  });

  api.patch(`${list}/:invoice/upload-tax-document`, async (c) => {
    const { type, file } = await input(c, { type: 'text', file: 'file' });
    const order = askedOrder(c);
    if (type === 'ppn') await addTaxInvoice(order, file);
    else order.files[type as keyof OrderFiles] = await keepFile(market, file);
    return ok(c);
  });

  api.delete(`${list}/:invoice/delete-tax-document/:kind`, (c) => {
    removeFile(askedOrder(c), c.req.param('kind') as keyof OrderFiles);
    return ok(c);
  });

  async function addTaxInvoice(order: Order, file: File) {
    order.files.ppn = await keepFile(market, file);
    order.is_tax_invoice_exists = true;
  }
}

/** Why an order takes no bill and no tax invoice, which others may have sent meanwhile. */
function whyNotNow({ status_id, receivedAt, files }: Order): string {
  if (!receivedAt) return 'Pesanan belum diterima';
  if (status_id === CHANGE_ASKED) return 'Permintaan perubahan pesanan belum dijawab';
  return files.ppn ? 'Faktur pajak pesanan ini sudah ada' : 'Tagihan pesanan ini sudah dikirim';
}

function removeFile(order: Order, kind: keyof OrderFiles) {
  order.files[kind] = '';
  if (kind === 'ppn') order.is_tax_invoice_exists = false;
}
