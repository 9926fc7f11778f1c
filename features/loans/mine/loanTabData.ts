import type { FetchStatus } from '../../../core/state/requestState';
import { hasMembers } from '../../../foundation/values';
import type { LoanState } from '../store/loan/slice';

/** What one of the tabs shows over its loans. */
export type LoanTabData = {
  list: LoanState['list'] | LoanState['listPo'];
  isLoading: boolean;
  /** The sums have failed to load. */
  isUnknown: boolean;
  price: number;
  invoice: number;
  priceDue: number;
  invoiceDue: number;
};

const missing = (data: object, { isLoading, isError }: FetchStatus) => ({
  isLoading: isLoading && !hasMembers(data),
  isUnknown: isError && !hasMembers(data),
});

export function handleSummaryInvoice(
  list: LoanState['list'],
  { data, ...request }: LoanState['summary'],
): LoanTabData {
  return {
    list,
    ...missing(data, request),
    price: data.not_pay?.total ?? 0,
    invoice: data.not_pay?.invoice ?? 0,
    priceDue: data.not_pay_temp?.total ?? 0,
    invoiceDue: data.not_pay_temp?.invoice ?? 0,
  };
}

export function handleSummaryPo(
  list: LoanState['listPo'],
  { data, ...request }: LoanState['summaryPo'],
): LoanTabData {
  return {
    list,
    ...missing(data, request),
    price: data.unpaid_financing?.amount ?? 0,
    invoice: data.unpaid_financing?.total ?? 0,
    priceDue: data.unpaid_in_due_date?.amount ?? 0,
    invoiceDue: data.unpaid_in_due_date?.total ?? 0,
  };
}
