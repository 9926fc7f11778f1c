/*
 * Moves an order through the seller's side of its life: accept or reject, send, deliver, or finish
 * a service. The routes that move an order first check its present status, through orderIn or a
 * list of statuses, and then hand the change to moveTo. Accepting leads to 5; from there sending
 * gives 36 or 37, and the seller's own delivery goes on from 37 to 38. Other routes add a shipping
 * number, a longer deadline or a proof without moving the order.
 */
import { lengthOf, now } from '../clock.ts';
import { keepFile } from '../files.ts';
import { input } from '../input.ts';
import type { Api, Marketplace } from '../marketplace.ts';
import { moveTo } from '../orderFlow.ts';
import { ok, Refusal } from '../reply.ts';
import { isFetched } from '../seed/couriers.ts';
import { SHIPPING_DAYS } from '../seed/statuses.ts';
import { askedOrder, orderIn } from './orders.ts';

const NEW = [3, 8];

const list = '/seller/transaction/orders';

/** What the seller does with an order, from the answer to its receipt. */
export function fulfilment(api: Api, market: Marketplace) {
  api.post('/seller/fulfillment/orders/:invoice/process-seller', (c) => {
    moveTo(market, orderIn(c, NEW, 'Pesanan sudah diproses'), 5);
    return ok(c);
  });

  api.put(`${list}/bulk-process-order`, async (c) => {
    const { invoice_number } = await input(c, { invoice_number: 'list' });
    if (invoice_number.length > 10) throw new Refusal('Maksimal 10 pesanan');
    // New orders are accepted, accepted ones made ready to send.
    const ready = c.var.account.orders.filter(
      (order) =>
        invoice_number.includes(order.invoice_number) && [...NEW, 5].includes(order.status_id),
    );
    // Nothing has moved yet at this point. One fitting order is enough to go on, and the rest
    // count as failed: with 5 different numbers and 3 fitting orders, failed is 2 and success 3.
    if (ready.length === 0) throw new Refusal('Pesanan sudah diproses');
    // One call takes an order one step: 3 or 8 becomes 5, and 5 becomes 37.
    for (const order of ready) moveTo(market, order, order.status_id === 5 ? 37 : 5);
    return ok(c, { failed: invoice_number.length - ready.length, success: ready.length });
  });

  api.put(`${list}/:invoice/process`, async (c) => {
    const { process, reject_reason } = await input(c, {
      process: 'boolean',
      reject_reason: 'text?',
    });
    const order = orderIn(c, NEW, 'Pesanan sudah diproses');
    if (process) moveTo(market, order, 5);
    else moveTo(market, order, 10, { notes: reject_reason });
    return ok(c);
  });

  api.put(`${list}/:invoice/send-order`, async (c) => {
    const sent = await input(c, { seller_delivery_type: 'text?', shipping_awb: 'text?' });
    const order = orderIn(c, [5], 'Pesanan belum diproses');
    // Either field will do: a delivery type sent without shipping_awb gets a number made from the
    // clock below.
    if (!sent.seller_delivery_type && !sent.shipping_awb) {
      throw new Refusal('shipping_awb wajib diisi');
    }
    if (order.shipment.is_inprogress_payment_shipping_seller) {
      throw new Refusal('Pembayaran pengiriman sedang berlangsung');
    }
    // The shipment is filled in before moveTo, because isFetched is given it to choose between 36
    // and 37.
    order.shipment.shipping_type = sent.seller_delivery_type;
    order.shipment.shipping_awb = sent.shipping_awb ?? `KLT${now()}`;
    // What the buyer fetches in the shop only waits there.
    moveTo(market, order, isFetched(order.shipment) ? 36 : 37);
    return ok(c);
  });

  api.post('/seller/fulfillment/orders/:invoice/extend-expired-in-proccess', (c) => {
    const order = orderIn(c, [5], 'Pesanan belum diproses');
    const { expired_order_in_process_date, is_extend_expired_order_in_process } =
      order.fulfillment_info ?? {};
    if (!expired_order_in_process_date || !is_extend_expired_order_in_process) {
      throw new Refusal('Waktu proses pesanan tidak dapat diperpanjang');
    }
    // Counts from the old deadline, not from now, so time that is left isn't lost.
    const longer = Date.parse(expired_order_in_process_date) + lengthOf({ days: SHIPPING_DAYS });
    order.deadline = new Date(longer).toISOString();
    // The flag turns false along with the new date, so a second request is refused.
    order.fulfillment_info = {
      expired_order_in_process_date: order.deadline,
      is_extend_expired_order_in_process: false,
    };
    return ok(c);
  });

  api.put(`${list}/:invoice/change-awb`, async (c) => {
    const { shipping_awb } = await input(c, { shipping_awb: 'text' });
    askedOrder(c).shipment.shipping_awb = shipping_awb;
    return ok(c);
  });

  ownDelivery(api, market);

  api.patch('/seller/transaction/service-orders/:invoice/order-finish', async (c) => {
    const { catatan, files } = await input(c, { catatan: 'text?', files: 'files?' });
    const order = orderIn(c, [5], 'Pesanan belum diproses');
    // The uploads run side by side, and Promise.all keeps their order. The status moves after the
    // last one is kept, so a failing upload leaves the order in 5 without new paths. Without files
    // the list becomes empty.
    const kept = (files ?? []).map(async (file) => ({ path: await keepFile(market, file) }));
    order.document_processing_service = await Promise.all(kept);
    moveTo(market, order, 43, { notes: catatan });
    return ok(c);
  });
}

/** With a courier of the seller's own, who proves each step. */
function ownDelivery(api: Api, market: Marketplace) {
  const person = { name: 'text', phone: 'text', date: 'text', time: 'text' } as const;

  api.put(`${list}/:invoice/delivery-sent`, async (c) => {
    const sent = await input(c, person);
    const order = orderIn(c, [37], 'Status belum Siap Dikirim.');
    order.self_shipment_info = { sent };
    moveTo(market, order, 38);
    return ok(c);
  });

  api.put(`${list}/:invoice/delivery-received`, async (c) => {
    const { file } = await input(c, { ...person, file: 'file' });
    const order = orderIn(c, [38], 'Pesanan belum dikirim');
    // The order stays in 38, so the receipt can be sent again, and the new file then takes the
    // place of the earlier one.
    order.files.delivery_received = await keepFile(market, file);
    return ok(c);
  });

  api.patch(`${list}/:invoice/delivery-document`, async (c) => {
    const { file } = await input(c, { file: 'file' });
    // files is the order's own object, so writing to it changes the order.
    const { files } = askedOrder(c);
    files.delivery_document = await keepFile(market, file);
    return ok(c);
  });
}
