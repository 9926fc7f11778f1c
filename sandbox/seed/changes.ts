import type { Order } from './order.types.ts';
import type { OrderChangeRequest, TransactionOrder } from './types.ts';

/** A buyer's wish to be billed without VAT. */
export function untaxed(order: TransactionOrder): OrderChangeRequest {
  const { price_subtotal, price_subtotal_seller, pph, products = [] } = order;
  const { price_total_buyer = 0, price_grandtotal = 0, ppn = 0, ppn_by_buyer = 0 } = order;
  const same = { price_subtotal, price_subtotal_seller, pph };
  return {
    old_data: {
      ...same,
      ppn,
      ppn_buyer: ppn_by_buyer,
      price_grandtotal,
      price_total_buyer,
      products: products.map(({ pph_label, ppn_status }) => ({ ppn: ppn_status, pph_label })),
    },
    requested_data: {
      ...same,
      dpp_131: 0,
      ppn: 0,
      ppn_buyer: 0,
      // The seller never had the part that the buyer pays to the state.
      price_grandtotal: price_grandtotal - (ppn - ppn_by_buyer),
      price_total_buyer: price_total_buyer - ppn,
      products: products.map(({ pph_label }) => ({ ppn: false, pph_label })),
    },
  };
}

/** The buyer's figures become the order's; the former ones stay readable. */
export function takeOver(order: Order) {
  const { products, ppn_buyer, ...wanted } = order.changes?.requested_data ?? {};
  const before = order.price_grandtotal;
  Object.assign(order, wanted, { ppn_by_buyer: ppn_buyer });
  order.seller_trx_fee.seller_gain += order.price_grandtotal - before;
  order.products.forEach((line, index) => {
    line.ppn_status = products?.[index]?.ppn ?? line.ppn_status;
  });
}
