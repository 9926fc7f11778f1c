/*
 * Works out a parcel's tracking from its order: the log gives the dates, the booking the places
 * between. Nothing is stored, so a later call shows whatever the order says by then.
 */
import { Refusal } from './reply.ts';
import type { Order } from './seed/order.types.ts';
import type { ShipmentTracking } from './seed/types.ts';

/** Where the courier has the parcel. It knows nothing of one that it hasn't fetched. */
export function trackingOf(order: Order, trackingId?: string): ShipmentTracking {
  const { shipment, shipping_address: to = {}, seller = {}, booking } = order;
  // Compared as text, since the id may be a number in the order. Without an id the order's own
  // shipment is meant.
  if (trackingId && trackingId !== String(shipment.tracking_id)) {
    throw new Refusal('Nomor pelacakan tidak ditemukan');
  }
  // Finds the first log entry with status 6 or 38 for the pick-up, and with 7 for the arrival. The
  // default 0 keeps entries without a status out of both.
  const [left, came] = [[6, 38], [7]].map((statuses) =>
    order.logs.find(({ status_id = 0 }) => statuses.includes(status_id)),
  );
  // The arrival comes first and the pick-up last. A step that hasn't happened is undefined here
  // and is filtered out below, so an order without either entry or a booking gets an empty
  // history.
  const history = [
    came && { note: `Paket diterima ${to.recipient}`, updated_at: came.createdAt },
    ...(booking?.places ?? []),
    left && { note: 'Paket dijemput kurir', updated_at: left.createdAt },
  ];
  return {
    courier_name: shipment.shipping_agency_name_seller ?? shipment.shipping_agency_name,
    courier_method: shipment.shipping_method_name_seller ?? shipment.shipping_method_name,
    awb: shipment.shipping_awb,
    send_date: left?.createdAt,
    delivered_date: came?.createdAt,
    origin: {
      contact_name: seller.name,
      address: [seller.district, seller.city, seller.province].map((area) => area?.name).join(', '),
    },
    destination: {
      contact_name: to.recipient,
      address: [to.address, to.district, to.city, to.province].join(', '),
    },
    history: history.filter((step) => step !== undefined),
  };
}
