/*
 * Checks that the price lines shown for an order add up to the income stated beside them, both in
 * the order's own detail and on each side of a change request. It runs over the sandbox's orders,
 * one booked with a courier, and a hand-made one that fills many price fields at once.
 */
import type { PriceLine } from '../../components/orders/DropdownDetail';
import { rupiah } from '../../foundation/money';
import { book, quote } from '../../sandbox/booking';
import { createMarketplace } from '../../sandbox/marketplace';
import type { TransactionOrder } from '../../services/types/order';
import { incomeOf, priceGroups } from './detail/sections/priceGroups';
import { incomeOf as changedIncome, pricesOf, sidesOf } from './documents/change/sides';
import { factsOf } from './facts';

const market = createMarketplace();

/** Its courier comes by the seller's subscription, at a price that a voucher has lowered. */
function withCourier() {
  const order = market.order('acceptedOwnCourier');
  const sent = {
    courier_code: 'kilat',
    courier_service_code: 'reg',
    courier_service_name: 'Reguler',
    seller_delivery_type: 'pickup',
  } as const;
  // The order is quoted for this courier before it is booked, because `book` takes the quote.
  return book(market, order, quote(order, market.account(), sent));
}

/**
 * The figures must agree with each other: `seller_gain` is the grand total less both fees,
 * 1_027_400 - 7500 - 20_000 = 999_900.
 */
const WITH_EVERYTHING: TransactionOrder = {
  payment_type: 'prepaid',
  payment_method: 'CARD',
  price_subtotal: 1_000_000,
  price_subtotal_seller: 1_000_000,
  dpp_131: 916_667,
  ppn: 110_000,
  ppn_by_buyer: 60_000,
  ppn_by_vorna: 20_000,
  pph: 15_000,
  pph_klpd: 5000,
  shipping_cost: 40_000,
  shipping_discount_by_seller: 3000,
  shipping_cost_by_vorna: 30_000,
  shipping_ppn: 4400,
  shipping_ppn_by_vorna: 1000,
  shipping_ppn_by_buyer: 2000,
  shipping_pph: 800,
  shipping_pph_by_vorna: 300,
  shipping_insurance: 7000,
  shipping_insurance_by_vorna: 6500,
  shipment: { refund_shipping_cost_seller: 9000 },
  price_grandtotal: 1_027_400,
  seller_trx_fee: { seller_trx_fee: 7500, seller_payment_fee: 20_000, seller_gain: 999_900 },
};

/**
 * Hidden lines don't count, a missing value counts as 0, and a line with a symbol is subtracted:
 * 100 and a marked 30 give 70.
 */
const sum = (lines: readonly PriceLine[]) =>
  lines
    .filter(({ isHide }) => !isHide)
    .reduce((total, { value, symbol }) => total + (value ?? 0) * (symbol ? -1 : 1), 0);

test('the lines of every order add up to what the seller gets', () => {
  const orders = [withCourier(), ...market.account().orders, WITH_EVERYTHING];
  for (const order of orders) {
    const name = order.invoice_number;
    const groups = priceGroups(order, factsOf(order));
    const titles = groups.flatMap(({ title }) => title ?? []);
    // No title may appear twice in an order. The name stands on both sides so that a failure tells
    // which order it was.
    expect([name, titles]).toEqual([name, [...new Set(titles)]]);
    expect([name, rupiah(sum(groups.flatMap(({ data }) => data)))]).toEqual([
      name,
      incomeOf(order),
    ]);

    const { before, after } = sidesOf(order);
    // Without requested changes there are no two sides to compare, so a single empty side stands
    // for the order as it is.
    for (const side of order.changes?.requested_data ? [before, after] : [{}]) {
      expect([name, sum(pricesOf(order, side))]).toEqual([name, changedIncome(order, side)]);
    }
  }
});
