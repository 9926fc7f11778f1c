import type { Order } from './order.types.ts';
import type { OrderChangeRequest, TransactionOrder } from './types.ts';

/** A buyer's wish to be billed without VAT. */
export function untaxed(order: TransactionOrder): OrderChangeRequest {
  const { price_subtotal, price_subtotal_seller = 0, pph = 0, products = [] } = order;
  const { price_total_buyer = 0, price_grandtotal, ppn = 0, ppn_by_buyer } = order;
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
      ppn: 0,
      ppn_buyer: 0,
      price_grandtotal: price_subtotal_seller - pph,
      price_total_buyer: price_total_buyer - ppn,
      products: products.map(({ pph_label }) => ({ ppn: false, pph_label })),
    },
  };
}

/** The buyer's figures become the order's; the former ones stay readable. */
export function takeOver(order: Order) {
  const { products, ppn_buyer, ...wanted } = order.changes?.requested_data ?? {};
  Object.assign(order, wanted, { ppn_by_buyer: ppn_buyer });
  order.products.forEach((line, index) => {
    line.ppn_status = products?.[index]?.ppn ?? line.ppn_status;
  });
}
