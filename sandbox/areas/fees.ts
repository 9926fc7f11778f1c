/*
 * Builds monthly fee bills from the account's orders and serves them as a list and one by one. No
 * bill is stored: invoicesOf groups the paid and received orders by month afresh for each request,
 * and invoiceOf adds up their fees. So a bill changes when the orders of its month do, and its
 * number, made from the month, is what finds it again.
 */
import { dayOf, now } from '../clock.ts';
import { drawn } from '../files.ts';
import type { Api } from '../marketplace.ts';
import { notFound, ok, page, type Query } from '../reply.ts';
import type { Order } from '../seed/order.types.ts';
import type { SellerTrxFeeDetail } from '../seed/types.ts';

const VAT = 0.11;

/** The marketplace's monthly bill for the orders that buyers have received and paid. */
export function fees(api: Api) {
  api.get('/seller/trx-fee', (c) => {
    const { period, year } = c.req.query();
    // The month is compared as a number, so 3 and 03 both find March, while the year must match as
    // text.
    const found = invoicesOf(c.var.account.orders).filter(
      ({ invoice_date }) =>
        (!year || invoice_date.slice(0, 4) === year) &&
        (!period || Number(invoice_date.slice(5, 7)) === Number(period)),
    );
    const rows = found.map(({ invoice_number, invoice_date, total_trx_fee_dpp }) => ({
      invoice_number,
      created_at: invoice_date,
      trx_fee_include_ppn: total_trx_fee_dpp,
    }));
    return ok(c, page(c, 'seller_trx_fee', sorted(rows, c.req.query())));
  });

  api.get('/seller/trx-fee/:id', (c) => {
    const found = invoicesOf(c.var.account.orders).find(
      ({ invoice_number }) => invoice_number === c.req.param('id'),
    );
    return ok(c, found ?? notFound('Tagihan biaya transaksi'));
  });
}

type Row = { invoice_number: string; created_at: string; trx_fee_include_ppn: number };

function sorted(rows: Row[], { sort, sorttype }: Query): Row[] {
  const up = rows.toSorted((a, b) =>
    sort === 'fee'
      ? a.trx_fee_include_ppn - b.trx_fee_include_ppn
      : a.created_at.localeCompare(b.created_at),
  );
  // Newest or dearest first, unless asc is asked for.
  return sorttype === 'asc' ? up : up.toReversed();
}

const monthOf = (moment: string | number) => dayOf(moment).slice(0, 7);

/** One for each month that is over. */
function invoicesOf(orders: Order[]) {
  const billed = orders.filter(({ receivedAt, status_id }) => receivedAt && isPaid(status_id));
  const months = Map.groupBy(billed, ({ receivedAt = '' }) => monthOf(receivedAt));
  // Zero-padded months compare as text in order of time: 2024-09 comes before 2024-10.
  return [...months]
    .filter(([month]) => month < monthOf(now()))
    .map(([month, ofMonth]) => invoiceOf(month, ofMonth));
}

const isPaid = (status: number) => [11, 20, 21].includes(status);
const feeOf = ({ seller_trx_fee }: Order) => seller_trx_fee.seller_trx_fee;

function invoiceOf(month: string, orders: Order[]) {
  const rows = (type: string) =>
    orders
      .filter(({ payment_type }) => payment_type === type)
      .map((order) => ({
        order_number: order.sales_order_number,
        order_date: order.createdAt,
        fee: feeOf(order),
        invoice_number: order.invoice_number,
      }));
  // What the orders were charged has the tax in it.
  const fee = orders.reduce((sum, order) => sum + feeOf(order), 0);
  // Of a fee of 1,000 the base is 901 (1,000 / 1.11 = 900.9) and the tax 99. Taking the tax as the
  // remainder makes the two add up to the fee despite the rounding.
  const base = Math.round(fee / (1 + VAT));
  const issued = lastDayOf(month);
  return {
    invoice_number: `BTP-${month}`,
    invoice_date: issued,
    trx_number: orders.length,
    seller_trx_fee_dpp: base,
    seller_trx_fee_dpp_ppn: fee - base,
    total_trx_fee_dpp: fee,
    seller_trx_fee_postpaid: rows('postpaid'),
    seller_trx_fee_prepaid: rows('prepaid'),
    e_faktur: [{ dt: issued, u: drawn(`faktur-ppn-${month}.pdf`) }],
  } satisfies SellerTrxFeeDetail;
}

/** At noon in Jakarta, when it is the same day in all of Indonesia. */
function lastDayOf(month: string) {
  const [year = 0, number = 0] = month.split('-').map(Number);
  // Date.UTC counts months from 0, so number points at the month after, and day 0 of that is the
  // last day of this one: 2024-02 gives 29 February 2024, 05:00 UTC.
  return new Date(Date.UTC(year, number, 0, 5)).toISOString();
}
