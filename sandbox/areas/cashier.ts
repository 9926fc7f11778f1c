/*
 * Runs the counter: it makes sales, lists and exports them, and ends them by payment, cancellation
 * or expiry. `sell` checks the request, takes the stock and puts the sale at the front of
 * `account.sales`. Reads go through `salesOf`, which first expires unpaid codes, so statuses and
 * stock are current before a handler judges them. Stock leaves in `takeStock` and comes back in
 * `undo`; the two must treat goods that are always ready alike, or the numbers drift.
 */
import { isWithin, now } from '../clock.ts';
import { keepFile } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { notFound, ok, page, Refusal, type Query } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { BUYERS } from '../seed/buyers.ts';
import { makeSale, QRIS, type Sale } from '../seed/sales.ts';
import type { OfflineOrder, OfflineOrderRequest } from '../seed/types.ts';
import { promoFor, vouchers } from './buyerVouchers.ts';

/**
 * Filters arrive as these numbers, while a sale's `status_id` holds the text. A number that isn't
 * here matches no sale.
 */
const CODES: Record<string, string> = {
  20: 'Selesai',
  24: 'Menunggu Pembayaran',
  21: 'Pembayaran Terverifikasi',
  15: 'Expired',
};
/** These sales have brought nothing. */
const UNDONE = ['Expired', 'Dibatalkan'];
/**
 * Seven hours in milliseconds, 25,200,000.
 */
const CANCEL_WITHIN = 7 * 3_600_000;

/** Sales over the counter. */
export function cashier(api: Api, market: Marketplace) {
  const base = '/seller/order-offline';

  api.get(base, (c) => {
    const query = c.req.query();
    const found = findSales(c.var.account, query);
    // Only the rows come from the page. The total below is summed over all the sales found,
    // without the undone ones.
    const { list_product, paginator } = page(c, 'list_product', found.map(rowOf));
    const orders = {
      list_product,
      list_price_total: found
        .filter(({ status_id }) => !UNDONE.includes(status_id))
        .reduce((sum, { price_total }) => sum + price_total, 0),
      filter_date: `${dayOf(query.start_date)} - ${dayOf(query.end_date)}`,
    };
    return ok(c, { orders, paginator });
  });

  api.post(base, async (c) => {
    const sent = await input(c, {
      product_items: 'list',
      payment_method: 'text',
      buyer_user_id: 'text?',
      buyer_phone: 'text?',
      voucher_code: 'text?',
    });
    const sale = sell(c.var.account, sent as OfflineOrderRequest);
    const { invoice_number, payment_info, price_total } = sale;
    return ok(c, { invoice_number, payment_info, price_total }, 'Order berhasil dibuat');
  });

  api.get(`${base}/download/csv`, async (c) => {
    // Uses the same filters as the list, but writes every sale found instead of one page.
    const rows = findSales(c.var.account, c.req.query()).map((sale) =>
      [sale.order_number, sale.order_date, sale.status_id, sale.price_total].join(','),
    );
    const text = ['Nomor,Tanggal,Status,Total', ...rows].join('\n');
    return ok(
      c,
      await keepFile(market, new File([text], 'laporan-kasir.csv', { type: 'text/csv' })),
    );
  });

  api.get(`${base}/buyer/find-buyer-data`, (c) => {
    const { keyword = '' } = c.req.query();
    const known = Object.values(BUYERS).map(({ _id, buyer, profile }) => ({
      user_id: _id,
      name: profile.name,
      phone_number: profile.phone_number,
      buyer_type: buyer.type,
    }));
    // Part of a number is enough, and an empty keyword finds every buyer.
    const found = known.filter(({ phone_number }) => phone_number.includes(keyword));
    return ok(c, page(c, 'buyers', found));
  });
  vouchers(api, base);
  endings(api, base);

  api.get(`${base}/:invoice`, (c) => {
    const sale = saleOf(c.var.account, c.req.param('invoice'));
    return ok(c, { ...rowOf(sale), product: sale.lines });
  });

  api.get('/payment/list', (c) => ok(c, { qris: [QRIS] }));
}

/** What becomes of a sale: its buyer pays, the seller finishes or cancels it. */
function endings(api: Api, base: string) {
  api.put(`${base}/cancel-order`, async (c) => {
    const { invoice_id, password } = await input(c, { invoice_id: 'text', password: 'text' });
    const { account } = c.var;
    // Looks the sale up before checking the password, so an unknown invoice is answered first.
    // Nothing changes until all the checks have passed.
    const sale = saleOf(account, invoice_id);
    if (password !== account.password) throw new Refusal('Kata sandi tidak sesuai');
    const isOpen = ['Menunggu Pembayaran', 'Selesai'].includes(sale.status_id);
    // Counts from the order's own time; at exactly seven hours it is already too late.
    const isLate = now() - Date.parse(sale.order_date) >= CANCEL_WITHIN;
    // Only a cash sale that is waiting or finished can be cancelled. One that is cancelled already
    // fails here, which keeps its stock from coming back twice.
    if (!isCash(sale) || !isOpen || isLate) {
      throw new Refusal('Transaksi tidak dapat dibatalkan');
    }
    undo(account, sale, 'Dibatalkan');
    return ok(c);
  });

  api.get(`${base}/check-payment/:invoice`, (c) => {
    const { status_id } = saleOf(c.var.account, c.req.param('invoice'));
    // Both texts count as paid, so a finished cash sale answers true as well.
    return ok(c, { verified: ['Selesai', 'Pembayaran Terverifikasi'].includes(status_id) });
  });

  api.put(`${base}/finish-order/:invoice`, (c) => {
    const sale = saleOf(c.var.account, c.req.param('invoice'));
    // Only cash is finished by hand; a sale by code is refused here even while it waits.
    if (!isCash(sale) || sale.status_id !== 'Menunggu Pembayaran') {
      throw new Refusal('Transaksi tidak dapat diselesaikan');
    }
    sale.status_id = 'Selesai';
    return ok(c, { order_offline_status: sale.status_id });
  });
}

/**
 * The order matters: goods, payment method and voucher are checked before `takeStock`, so a
 * refused voucher costs no stock. `takeStock` is the last step that refuses by itself, and it does
 * so before it lowers anything.
 */
function sell(account: Account, sent: OfflineOrderRequest): Sale {
  const { product_items: items, payment_method: method } = sent;
  if (items.length === 0) throw new Refusal('Produk belum dipilih');
  if (!['CASH', QRIS.productCode].includes(method)) {
    throw new Refusal('Metode pembayaran tidak tersedia');
  }
  const promo = sent.voucher_code
    ? promoFor(account, items, sent.voucher_code, sent.buyer_user_id)
    : undefined;
  if (promo?.error) throw new Refusal(promo.message);
  takeStock(account, items);
  const sale = makeSale(account.products, {
    items,
    method,
    count: account.sales.length + 1,
    discount: promo?.discount,
    phone: sent.buyer_phone,
  });
  // Newest first. Sales stay in the list when undone, so the next count keeps rising: after four
  // sales the next is made with 5.
  account.sales.unshift(sale);
  return sale;
}

/** Codes that nobody has paid in time give the stock back. */
export function salesOf(account: Account): Sale[] {
  // No timer expires codes; it happens when sales are next read. `undo` changes the status, so
  // `hasOpenCode` is false from then on and the stock returns once.
  for (const sale of account.sales) {
    if (hasOpenCode(sale) && Date.parse(sale.payment_info.expired_at) < now())
      undo(account, sale, 'Expired');
  }
  return account.sales;
}

/**
 * Goes through `salesOf`, so a code that has run out is already expired when a handler looks at
 * its status.
 */
const saleOf = (account: Account, invoice: string): Sale =>
  salesOf(account).find(({ invoice_number }) => invoice_number === invoice) ??
  notFound('Transaksi');

const dayOf = (text = '') => text.slice(0, 10);

function findSales(account: Account, query: Query): Sale[] {
  const { start_date, end_date = '', status, payment_method } = query;
  // A chosen day ends at 23:59. Any other end is the device's now, and its clock may be slow.
  const until = end_date.includes('23:59') ? end_date : undefined;
  // A filter that wasn't sent lets every sale pass. Any payment method other than CASH finds all
  // the sales by code, whichever method it names.
  return salesOf(account).filter(
    (sale) =>
      isWithin(sale.order_date, start_date, until) &&
      (!payment_method || (payment_method === 'CASH') === isCash(sale)) &&
      (!status || CODES[status] === sale.status_id),
  );
}

const isCash = ({ payment_method }: Sale) => payment_method === 'CASH';

/** It waits for a buyer to pay by its code. */
export const hasOpenCode = (sale: Sale) =>
  !isCash(sale) && sale.status_id === 'Menunggu Pembayaran';

/** As the list shows a sale; there its payment comes as text. */
function rowOf({ lines, buyer_phone: _phone, payment_info, ...sale }: Sale): OfflineOrder {
  // The first line stands for the whole sale, without its id, and `more_product` counts the
  // others: three lines give 2.
  const [{ id: _id, ...first } = { id: '' }] = lines;
  const product = { ...first, more_product: lines.length - 1 };
  return { ...sale, payment_info: JSON.stringify(payment_info), product };
}

function takeStock(account: Account, items: OfflineOrderRequest['product_items']) {
  // The first pass only checks, and stock falls in the second. If the third item is short, the
  // first two keep their stock.
  const wanted = items.map(({ product_id, quantity }) => {
    const product = account.products.find(({ _id }) => _id === product_id);
    // Written as a negation so that NaN is refused too, along with zero and negative quantities.
    if (!product || !(quantity > 0)) throw new Refusal('Produk tidak ditemukan');
    if (!product.always_ready_stock && product.stock < quantity) {
      throw new Refusal(`Stok ${product.name} tidak mencukupi`);
    }
    return { product, quantity };
  });
  for (const { product, quantity } of wanted) {
    if (!product.always_ready_stock) product.stock -= quantity;
  }
}

/**
 * Doesn't look at the old status, so callers must make sure that the sale isn't undone yet: a
 * second call would add the stock again.
 */
function undo(account: Account, sale: Sale, status: 'Expired' | 'Dibatalkan') {
  sale.status_id = status;
  for (const { id, quantity } of sale.lines) {
    const product = account.products.find(({ _id }) => _id === id);
    // Reverses `takeStock`: stock 10 less 3 sold is 7, and 10 again after this. A product that the
    // account no longer has is passed over.
    if (product && !product.always_ready_stock) product.stock += quantity;
  }
}
