/*
 * Turns plans into full orders. A maker is set up once with the products and the seller, then
 * called with a plan and a running number. For each order it builds the lines first, derives from
 * them whether it is a service, then has the history made, and reads dates, acceptance and the
 * waybill from that. Amounts come from the lines, and requested changes are put on last, when the
 * order is complete.
 */
import { dayOf, daysAgo, daysAhead } from '../clock.ts';
import { drawn } from '../files.ts';
import { addressOf, BUYERS } from './buyers.ts';
import { takeOver, untaxed } from './changes.ts';
import { COURIERS, isCarried, shippingCostOf } from './couriers.ts';
import { historyOf } from './history.ts';
import { feeOf, moneyOf } from './money.ts';
import type { Order } from './order.types.ts';
import { type PaymentMethod, type Plan, type PlanName, PLANS } from './plans.ts';
import { type Product, productId } from './products.ts';
import { ANSWER_DAYS, statusOf } from './statuses.ts';
import type { Seller } from './types.ts';
import { payoutOf } from './withdrawals.ts';

/**
 * Typed over all payment methods, so a new one without a label here fails to compile.
 */
const METHODS: Record<PaymentMethod, string> = {
  BANK_TRANSFER: 'Transfer Bank',
  QRIS: 'QRIS',
  CARD: 'Kartu Kredit',
  GPN: 'Kartu Debit GPN',
  DANA: 'Dompet Digital',
};

/** Numbered in the order of the plans. */
export function sellerOrders(products: Product[], seller: Seller): Order[] {
  // One maker serves all plans. Numbers start at 1, and whoever makes further orders has to count
  // on from the last one, or invoice numbers repeat.
  const make = orderMaker(products, seller);
  return Object.entries(PLANS).map(([name, plan], index) => ({
    ...make(plan, index + 1),
    plan: name as PlanName,
  }));
}

export function orderMaker(products: Product[], seller: Seller) {
  // Built once per maker, so that making thousands of orders doesn't search the product list for
  // each line.
  const goods = new Map(products.map((product) => [product._id, product]));

  return (plan: Plan, count: number): Order => {
    // 12 becomes '0012'. Numbers above 9999 just get longer; nothing is cut off.
    const number = String(count).padStart(4, '0');
    // A copy of its own for each order, so a change to one order's buyer reaches neither BUYERS
    // nor other orders.
    const buyer = structuredClone(BUYERS[plan.buyer]);
    const lines = linesOf(plan, goods);
    // One line of goods makes the whole order goods. A plan needs at least one item: an empty list
    // would pass as a service, and the longest pre-order time below would be -Infinity.
    const isService = lines.every(({ type }) => type === 2);
    const createdAt = daysAgo(plan.days);
    // A quarter of the order's age: one made 8 days ago was updated 2 days ago. It also serves as
    // the time of the income, if the plan has a fund.
    const updatedAt = daysAgo(plan.days / 4);
    const shipment = COURIERS[plan.courier ?? (isService ? 'store' : 'kilat')];
    // Has to come before the order is put together, since receivedAt, acceptance and the waybill
    // number are read from it.
    const logs = historyOf(plan, { createdAt, isService, shipment });
    // Asks the log and not the status, so later statuses count as accepted too, while an order
    // refused at 8 doesn't.
    const isAccepted = logs.some(({ status_id }) => status_id === 5);
    // The time to answer shrinks with the order's age, whereas the time to send is counted from
    // now. Services have no limit for sending, and statuses not named here get no deadline.
    const waits = {
      3: daysAhead(ANSWER_DAYS - plan.days),
      8: daysAhead(ANSWER_DAYS - plan.days),
      5: isService ? undefined : daysAhead(plan.deadline ?? 3),
    };
    // Shipping is free only if each line of goods has a product with free shipping; service lines
    // don't stand in the way. The shipment is copied to take its own waybill number, which is
    // there once a carried parcel has reached 37.
    const order: Order = {
      invoice_number: `INV-${number}`,
      transaction_id: 500_000 + count,
      sales_order_number: `VSO-${number}`,
      purchase_order_number: `PO-${dayOf(createdAt)}-${number}`,
      purchase_order_date: createdAt,
      bast_number: `BAST-${number}`,
      createdAt,
      updatedAt,
      receivedAt: logs.find(({ status_id }) => status_id === 7)?.createdAt,
      due_at: plan.term ? daysAhead(plan.term - plan.days) : undefined,
      status: statusOf(plan.status),
      status_id: plan.status,
      deadline: waits[plan.status as keyof typeof waits],
      product_type: isService ? 'Jasa' : 'Barang',
      pre_order_duration: Math.max(...lines.map((line) => line.pre_order_duration ?? 0)),
      fulfillment_info: isAccepted && !isService ? processingOf(plan) : undefined,
      users: buyer,
      buyer_name: buyer.buyer.name,
      seller,
      ...paymentOf(plan),
      ...moneyOf(lines, {
        buyer: buyer.buyer.type,
        method: plan.method,
        shipping: shippingCostOf(shipment),
        isFree: lines.every(
          ({ type, product_id }) => type === 2 || goods.get(product_id)?.free_shipping_cost,
        ),
        isCarried: isCarried(shipment),
      }),
      shipment: {
        ...shipment,
        shipping_awb:
          isCarried(shipment) && logs.some(({ status_id }) => status_id === 37)
            ? `KLT00${number}7788`
            : '',
      },
      shipping_address: addressOf(buyer),
      files: {
        ppn: plan.taxed ? drawn(`faktur-pajak-${number}.pdf`) : '',
        delivery_document: '',
        delivery_received: '',
      },
      is_tax_invoice_exists: plan.taxed ?? false,
      disbursement_status:
        plan.payout && plan.payout !== 'PROCESSED' ? { code: plan.payout } : undefined,
      products: lines,
      logs,
      fund: plan.fund,
      earnedAt: plan.fund && updatedAt,
      payout_id: payoutOf(plan.fund),
    };
    // Changes the order in place, and works from the lines and amounts set above.
    addChanges(order, plan);
    return order;
  };
}

/** An accepted order of goods may get more time once. */
const processingOf = ({ deadline = 3 }: Plan) => ({
  expired_order_in_process_date: daysAhead(deadline),
  is_extend_expired_order_in_process: true,
});

function linesOf({ items, term }: Plan, goods: Map<string, Product>): Order['products'] {
  return Object.entries(items).map(([key, quantity]) => {
    // A plan may name a product by its short key or by its full _id; the short key is tried first.
    const product = goods.get(productId(key)) ?? goods.get(key);
    if (!product) throw new Error(`The seed has no product ${key}`);
    // Undefined means that no active price fits the term, and the direct price applies. Checking
    // for undefined, not for a falsy value, lets a price of 0 on terms stand.
    const onTerms = priceOnTerms(product, term);
    const price = onTerms ?? product.price_before_ppn;
    return {
      product_id: product._id,
      image: product.assets?.[0]?.asset_ref,
      type: product.product_type,
      name: product.name,
      quantity,
      unit: product.unit,
      weight: product.weight,
      weight_unit: product.weight_unit,
      price_per_item: price,
      price_total: price * quantity,
      notes: '',
      use_tempo_price: onTerms !== undefined,
      pre_order_duration: product.pre_order_duration ?? 0,
      ppn_status: product.product_with_ppn,
      pph_label: product.pph,
    };
  });
}

/** What a product costs who pays after so many days, where that isn't the direct price. */
const priceOnTerms = ({ use_tempo, variants }: Product, term?: number) =>
  (use_tempo ? variants?.[0]?.tempo_prices : undefined)?.find(
    ({ tier, is_active }) => is_active && tier === String(term),
  )?.price_before_ppn;

/**
 * An order on credit falls back to bank transfer as well. That fits the amounts, where moneyOf
 * gets the plan's bare method: a missing one and a bank transfer both cost the seller 0 percent.
 */
function paymentOf({ term, method = 'BANK_TRANSFER' }: Plan) {
  return {
    payment_type: term ? 'postpaid' : 'prepaid',
    payment_term: term ?? '',
    payment_method: method,
    payment_info: {
      payment_method: method,
      bank_name: METHODS[method],
      seller_payment_fee_percentage: feeOf(method),
      seller_payment_fee_fixed: 0,
    },
  } as const;
}

/** What the buyer wanted changed, and why a change or a bill was refused. */
function addChanges(order: Order, { status, note }: Plan) {
  // All three carry the request, but only 32 passes the plan's note on as the reason for refusal.
  if ([30, 31, 32].includes(status)) {
    order.changes = { ...untaxed(order), reject_reason: status === 32 ? note : undefined };
  }
  // Runs after the changes have been set, which status 31 always gets just above.
  if (status === 31) takeOver(order);
  if (status === 29) order.changes = { reject_reason: note };
}
