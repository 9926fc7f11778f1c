import type { Paginator } from '../http/reply';
import type { ProductInShort } from './order';

export type IncomeBalance = { balance?: number };

export type SellerIncomeLog = {
  createdAt?: string;
  title?: string;
  note?: string;
  reason?: string;
  status?: string;
};

/** A movement of the income balance: money that came back from an order, or a withdrawal. */
export type SellerIncome = {
  type?: 'Income' | 'Withdraw' | (string & {});
  amount?: number;
  status?: 'Submitted' | 'Processing' | 'Success' | 'Rejected' | 'Failed' | (string & {});
  updatedAt?: string;
  purchase_order_number?: string;
  invoice_number?: string;
  order_type?: string;
  reason?: string;
  bank_account?: { bank_name?: string; account_number?: string; account_name?: string };
  disbursement_id?: string;
  logs?: SellerIncomeLog[];
};
export type SellerIncomes = { sellerIncome?: SellerIncome[]; paginator?: Paginator };

export type IncomeNotice = { isActive?: boolean; note?: string };
export type IncomePromo = IncomeNotice & { title?: string };
export type SellerIncomeInfo = { info?: IncomeNotice[]; promo?: IncomePromo[] };

export type FundDisbursementOrder = {
  invoice_number?: string;
  /** `id` 61: the money is in the balance and can be withdrawn. */
  order_shipment_status?: { id?: number; name?: string };
  name?: string;
  sales_order_number_vso?: string;
  payment_type?: string;
  payment_term?: number | string | null;
  product_type?: string;
  buyer_name?: string;
  order_details?: ProductInShort[];
};
export type FundDisbursementOrders = {
  funds_disbursement_order_list?: FundDisbursementOrder[];
  paginator?: Paginator;
};
export type DisbursementSummary = {
  summary?: { status?: { id?: number; name?: string }; count?: number }[];
};
export type DisbursementStatus = {
  purchase_order?: Pick<FundDisbursementOrder, 'invoice_number' | 'order_shipment_status'>;
};
