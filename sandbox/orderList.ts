/*
 * Turns stored orders into what the app reads: one order in detail, a row of the list, the counts
 * on the tabs, and the orders that a query asks for. Nothing here changes a record. `summaryOf`
 * numbers tabs and chips by their place in `TABS`, counted from 1, and `findOrders` reads those
 * numbers back, so the two must keep the same counting.
 */
import { isWithin, now } from './clock.ts';
import { contains, type Query } from './reply.ts';
import type { Account } from './seed/account.types.ts';
import type { Order } from './seed/order.types.ts';
import { TABS } from './seed/statuses.ts';
import type { TransactionOrder } from './seed/types.ts';

const HOUR = 3_600_000;

/** The order as the detail request answers it. */
export function detailOf(record: Order): TransactionOrder {
  // What is named here stays out of the answer; a new internal field of `Order` would show up in
  // it unless it is taken out too.
  const { logs: _logs, fund: _fund, payout_id: _payout, plan: _plan, ...rest } = record;
  const { booking: _booking, earnedAt: _earned, deadline, files, ...known } = rest;
  const { ppn, ...others } = files;
  // Only who is registered for VAT has one to give.
  const order = { ...known, files: ppn || record.seller?.pkp_status ? files : others };
  // Status 5 has a deadline too, but the countdown is given just for the two that wait for an
  // answer.
  if (![3, 8].includes(order.status_id) || !deadline) return order;
  // A deadline that has passed counts as 0. With 26.5 hours left the answer is 1 day, 2 hours and
  // 30 minutes.
  const left = Math.max(0, Date.parse(deadline) - now());
  return {
    ...order,
    cancel_by_system: {
      deadline_day: Math.floor(left / (24 * HOUR)),
      deadline_hours: Math.floor(left / HOUR) % 24,
      deadline_minutes: Math.floor(left / 60_000) % 60,
    },
  };
}

/** The same order as the list answers it: its first product stands for all. */
export function rowOf(order: Order): TransactionOrder {
  const { products = [], ...row } = detailOf(order);
  const [first] = products;
  const more_product = products.length - 1;
  // The spread comes first so that `id` is the product's, whatever the line itself carries.
  return { ...row, product_detail: { ...first, id: order.products[0]?.product_id, more_product } };
}

export function summaryOf({ orders }: Account) {
  // An order counts once for a tab even if two of its chips share the status, so chips may add up
  // to more than their tab.
  const count = (statuses: number[]) =>
    orders.filter(({ status_id }) => statuses.includes(status_id)).length;
  const tabs = TABS.map(({ name, chips }, index) => ({
    type_id: index + 1,
    name,
    count: count(chips.flatMap(({ statuses }) => statuses)),
    children: chips.map((chip, at) => ({
      status_id: at + 1,
      name: chip.name,
      count: count(chip.statuses),
    })),
  }));
  return [{ type_id: '', name: 'Semua', count: orders.length }, ...tabs];
}

const NEWEST = 'DESC';

export function findOrders(orders: Order[], query: Query): Order[] {
  const chips = query.type ? (TABS[Number(query.type) - 1]?.chips ?? []) : undefined;
  // `type=2&status=1` takes the first chip of the second tab. A number outside `TABS`, or a status
  // without a type, finds no orders; without both, any status passes.
  const chosen = query.status ? [chips?.[Number(query.status) - 1]] : chips;
  const statuses = chosen?.flatMap((chip) => chip?.statuses ?? []);

  const found = orders.filter(
    (order) =>
      (!statuses || statuses.includes(order.status_id)) &&
      matches(order, query.keyword) &&
      among(query.payment_type, order.payment_type) &&
      among(query.product_type, order.product_type === 'Jasa' ? '2' : '1') &&
      among(query.shipping_agency_name, order.shipment.shipping_agency_name) &&
      isWithin(order.createdAt, query.date_start, query.date_end),
  );
  const by = (value: (order: Order) => number | string, direction: string | undefined) =>
    found.toSorted((a, b) => {
      const less = value(a) < value(b) ? -1 : 1;
      return direction === NEWEST ? -less : less;
    });
  // The first of price, update and creation that the query names decides alone; `DESC` sorts
  // downwards, any other value upwards.
  if (query.price_filter) return by((order) => order.price_total_buyer, query.price_filter);
  if (query.update_filter) return by((order) => order.updatedAt, query.update_filter);
  return by((order) => order.createdAt, query.create_filter ?? NEWEST);
}

const among = (list: string | undefined, value: string | undefined) =>
  !list || list.split(',').includes(value ?? '');

function matches(order: Order, keyword = '') {
  const { invoice_number, sales_order_number, purchase_order_number, buyer_name } = order;
  const { shipping_awb = '' } = order.shipment;
  const names = order.products.map(({ name }) => name);
  // Line breaks between the texts keep a keyword from matching across the end of one and the start
  // of the next.
  const texts = [
    invoice_number,
    sales_order_number,
    purchase_order_number,
    buyer_name,
    shipping_awb,
    ...names,
  ];
  return contains(texts.join('\n'), keyword.trim());
}
