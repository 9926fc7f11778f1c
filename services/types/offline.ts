import type { Paginator } from '../http/reply';
import type { ProductListItem } from './product';

/** An order's status travels as its label; filters send the code. */
export type OfflineOrderStatus =
  | 'Selesai'
  | 'Menunggu Pembayaran'
  | 'Pembayaran Terverifikasi'
  | 'Expired';

/** Whatever isn't "CASH" is QRIS. */
export type OfflinePaymentMethod = 'CASH' | (string & {});

export type OfflinePaymentInfo = {
  /** The picture of the QRIS code. */
  url?: string;
  payment_fee?: number;
  expired_at?: string;
  payment_method?: OfflinePaymentMethod;
};

/** A sale over the counter, as the list sends it. */
export type OfflineOrder = {
  order_number?: string;
  /** The order's key, also as `invoice_id`. */
  invoice_number?: string;
  order_date?: string;
  status_id?: OfflineOrderStatus | (string & {});
  payment_method?: OfflinePaymentMethod;
  /** A record, or its JSON text: read it with `paymentInfoOf` of the cashier. */
  payment_info?: OfflinePaymentInfo | string | null;
  price_total?: number;
  price_sub_total?: number;
  payment_fee?: number;
  /** The first line, and how many there are besides. */
  product?: Omit<OfflineOrderItem, 'id'> & { more_product?: number };
};

export type OfflineOrderItem = {
  id?: string;
  name?: string;
  /** Host and path of the picture, without a scheme. */
  assets?: string;
  quantity?: number;
  /** Of one piece. */
  price_sub_total?: number;
  /** Of the line. */
  price_total?: number;
};

/** The same order with all its lines. */
export type OfflineOrderDetail = Omit<OfflineOrder, 'product'> & { product?: OfflineOrderItem[] };

export type OfflineOrderList = {
  orders?: {
    list_product?: OfflineOrder[];
    /** Of the whole period, not of the page. */
    list_price_total?: number;
    /** The period that the server has applied: "2024-05-01 - 2024-05-08". */
    filter_date?: string;
  };
  paginator?: Paginator;
};

export type QrisChannel = { gatewayRegistery?: string; productCode?: string };

export type OfflineOrderRequest = {
  product_items: { product_id: string; quantity: number }[];
  payment_method: OfflinePaymentMethod;
  /** This and the next fields are '' where there is nothing to say. */
  payment_gateway_registery: string;
  buyer_user_id: string;
  buyer_phone: string;
  voucher_code: string;
};

export type CreatedOfflineOrder = Pick<
  OfflineOrder,
  'invoice_number' | 'payment_info' | 'price_total'
>;

/** An entry of the cart: a product of the pickers, or a line of an order that is repeated. */
export type SelectedProduct = {
  product_id: string;
  /** At least 1. */
  quantity: number;
  data?: { data?: ProductListItem } | (OfflineOrderItem & { data?: undefined });
};

export type OfflineBuyer = {
  /** Only buyers who are registered have one. */
  user_id?: string;
  name?: string;
  phone_number?: string;
  buyer_type?: 'retail' | (string & {});
};

export type BuyerVoucher = {
  voucher_code?: string;
  name?: string;
  description?: string;
  end_time?: string;
};

export type PromoCheckResult = {
  /** The code doesn't apply; `message` says why. */
  error?: boolean;
  message?: string;
  data?: {
    voucher_code?: string;
    discount_applied?: number;
    discount_max?: number;
    minimum_transaction?: number;
  };
};
