import type { LoanState } from '../store/loan/slice';

/** What one of the tabs shows over its loans. */
export type LoanTabData = {
  list: LoanState['list'] | LoanState['listPo'];
  isLoading: boolean;
  price: number;
  invoice: number;
  priceDue: number;
  invoiceDue: number;
};

export function handleSummaryInvoice(
  list: LoanState['list'],
  { data, isLoading }: LoanState['summary'],
): LoanTabData {
  return {
    list,
    isLoading,
    price: data.not_pay?.total ?? 0,
    invoice: data.not_pay?.invoice ?? 0,
    priceDue: data.not_pay_temp?.total ?? 0,
    invoiceDue: data.not_pay_temp?.invoice ?? 0,
  };
}

export function handleSummaryPo(
  list: LoanState['listPo'],
  { data, isLoading }: LoanState['summaryPo'],
): LoanTabData {
  return {
    list,
    isLoading,
    price: data.unpaid_financing?.amount ?? 0,
    invoice: data.unpaid_financing?.total ?? 0,
    priceDue: data.unpaid_in_due_date?.amount ?? 0,
    invoiceDue: data.unpaid_in_due_date?.total ?? 0,
  };
}
