import { nowText } from '../clock.ts';
import { change, tellOrder } from '../efaktur.ts';
import { drawn } from '../files.ts';
import type { Marketplace, OrderKey } from '../marketplace.ts';

/** The marketplace issues an order's tax invoice, which uses up the lowest free serial number. */
export function taxInvoiceIsIssued(market: Marketplace, key: OrderKey) {
  const order = takeNumber(market, key, { status: 'created' });
  order.files.ppn = drawn(`faktur-pajak-${order.invoice_number}.pdf`);
  order.is_tax_invoice_exists = true;
  return order;
}

/** The tax office refuses the order's tax invoice, for which a number is used up all the same. */
export const taxInvoiceFails = (
  market: Marketplace,
  key: OrderKey,
  error_message = 'ETAX-API-10041: NPWP pembeli tidak ditemukan',
) => takeNumber(market, key, { status: 'failed', error_message });

type Outcome = { status: 'created' | 'failed'; error_message?: string };

function takeNumber(market: Marketplace, key: OrderKey, outcome: Outcome) {
  const order = market.order(key);
  const free = market
    .ownerOf(order)
    .tax.nsfp.filter(({ status }) => status === 'available')
    .toSorted((a, b) => (a.serial_number ?? '').localeCompare(b.serial_number ?? ''));
  const [record] = free;
  if (!record) throw new Error('The seller has no tax serial number left');
  const { invoice_number, createdAt } = order;
  const efaktur = { invoice_number, transaction_date: createdAt, invoice_date: nowText() };
  change(record, { ...outcome, efaktur });
  tellOrder(order, record);
  return order;
}
