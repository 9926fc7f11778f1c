/*
 * Makes the sales over the counter, with their lines, fee and totals. makeSale() computes one sale
 * from the products and a wish, which says what is bought, how it is paid and how long ago.
 * sales() feeds it the table of past sales, numbering them from the oldest, and then turns the
 * list around. Prices come from the trade's products, so the table holds just keys and quantities.
 */
import { now } from '../clock.ts';
import { drawn } from '../files.ts';
import type { Trade } from './account.types.ts';
import { productId, type Product } from './products.ts';
import type { OfflineOrderItem, OfflineOrderRequest, OfflinePaymentInfo } from './types.ts';

type SaleStatus =
  | 'Menunggu Pembayaran'
  | 'Selesai'
  | 'Pembayaran Terverifikasi'
  | 'Expired'
  | 'Dibatalkan';

/** A sale over the counter. */
export type Sale = {
  order_number: string;
  invoice_number: string;
  order_date: string;
  /**
   * The Indonesian label itself, in spite of the name; orders have numeric codes here.
   */
  status_id: SaleStatus;
  payment_method: string;
  payment_info: OfflinePaymentInfo & { expired_at: string };
  payment_fee: number;
  price_sub_total: number;
  /** What the buyer pays; the fee comes with the payment, until then the app adds it. */
  price_total: number;
  /**
   * In a line, price_sub_total is the price of one piece and price_total that of the whole
   * quantity. In the sale itself, price_sub_total is the sum of the lines before the discount.
   */
  lines: (OfflineOrderItem & { id: string; quantity: number; price_total: number })[];
  buyer_phone: string;
};

export const QRIS = { gatewayRegistery: 'vorna-pay', productCode: 'QREN' };

/** How long a code can be paid. */
const LIFE = 30 * 60_000;

type Wish = {
  items: OfflineOrderRequest['product_items'];
  method: string;
  /**
   * Becomes the number of the sale: 7 gives KASIR-0007 and INV-KASIR-0007. The caller has to keep
   * it unique.
   */
  count: number;
  discount?: number;
  phone?: string;
  status?: SaleStatus;
  /** How long ago. */
  hours?: number;
};

/**
 * Prices are those before VAT. A product that isn't found doesn't throw: its line has no name and
 * costs 0.
 */
export function makeSale(products: Product[], wish: Wish): Sale {
  const { items, method, count, discount = 0, status = 'Menunggu Pembayaran', hours = 0 } = wish;
  const lines = items.map(({ product_id, quantity }) => {
    const product = products.find(({ _id }) => _id === product_id);
    const price = product?.price_before_ppn ?? 0;
    const assets = product?.assets?.[0]?.asset_ref;
    const prices = { price_sub_total: price, price_total: price * quantity };
    return { id: product_id, name: product?.name, assets, quantity, ...prices };
  });
  const price_sub_total = lines.reduce((sum, line) => sum + line.price_total, 0);
  const price_total = price_sub_total - discount;
  // The fee is 0.7 percent of the discounted price, rounded up, and cash has none. For 12,345 that
  // is 86.415, so 87.
  const payment_fee = method === 'CASH' ? 0 : Math.ceil(price_total * 0.007);
  // Just these two states have the fee in price_total: 12,345 with a fee of 87 is stored as 12,432
  // once paid, but as 12,345 while waiting, expired or canceled.
  const isPaid = status === 'Selesai' || status === 'Pembayaran Terverifikasi';
  // Order date and expiry both count from here, by the seed's clock. A sale 0.1 hours old was made
  // six minutes ago, so its code has 24 minutes left.
  const made = now() - hours * 3_600_000;
  const number = String(count).padStart(4, '0');
  return {
    order_number: `KASIR-${number}`,
    invoice_number: `INV-KASIR-${number}`,
    order_date: new Date(made).toISOString(),
    status_id: status,
    payment_method: method,
    payment_info: {
      url: method === 'CASH' ? '' : drawn('qris-code.png'),
      payment_fee,
      expired_at: new Date(made + LIFE).toISOString(),
      payment_method: method,
    },
    payment_fee,
    price_sub_total,
    price_total: isPaid ? price_total + payment_fee : price_total,
    lines,
    buyer_phone: wish.phone ?? '',
  };
}

type Plan = [hours: number, status: SaleStatus, method: string, items: Record<string, number>];

/**
 * Stands for payment by QR code in the table below, since a sale stores this code as its method.
 */
const { productCode: CODE } = QRIS;

/** Oldest first. The app shows the last seven days until it is asked for others. */
const PLANS: Plan[] = [
  [700, 'Selesai', 'CASH', { 'kopi-gayo': 3 }],
  [500, 'Selesai', CODE, { 'kopi-toraja': 1, 'pin-enamel': 2 }],
  [150, 'Selesai', 'CASH', { 'pin-enamel': 4 }],
  [145, 'Selesai', CODE, { 'gantungan-kunci': 10 }],
  [130, 'Dibatalkan', 'CASH', { 'kopi-gayo': 1 }],
  [126, 'Selesai', 'CASH', { 'kaktus-mini': 2 }],
  [101, 'Selesai', CODE, { 'kopi-lampung': 2 }],
  [98, 'Expired', CODE, { 'kertas-a4': 5 }],
  [77, 'Selesai', 'CASH', { penggaris: 3 }],
  [54, 'Selesai', CODE, { 'kopi-toraja': 2 }],
  [50, 'Pembayaran Terverifikasi', CODE, { 'kopi-gayo': 6 }],
  [30, 'Selesai', 'CASH', { 'klip-kertas': 1 }],
  [26, 'Menunggu Pembayaran', 'CASH', { 'gantungan-kunci': 5 }],
  [9, 'Selesai', 'CASH', { 'kopi-gayo': 2, 'kaktus-mini': 1, 'pin-enamel': 3 }],
  [3, 'Selesai', 'CASH', { 'kopi-lampung': 1 }],
  [1, 'Menunggu Pembayaran', 'CASH', { 'kopi-gayo': 2, 'gantungan-kunci': 1 }],
  [0.1, 'Menunggu Pembayaran', CODE, { 'kopi-toraja': 1 }],
];

/** Newest first. */
export function sales(trade?: Trade): Sale[] {
  if (!trade) return [];
  // The number comes from the place in the table, before the list is reversed: the oldest sale is
  // KASIR-0001, the newest of the seventeen KASIR-0017. A sale added in the middle renumbers all
  // that follow.
  return PLANS.map(([hours, status, method, kinds], index) => {
    const items = Object.entries(kinds).map(([key, quantity]) => ({
      product_id: productId(key),
      quantity,
    }));
    return makeSale(trade.products, { items, method, count: index + 1, status, hours });
  }).toReversed();
}

/** The ids of the products that the seller has marked. */
export const favorites = (trade?: Trade): string[] =>
  trade ? ['kopi-gayo', 'pin-enamel'].map(productId) : [];
