import type { Paginator } from '../http/reply';
import type { PayoutOutcome, SellerTrxFeeOfOrder, Shipment } from './orderParts';
import type { CourierPerson } from './shipment';

export type OrderStatus = { id?: number; name?: string; slug?: string };

/**
 * One order, as the list and the detail send it. The list has `product_detail` and `status_id`,
 * the detail `products` and the breakdown. Amounts are whole rupiah.
 */
export type TransactionOrder = OrderMoney & {
  /** The number by which every request names the order. */
  invoice_number?: string;
  transaction_id?: number | string;
  sales_order_number?: string;
  purchase_order_number?: string;
  purchase_order_date?: string;
  bast_number?: string;
  createdAt?: string;
  receivedAt?: string;
  due_at?: string;
  status?: OrderStatus;
  status_id?: number;
  product_type?: 'Barang' | 'Jasa';
  cancel_by_system?: {
    deadline_day?: number;
    deadline_hours?: number;
    deadline_minutes?: number;
  };
  /** Days; 0 for none. */
  pre_order_duration?: number;
  fulfillment_info?: {
    expired_order_in_process_date?: string;
    is_extend_expired_order_in_process?: boolean;
  };
  document_processing_service?: { path?: string }[];
  changes?: OrderChangeRequest | null;
  meta?: { efaktur?: EfakturOutcome };
  disbursement_status?: PayoutOutcome | null;
  is_tax_invoice_exists?: boolean;

  users?: OrderBuyer;
  buyer_name?: string;
  seller?: {
    _id?: string;
    pkp_status?: boolean;
    name?: string;
    phone_number?: string;
    zipcode?: string;
    province?: { name?: string };
    city?: { name?: string };
    district?: { name?: string };
    user?: { profile?: { name?: string } };
  };

  payment_type?: 'prepaid' | 'postpaid';
  /** Days of credit; empty for direct payment. */
  payment_term?: number | string | null;
  payment_method?: string;
  payment_info?: {
    payment_method?: string;
    bank_name?: string;
    seller_payment_fee_percentage?: number;
    seller_payment_fee_fixed?: number;
  };
  seller_trx_fee?: SellerTrxFeeOfOrder;

  shipment?: Shipment;
  self_shipment_info?: { sent?: Partial<CourierPerson> };
  shipping_address?: ShippingAddress;

  /** Addresses without a scheme; '' or absent means no file. */
  files?: OrderFiles;
  products?: OrderProduct[];
  product_detail?: ProductInShort & {
    /** The product's own, by which a chat about the order names it. */
    id?: string;
    more_product?: number;
  };
};

type OrderMoney = {
  price_subtotal?: number;
  price_subtotal_seller?: number;
  dpp_131?: number;
  ppn?: number;
  ppn_by_buyer?: number;
  ppn_by_vorna?: number;
  pph?: number;
  pph_klpd?: number;
  shipping_cost?: number;
  shipping_cost_by_vorna?: number;
  shipping_discount_by_seller?: number;
  shipping_ppn?: number;
  shipping_ppn_by_vorna?: number;
  shipping_ppn_by_buyer?: number;
  shipping_pph?: number;
  shipping_pph_by_vorna?: number;
  shipping_insurance?: number | null;
  shipping_insurance_by_vorna?: number | null;
  price_grandtotal?: number;
  price_total_buyer?: number;
};

export type OrderBuyer = {
  _id?: string;
  email?: string;
  /** `type`: "retail", "klpd" (government procurement), "group" (company) or another kind. */
  buyer?: Address & {
    type?: string;
    name?: string;
    /** The state-owned group that the company belongs to. */
    bumn?: string;
    npwp?: string;
  };
  profile?: { name?: string; phone_number?: string };
};

type Address = {
  address?: string;
  district?: string;
  city?: string;
  province?: string;
  zipcode?: string;
};

export type ShippingAddress = Address & {
  recipient?: string;
  recipient_phone?: string;
  address_name?: string;
};

export type TaxDocumentKind = 'ppn' | 'spt_ppn' | 'pph15' | 'pph21' | 'pph22' | 'pph23' | 'pph4_2';
export type OrderFiles = Partial<
  Record<TaxDocumentKind | 'delivery_document' | 'delivery_received', string>
>;

export type OrderProduct = {
  /** Host and path, without a scheme. */
  image?: string;
  /** 1 goods, else service. */
  type?: number;
  name?: string;
  quantity?: number;
  unit?: string;
  weight?: number;
  weight_unit?: string;
  price_per_item?: number;
  price_total?: number;
  notes?: string;
  use_tempo_price?: boolean;
  pre_order_duration?: number;
  ppn_status?: boolean;
  pph_label?: string;
};

export type ProductInShort = Pick<
  OrderProduct,
  'image' | 'name' | 'quantity' | 'unit' | 'price_per_item'
>;

/** A buyer's wish to change the order's taxes. Entry i of `products` is the order's product i. */
export type OrderChangeRequest = {
  old_data?: OrderChangeData;
  requested_data?: OrderChangeData;
  reject_reason?: string;
};

export type OrderChangeData = OrderMoney & {
  /** In the order itself it is `ppn_by_buyer`. */
  ppn_buyer?: number;
  products?: { ppn?: boolean; pph_label?: string }[];
};

/** How the automatic tax invoice went; an empty `log` is a success. */
type EfakturOutcome = { status?: string; log?: unknown };

/** The tabs of the order list with their counts. */
export type TransactionSummary = TransactionSummaryTab[];

export type TransactionSummaryTab = {
  /** '' is the tab of all orders. */
  type_id?: number | '';
  name?: string;
  count?: number;
  children?: TransactionSummaryStatus[];
};

export type TransactionSummaryStatus = { status_id?: number; name?: string; count?: number };

export type TransactionList = {
  orders?: TransactionOrder[];
  paginator?: Paginator;
  /** The seller delivers with its own courier. */
  isSelfShipment?: boolean;
};

/** One step of an order's history. */
export type TransactionLog = {
  id?: string | number;
  status_id?: number;
  status?: OrderStatus;
  notes?: string;
  createdAt?: string;
  /** A record or its JSON text. */
  meta?: string | { message?: string; status_efaktur?: string } | null;
  user?: string;
  disbursement_status?: PayoutOutcome | null;
};
