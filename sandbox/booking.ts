/*
 * Prices couriers for an order, checks the seller's choice, and books or cancels it. offersFor
 * shows prices, quote turns a choice into a Booked, and book or askForPayment takes that result
 * without checking it again. Between these calls the order carries the state: order.booking
 * remembers a shown discount, an open payment and an earlier cancellation, while order.shipment
 * holds the courier. book moves the order to status 37; unbook moves it back to 5 and returns the
 * courier's price to the totals.
 */
import { daysAhead, now } from './clock.ts';
import type { Marketplace } from './marketplace.ts';
import { moveTo } from './orderFlow.ts';
import { Refusal } from './reply.ts';
import type { Account } from './seed/account.types.ts';
import { isOwn } from './seed/couriers.ts';
import type { Order } from './seed/order.types.ts';
import { COMPANIES, SERVICE_TYPES } from './seed/subscription.ts';
import type { ShipsubsCourier, SubscriptionSending } from './seed/types.ts';

/** What the buyer paid for it. */
export const paidShippingOf = ({ shipping_cost, shipping_discount_by_seller = 0 }: Order) =>
  shipping_cost - shipping_discount_by_seller;

/** The couriers for one order, at the prices that hold now; the order remembers a discount. */
export function offersFor(order: Order, account: Account): ShipsubsCourier[] {
  const { hasVouchers } = account.shipping;
  // The spread keeps an open payment and an earlier cancellation. sawDiscount is set anew at each
  // look, so it tells what the seller saw last.
  order.booking = { ...order.booking, sawDiscount: hasVouchers };
  return COMPANIES.map(({ prices, ...company }) => {
    const services = Object.entries(prices).map(([type, [reduced, usual]]) => {
      const price = hasVouchers ? reduced : usual;
      const kind = SERVICE_TYPES.find(({ service_type_code }) => service_type_code === type);
      // price_gap is what is left of the buyer's shipping money. If the buyer paid 18_000 and the
      // prices are 15_000 and 20_000, it is 3_000 with vouchers and -2_000 without, which means
      // the seller adds to it.
      return {
        courier_service_code: type,
        courier_service_name: kind?.service_type_name,
        ...kind,
        price,
        price_before_discount: usual,
        price_gap: paidShippingOf(order) - price,
      };
    });
    // The two minima are taken separately and may belong to different services. Each company needs
    // at least one price, as Math.min of nothing is Infinity.
    return {
      ...company,
      lowest_price: Math.min(...services.map(({ price }) => price)),
      lowest_price_before_discount: Math.min(
        ...services.map(({ price_before_discount }) => price_before_discount),
      ),
      services,
    };
  });
}

/**
 * A checked choice with its price settled. price is what is charged and usual the price without a
 * discount; an open payment keeps the whole, so the price holds until it is paid or expires.
 */
export type Booked = { sent: SubscriptionSending; price: number; usual: number; company: string };

/** Whether this courier can take the order, and what it costs. */
export function quote(order: Order, account: Account, sent: SubscriptionSending): Booked {
  if (!isOwn(order.shipment)) throw new Refusal('Kurir pesanan ini sudah dipilih pembeli');
  // One payment at a time: another choice has to wait until book or endLatePayments clears this
  // mark.
  if (order.shipment.is_inprogress_payment_shipping_seller) {
    throw new Refusal('Pembayaran pengiriman sedang berlangsung');
  }
  const company = COMPANIES.find(({ courier_code }) => courier_code === sent.courier_code);
  const type = sent.courier_service_code ?? '';
  const prices = company?.prices[type];
  // 'self' is refused even where a company lists a price for it, though offersFor may show it.
  if (!company || !prices || type === 'self') throw new Refusal('courier does not exist');
  // Only pos accepts parcels that the seller brings; the others have to collect them.
  const ways = company.courier_code === 'pos' ? ['pickup', 'dropoff'] : ['pickup'];
  if (!ways.includes(sent.seller_delivery_type)) {
    throw new Refusal('seller_delivery_type tidak sesuai');
  }
  const [reduced, usual] = prices;
  const { hasVouchers } = account.shipping;
  // Refuses just when the seller last saw discounted prices, the vouchers are gone since, and this
  // service really costs more now. 15_000 against 20_000 is refused, while equal prices pass.
  // After another look at the offers, sawDiscount is false and the same choice passes at the usual
  // price.
  if (!hasVouchers && order.booking?.sawDiscount && reduced < usual) {
    throw new Refusal('Voucher promo sudah habis', 900, { status: 400, meta: { status: 900 } });
  }
  return { sent, price: hasVouchers ? reduced : usual, usual, company: company.courier_name };
}

/** The courier is on its way to the seller. */
export function book(market: Marketplace, order: Order, { sent, price, usual, company }: Booked) {
  const isPaidBySeller = order.payment_type === 'postpaid';
  // The invoice number without its prefix, followed by the clock's last four digits without
  // leading zeros: INV-77 at a time ending in 0042 gives 7742, so the airway bill is VRN7742.
  const number = `${order.invoice_number.replace('INV-', '')}${now() % 10_000}`;
  // A booking can be canceled once. After unbook, wasCanceled is set, so the next booking gets
  // is_cancel_shipping_cost_seller as false and unbook refuses it.
  Object.assign(order.shipment, {
    shipping_agency_name_seller: company,
    shipping_method_name_seller: sent.courier_service_name,
    shipping_method_seller: sent.courier_service_code,
    shipping_type: sent.seller_delivery_type,
    shipping_awb: `VRN${number}`,
    tracking_id: `track-${number}`,
    is_inprogress_payment_shipping_seller: false,
    expired_at_payment_shipping_seller: undefined,
    is_cancel_shipping_cost_seller: !order.booking?.wasCanceled,
    shipping_cost_before_discount_seller: usual,
    shipping_discount_seller: usual - price,
    shipping_cost_by_seller: price,
  } satisfies Order['shipment']);
  // Only the payment is dropped; wasCanceled has to outlast the booking.
  order.booking = { ...order.booking, payment: undefined };
  // For a prepaid order the courier's price comes off the order's totals: at 15_000 both fall by
  // 15_000. For a postpaid one the seller pays it separately, so the totals stay.
  if (!isPaidBySeller) {
    order.shipping_cost_by_vorna = usual;
    earnMore(order, -price);
  }
  return moveTo(market, order, 37);
}

/** The seller will choose another courier; what was paid comes with the order's income. */
export function unbook(market: Marketplace, order: Order) {
  // The price is read before the shipment is cleared below, because earnMore still needs it at the
  // end.
  const { is_cancel_shipping_cost_seller, shipping_cost_by_seller = 0 } = order.shipment;
  if (order.status_id !== 37 || !is_cancel_shipping_cost_seller) {
    throw new Refusal('Pengiriman tidak dapat dibatalkan');
  }
  const isPaidBySeller = order.payment_type === 'postpaid';
  // The fields are set to undefined one by one, since the spread would otherwise carry the old
  // courier along. The refund is noted only where the seller had paid separately.
  order.shipment = {
    ...order.shipment,
    shipping_agency_name_seller: undefined,
    shipping_method_name_seller: undefined,
    shipping_method_seller: undefined,
    shipping_type: undefined,
    shipping_awb: '',
    tracking_id: undefined,
    is_cancel_shipping_cost_seller: false,
    shipping_cost_before_discount_seller: undefined,
    shipping_discount_seller: undefined,
    shipping_cost_by_seller: undefined,
    refund_shipping_cost_seller: isPaidBySeller ? shipping_cost_by_seller : undefined,
  };
  // Replaces the whole booking, so a shown discount is forgotten and just the fact of the
  // cancellation stays for the next book.
  order.booking = { wasCanceled: true };
  order.shipping_cost_by_vorna = 0;
  // For a prepaid order this gives back what book took off; for a postpaid one it adds what the
  // seller paid.
  earnMore(order, shipping_cost_by_seller);
  return moveTo(market, order, 5);
}

/**
 * Both totals move by the same amount, so the difference between them stays. A negative amount
 * lowers them.
 */
function earnMore(order: Order, amount: number) {
  order.price_grandtotal += amount;
  order.seller_trx_fee.seller_gain += amount;
}

/** The seller has a day to pay for the courier; until then the order stays where it is. */
export function askForPayment(order: Order, booked: Booked, method: string) {
  // The same moment goes into the payment, where endLatePayments tests it, and into the shipment;
  // the two must agree.
  const expires = daysAhead(1);
  order.booking = { ...order.booking, payment: { booked, method, expires } };
  order.shipment.is_inprogress_payment_shipping_seller = true;
  order.shipment.expired_at_payment_shipping_seller = expires;
}

/** A payment that is late finds nothing to pay for any more. */
export function endLatePayments(orders: Order[]) {
  for (const order of orders) {
    const { payment } = order.booking ?? {};
    // A payment that expires exactly now is already late.
    if (!payment || Date.parse(payment.expires) > now()) continue;
    // The rest of the booking stays. Clearing the payment together with the shipment's mark lets
    // quote accept a new choice.
    order.booking = { ...order.booking, payment: undefined };
    order.shipment.is_inprogress_payment_shipping_seller = false;
    order.shipment.expired_at_payment_shipping_seller = undefined;
  }
}
