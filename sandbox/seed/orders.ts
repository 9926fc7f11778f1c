import { drawn } from '../files.ts';
import { addressOf, BUYERS } from './buyers.ts';
import { daysAgo, daysAhead } from './days.ts';
import { moneyOf } from './money.ts';
import type { Order } from './order.types.ts';
import { PLANS, type Plan } from './orderPlans.ts';
import { type Product, productId } from './products.ts';
import { statusOf } from './statuses.ts';
import type { OrderProduct, Seller, TransactionLog } from './types.ts';

const COURIERS = {
  kilat: {
    shipping_agency: 'kilat',
    shipping_agency_name: 'Kilat Ekspres',
    shipping_method_name: 'Reguler',
    shipping_type: 'pickup',
  },
  own: {
    shipping_agency: 'Kurir Pribadi',
    shipping_agency_name: 'Kurir Pribadi',
    shipping_method_name: '',
  },
  store: {
    shipping_agency: 'pickup',
    shipping_agency_name: 'Ambil Ditempat',
    shipping_method_name: '',
  },
};

export function sellerOrders(products: Product[], seller: Seller): Order[] {
  return PLANS.map((plan, index) => build(plan, index + 1, products, seller));
}

function build(plan: Plan, count: number, products: Product[], seller: Seller): Order {
  const number = String(count).padStart(4, '0');
  const buyer = BUYERS[plan.buyer];
  const lines = plan.items.map(([key, quantity]) => line(key, quantity, plan, products));
  const service = lines.every(({ type }) => type === 2);
  const createdAt = daysAgo(plan.days);
  const status = statusOf(plan.status);
  const courier = plan.courier ?? (service ? 'store' : 'kilat');
  return {
    invoice_number: `INV-${number}`,
    transaction_id: `transaction-${number}`,
    sales_order_number: `VSO-${number}`,
    purchase_order_number: `PO-${createdAt.slice(0, 10)}-${number}`,
    purchase_order_date: createdAt,
    bast_number: `BAST-${number}`,
    createdAt,
    updatedAt: daysAgo(plan.days / 4),
    due_at: plan.term ? daysAhead(plan.term - plan.days) : undefined,
    status,
    status_id: status.id,
    product_type: service ? 'Jasa' : 'Barang',
    pre_order_duration: 0,
    fulfillment_info: {
      expired_order_in_process_date: daysAhead(plan.deadline ?? 3),
      is_extend_expired_order_in_process: plan.deadline !== undefined,
    },
    users: buyer,
    buyer_name: buyer.buyer.name,
    seller,
    payment_type: plan.term ? 'postpaid' : 'prepaid',
    payment_term: plan.term ?? '',
    payment_method: plan.method ?? 'BANK_TRANSFER',
    payment_info: {
      payment_method: plan.method ?? 'BANK_TRANSFER',
      bank_name: plan.method ?? 'Transfer Bank',
      seller_payment_fee_percentage: plan.method === 'CARD' ? 2 : 0,
      seller_payment_fee_fixed: 0,
    },
    ...moneyOf(lines, {
      buyer: buyer.buyer.type,
      method: plan.method,
      shipped: courier === 'kilat',
    }),
    shipment: {
      ...COURIERS[courier],
      shipping_awb: [6, 38, 7, 18, 21, 11].includes(plan.status) ? `KLT00${number}7788` : '',
    },
    shipping_address: addressOf(buyer),
    files: {
      ppn: plan.taxed ? drawn(`faktur-pajak-${number}.pdf`) : '',
      delivery_document: '',
      delivery_received: '',
    },
    is_tax_invoice_exists: plan.taxed ?? false,
    disbursement_status: plan.payout ? { code: plan.payout } : undefined,
    products: lines,
    logs: history(plan, createdAt),
    fund: plan.fund,
    changes: plan.changes,
  };
}

function line(key: string, quantity: number, plan: Plan, products: Product[]): OrderProduct {
  const product = products.find(({ _id }) => _id === productId(key));
  if (!product) throw new Error(`The seed has no product ${key}`);
  return {
    image: product.assets?.[0]?.asset_ref,
    type: product.product_type,
    name: product.name,
    quantity,
    unit: product.unit,
    weight: product.weight,
    weight_unit: product.weight_unit,
    price_per_item: product.price_before_ppn,
    price_total: product.price_before_ppn * quantity,
    notes: '',
    use_tempo_price: plan.term !== undefined,
    pre_order_duration: 0,
    ppn_status: true,
    pph_label: product.pph,
  };
}

/** The way of an order that meets no trouble; the others leave it after some step. */
const DIRECT = [1, 8, 5, 37, 38, 7, 21, 11];
const CREDIT = [1, 3, 5, 37, 38, 7, 18, 24, 21, 11];
const LEAVES_AFTER: Record<number, number> = {
  6: 37,
  9: 8,
  10: 8,
  29: 18,
  30: 7,
  34: 8,
  35: 21,
  36: 5,
  43: 5,
};

function history(plan: Plan, createdAt: string): TransactionLog[] {
  const way = plan.term ? CREDIT : DIRECT;
  const last = LEAVES_AFTER[plan.status];
  const steps = way.slice(0, way.indexOf(last ?? plan.status) + 1 || 2);
  if (last !== undefined) steps.push(plan.status);
  const start = Date.parse(createdAt);
  const stride = (Date.now() - start) / (steps.length + 1);
  return steps
    .map((id, index) => ({
      id: `log-${index + 1}`,
      status_id: id,
      status: statusOf(id),
      notes: id === plan.status ? (plan.note ?? '') : '',
      createdAt: new Date(start + stride * index).toISOString(),
      user: [5, 10, 18, 37].includes(id) ? 'Penjual' : BUYERS[plan.buyer].profile.name,
    }))
    .toReversed();
}
