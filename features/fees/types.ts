/*
 * Types a fee state that pairs the paged months of invoices with the request for a single
 * invoice's detail.
 */
import type { PagedList } from '../../core/state/pagedList';
import type { RequestRecord } from '../../core/state/requestState';
import type { SellerTrxFee, SellerTrxFeeDetail } from '../../services/types/fee';

/** The invoices of one month, "2024-03". */
type MonthSection = { yearMonth: string; created_at: string; data: SellerTrxFee[] };

export type TransactionFeeState = {
  list: PagedList<MonthSection>;
  detail: RequestRecord<SellerTrxFeeDetail>;
};
