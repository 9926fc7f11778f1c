/*
 * Answers requests for the seller's orders: the list, its summary and what belongs to a single
 * order. For a single order, a handler finds it with `askedOrder` by the invoice number in the
 * path, then shapes it for the reply. An unknown number ends in `notFound`. `orderIn` builds on
 * the same lookup for callers that need the order to be in certain statuses.
 */
import type { Context } from 'hono';
import { lengthOf, now } from '../clock.ts';
import { drawn } from '../files.ts';
import type { Api, Env } from '../marketplace.ts';
import { detailOf, findOrders, rowOf, summaryOf } from '../orderList.ts';
import { notFound, ok, page, Refusal } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import type { Order } from '../seed/order.types.ts';
import type { PaymentInformation } from '../seed/types.ts';
import { trackingOf } from '../tracking.ts';

/**
 * Callers use the result without checking it, so this relies on `notFound` not returning.
 */
export const orderOf = ({ orders: all }: Account, number: string) =>
  all.find(({ invoice_number }) => invoice_number === number) ?? notFound('Pesanan');

/** The order that the request's path names. */
export const askedOrder = (c: Context<Env>) => orderOf(c.var.account, c.req.param('invoice') ?? '');

/** By the buyer, the seller or the marketplace. */
const CANCELED = [9, 10, 34];

/** The same, or a refusal when it isn't in one of these statuses. */
export function orderIn(c: Context<Env>, statuses: number[], message: string) {
  const order = askedOrder(c);
  // The allowed statuses are tested first, so a caller that lists a canceled status still gets the
  // order.
  if (statuses.includes(order.status_id)) return order;
  // Throwing means that a caller which goes on holds an order in a fitting status. With `statuses`
  // [1], an order in status 10 gets the message about cancellation and one in status 2 gets the
  // caller's own.
  throw new Refusal(CANCELED.includes(order.status_id) ? 'Pesanan sudah dibatalkan' : message);
}

/** Reading orders; `fulfilment.ts` changes them. */
export function orders(api: Api) {
  const list = '/seller/transaction/orders';

  api.get(list, (c) => {
    const found = findOrders(c.var.account.orders, c.req.query());
    // Paging comes before `rowOf`, so rows are built just for the orders on the page.
    const { orders: shown, paginator } = page(c, 'orders', found);
    return ok(c, { orders: shown.map(rowOf), paginator, isSelfShipment: true });
  });

  // This has to be registered before the route for `:invoice`, which would otherwise take
  // "summary" for an invoice number.
  api.get(`${list}/summary`, (c) => ok(c, summaryOf(c.var.account)));

  // The newest step shows a moment later there than in the order itself.
  api.get(`${list}/logs/:invoice`, (c) => {
    const { logs } = askedOrder(c);
    // The first log counts as the newest. If it is 0.4 seconds old it is left out; at 1.5 seconds
    // it is shown. With no logs the date is NaN, the comparison is false and the empty list goes
    // out.
    const isFresh = Date.parse(logs[0]?.createdAt ?? '') > now() - lengthOf({ seconds: 1 });
    return ok(c, isFresh ? logs.slice(1) : logs);
  });

  api.get(`${list}/sj/export-pdf/:invoice`, (c) => {
    const { invoice_number } = askedOrder(c);
    return ok(c, { url: `https://${drawn(`surat-jalan-${invoice_number}.pdf`)}` });
  });

  api.get(`${list}/:invoice/shipping-history`, (c) => {
    const order = askedOrder(c);
    const { new: isTracking, tracking_id } = c.req.query();
    // One path gives two shapes: `new=true` asks for the tracking of `tracking_id`, anything else
    // for steps taken from the order's own logs.
    if (isTracking === 'true') return ok(c, trackingOf(order, tracking_id));
    const { logs } = order;
    // A log without a status id counts as 0, which isn't in the list, so it is dropped.
    const steps = logs.filter(({ status_id }) => [6, 7, 37, 38].includes(status_id ?? 0));
    return ok(
      c,
      steps.map(({ status, createdAt }) => ({
        status: status?.name,
        note: `Paket tercatat ${status?.name?.toLowerCase()}`,
        createdAt,
      })),
    );
  });

  api.get(`${list}/:invoice`, (c) => {
    const { account } = c.var;
    const order = detailOf(askedOrder(c));
    const { name } = account.user.profile;
    // The name comes from the account. Copying at both levels keeps the seller's other fields and
    // leaves the object from `detailOf` unchanged.
    return ok(c, { ...order, seller: { ...order.seller, user: { profile: { name } } } });
  });

  api.get('/payment/information/:invoice', (c) => {
    const { account } = c.var;
    const order = askedOrder(c);
    // The tax number is the account's, not the order's, and is undefined while the user has no
    // seller.
    return ok(c, paymentOf(order, account.user.seller?.npwp));
  });
}

/** What the buyer owes less the taxes that he pays to the state himself. */
const toTransfer = ({ price_total_buyer, ppn_by_buyer = 0, pph = 0, shipping_pph = 0 }: Order) =>
  price_total_buyer - ppn_by_buyer - pph - shipping_pph;

/** The order as its invoice shows it. */
function paymentOf(order: Order, npwp: string | undefined): PaymentInformation {
  // The amount to transfer comes from `toTransfer`: a total of 1,000,000 with taxes of 110,000,
  // 15,000 and 300 leaves 874,700. A tax that the order lacks counts as 0 there, though its own
  // field in the reply stays undefined.
  const { users, seller, products } = order;
  return {
    invoice_number: order.invoice_number,
    purchase_order_number: order.purchase_order_number,
    sales_order_number: order.sales_order_number,
    status: order.status,
    purchase_request_date: order.createdAt,
    invoice_date: order.createdAt,
    proforma_date: order.createdAt,
    dueAt: order.due_at,
    invoice: { payment_term: order.payment_term },
    logs: order.logs.map(({ status_id }) => ({ log_status: { id: status_id } })),
    payment_type: order.payment_type,
    payment_info: {
      payment_gateway: 'xendit',
      bank_name: order.payment_info?.bank_name,
      bank_account: '8808001234567890',
      bank_info: {
        instructions: [
          { type: 'ATM', text: ['Pilih menu Transfer', 'Masukkan nomor rekening', 'Bayar'] },
        ],
      },
    },
    seller: {
      name: seller?.name,
      phone_number: seller?.phone_number,
      npwp,
      district: seller?.district?.name,
      city: seller?.city?.name,
      province: seller?.province?.name,
    },
    buyer: { buyer: users?.buyer, profile: users?.profile },
    buyer_type: users?.buyer?.type,
    calculation: {
      invoices: [
        {
          price_total: order.price_total_buyer,
          products: products.map((line) => ({ ...line, weight_per_item: line.weight })),
        },
      ],
      ppn_by_buyer: order.ppn_by_buyer,
      pph: order.pph,
      shipping_pph: order.shipping_pph,
      grand_total: toTransfer(order),
    },
  };
}
