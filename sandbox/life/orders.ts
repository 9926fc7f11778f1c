/*
 * Tells from an order's status who has to act next, other than the seller, and pairs the order
 * with that call. The status is part of the text, so each move begins a new wait.
 */
import { isCarried, isSubscribed } from '../seed/couriers.ts';
import type { Order } from '../seed/order.types.ts';
import type { Habit } from './live.ts';

export const orders: Habit = (market, account) =>
  account.orders.flatMap((order) => {
    const step = nextStep(order);
    const what = `${order.invoice_number} in ${order.status_id}`;
    return step ? [{ what, answer: () => void market.act[step](order) }] : [];
  });

/** None while the order waits for the seller. */
function nextStep({ status_id, shipment, files, booking }: Order) {
  // Only a shipment that is carried or subscribed has a courier to wait for. Without one, 37 stays
  // with the seller, and 38 needs his proof of delivery before the buyer confirms.
  const isTaken = isCarried(shipment) || isSubscribed(shipment);
  switch (status_id) {
    case 5:
      return booking?.payment ? 'bankHasShippingPayment' : undefined;
    case 18:
      return 'buyerAcceptsBill';
    case 23:
    case 24:
      return 'buyerPays';
    case 36:
    case 43:
      return 'buyerReceives';
    case 37:
      return isTaken ? 'courierPicksUp' : undefined;
    case 6:
      return 'courierDelivers';
    case 38:
      if (isTaken) return 'courierDelivers';
      // A seller who delivers the goods proves first that they have arrived.
      return files.delivery_received ? 'buyerReceives' : undefined;
    default:
      return undefined;
  }
}
