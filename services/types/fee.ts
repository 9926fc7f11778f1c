import type { Paginator } from '../http/reply';

/** The marketplace's monthly fee invoice. */
export type SellerTrxFee = {
  invoice_number?: string;
  created_at?: string;
  trx_fee_include_ppn?: number;
};
export type SellerTrxFees = { seller_trx_fee?: SellerTrxFee[]; paginator?: Paginator };

export type SellerTrxFeeOrder = {
  order_number?: string;
  order_date?: string;
  fee?: number | string;
  invoice_number?: string;
};

export type SellerTrxFeeDetail = {
  invoice_number?: string;
  invoice_date?: string;
  trx_number?: number;
  seller_trx_fee_dpp?: number;
  seller_trx_fee_dpp_ppn?: number;
  total_trx_fee_dpp?: number;
  seller_trx_fee_postpaid?: SellerTrxFeeOrder[];
  seller_trx_fee_prepaid?: SellerTrxFeeOrder[];
  /** Tax invoice files: their date and address. */
  e_faktur?: { dt?: string; u?: string }[];
};
