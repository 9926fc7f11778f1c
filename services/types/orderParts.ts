/** How the payout of an order's income went. */
export type PayoutOutcome = {
  code?: 'PROCESSED' | 'WRONG_BANK_ACCOUNT' | 'GENERAL_ERROR' | (string & {});
};

export type SellerTrxFeeOfOrder = {
  seller_trx_fee?: number;
  seller_gain?: number;
  seller_payment_fee?: number;
  btp_by_buyer?: boolean;
};

/** How the order travels. Fields that end in `_seller` belong to the seller's own subscription. */
export type Shipment = {
  shipping_agency?: string;
  shipping_agency_name?: string;
  shipping_method_name?: string;
  shipping_agency_name_seller?: string;
  shipping_method_name_seller?: string;
  shipping_method_seller?: string;
  shipping_awb?: string;
  tracking_id?: string | number;
  shipping_type?: 'pickup' | 'dropoff' | (string & {});
  image?: string;
  /** The automatic tax invoice's outcome, as lists carry it. */
  efaktur?: unknown;
  order_shipment_status_log?: unknown;
  is_inprogress_payment_shipping_seller?: boolean;
  expired_at_payment_shipping_seller?: string;
  is_cancel_shipping_cost_seller?: boolean;
  refund_shipping_cost_seller?: number;
  shipping_cost_before_discount_seller?: number;
  shipping_cost_by_seller?: number;
  shipping_discount_seller?: number;
};
