import { book } from '../booking.ts';
import { nowText } from '../clock.ts';
import type { Marketplace, OrderKey } from '../marketplace.ts';

/** The seller's money for a courier has come: the courier is booked. */
export function bankHasShippingPayment(market: Marketplace, key: OrderKey) {
  const order = market.order(key);
  const { payment } = order.booking ?? {};
  if (!payment) throw new Error(`Nothing is to be paid for ${order.invoice_number}`);
  return book(market, order, payment.booked);
}

/** One more entry in the parcel's tracking. */
export function courierMovesParcel(
  market: Marketplace,
  key: OrderKey,
  note = 'Paket tiba di pusat sortir',
) {
  const order = market.order(key);
  if (![6, 38].includes(order.status_id)) {
    throw new Error(`No courier has the parcel of ${order.invoice_number}`);
  }
  const places = [{ note, updated_at: nowText() }, ...(order.booking?.places ?? [])];
  order.booking = { ...order.booking, places };
}

/**
 * Others have used up the promotion's vouchers. Who chose a reduced courier before is refused once,
 * and then sees the usual prices.
 */
export function voucherIsUsedUp(market: Marketplace, seller?: string) {
  market.account(seller).shipping.hasVouchers = false;
}
