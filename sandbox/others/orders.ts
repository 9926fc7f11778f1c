import { endLatePayments } from '../booking.ts';
import { now } from '../clock.ts';
import type { Marketplace, OrderKey } from '../marketplace.ts';
import { moveTo } from '../orderFlow.ts';
import { untaxed } from '../seed/changes.ts';
import { WISH } from '../seed/history.ts';
import type { Order } from '../seed/order.types.ts';
import { orderMaker } from '../seed/orders.ts';
import type { Plan } from '../seed/plans.ts';

type Wish = Partial<Omit<Plan, 'status' | 'days'>> & {
  /** False leaves an order without credit to be paid later. */
  paid?: boolean;
  /** The seller's e-mail, when it isn't the first one's. */
  seller?: string;
};

/** A new order comes in: `buyerOrders({ buyer: 'energi', items: { 'kertas-a4': 20 }, term: 30 })`. */
export function buyerOrders(
  market: Marketplace,
  { paid = true, seller, ...wish }: Wish = {},
): Order {
  const account = market.account(seller);
  if (!account.user.seller) throw new Error(`${account.user.email} has no shop yet`);
  const make = orderMaker(account.products, account.user.seller);
  const count = market.state.accounts.reduce((sum, { orders }) => sum + orders.length, 1);
  const basics = { buyer: 'rina', items: { 'kemeja-batik': 1 } } as const;
  const order = make({ ...basics, ...wish, status: 1, days: 0 }, count);
  account.orders.unshift(order);
  const arrives = wish.term ? 3 : 8;
  moveTo(market, order, paid ? arrives : 23, { by: nameOf(order) });
  return order;
}

/** Before the order is worked on, or when the bill of a credit is due. */
export function buyerPays(market: Marketplace, key: OrderKey) {
  const order = orderIn(market, key, 23, 24);
  return moveTo(market, order, order.status_id === 23 ? 8 : 21, { by: nameOf(order) });
}

export function buyerCancels(market: Marketplace, key: OrderKey, notes = 'Salah pesan') {
  const order = orderIn(market, key, 3, 8, 23);
  return moveTo(market, order, 9, { notes, by: nameOf(order) });
}

export function courierPicksUp(market: Marketplace, key: OrderKey) {
  const order = orderIn(market, key, 37);
  return moveTo(market, order, 38, { by: 'Kurir' });
}

export const courierDelivers = (market: Marketplace, key: OrderKey) =>
  moveTo(market, orderIn(market, key, 6, 38), 7, { by: 'Kurir' });

/** Goods from any courier or from the shop, or the work on a service. */
export function buyerReceives(market: Marketplace, key: OrderKey) {
  const order = orderIn(market, key, 6, 36, 37, 38, 43);
  return moveTo(market, order, 7, { by: nameOf(order) });
}

export function buyerAcceptsBill(market: Marketplace, key: OrderKey) {
  const order = orderIn(market, key, 18);
  return moveTo(market, order, 24, { by: nameOf(order) });
}

export function buyerRefusesBill(
  market: Marketplace,
  key: OrderKey,
  notes = 'Nomor PO pada tagihan tidak sesuai',
) {
  const order = orderIn(market, key, 18);
  order.changes = { ...order.changes, reject_reason: notes };
  return moveTo(market, order, 29, { notes, by: nameOf(order) });
}

/** The buyer wants to be billed without VAT. */
export function buyerAsksForChange(market: Marketplace, key: OrderKey, notes = WISH) {
  const order = orderIn(market, key, 7);
  order.changes = untaxed(order);
  return moveTo(market, order, 30, { notes, by: nameOf(order) });
}

export function buyerAsksForTaxInvoice(
  market: Marketplace,
  key: OrderKey,
  notes = 'NPWP pembeli pada faktur pajak salah',
) {
  const order = orderIn(market, key, 18, 21);
  return moveTo(market, order, 35, { notes, by: nameOf(order) });
}

/** Writes about each product of the order. */
export function buyerReviews(
  market: Marketplace,
  key: OrderKey,
  { rating = 5, review = 'Barang sesuai pesanan.' } = {},
) {
  const order = orderIn(market, key, 7, 11, 18, 20, 21, 24);
  const written = order.products.map(({ product_id }) => ({
    product_id,
    rating,
    review,
    buyer_name: order.buyer_name,
    updatedAt: new Date(now()).toISOString(),
    assets: [],
  }));
  market.ownerOf(order).reviews.unshift(...written);
}

/** The marketplace cancels what has waited too long for the seller. */
export function deadlinesPass(market: Marketplace) {
  const orders = market.state.accounts.flatMap((account) => account.orders);
  endLatePayments(orders);
  const late = orders.filter(({ deadline }) => deadline && Date.parse(deadline) < now());
  for (const order of late) {
    moveTo(market, order, 34, { notes: 'Batas waktu terlewati', by: 'Sistem' });
  }
}

const nameOf = ({ users }: Order) => users?.profile?.name ?? 'Pembeli';

/** A step that a test has left out is a fault of the test. */
function orderIn(market: Marketplace, key: OrderKey, ...statuses: number[]): Order {
  const order = market.order(key);
  if (statuses.includes(order.status_id)) return order;
  const { invoice_number, status_id, status } = order;
  throw new Error(`${invoice_number} is in status ${status_id}, "${status.name}"`);
}
