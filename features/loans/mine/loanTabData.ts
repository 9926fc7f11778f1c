/*
 * Brings the summaries of both kinds of loans, which name their fields differently, into one
 * shape, so that a tab can show either alike. A group that the reply lacks counts as 0, and
 * `failure` tells such a zero from figures that couldn't be loaded.
 */
import type { RequestRecord } from '../../../core/state/requestState';
import { hasMembers } from '../../../foundation/values';
import type { InvoiceLoanSummary, PoLoanSummary } from '../../../services/types/loan';

/** What is still to be paid for the loans of one tab. */
export type LoanTabData = {
  isLoading: boolean;
  /** Why there are no figures: nobody knows what is to be paid. */
  failure?: string;
  price: number;
  invoice: number;
  priceDue: number;
  invoiceDue: number;
};

/**
 * Loading and failure count only while the record is empty. Once figures are there, a reload or a
 * failed one leaves them standing.
 */
const loadOf = ({ isLoading, isError, message, data }: RequestRecord<object>) => ({
  isLoading: isLoading && !hasMembers(data),
  failure: isError && !hasMembers(data) ? message : undefined,
});

export const handleSummaryInvoice = (summary: RequestRecord<InvoiceLoanSummary>): LoanTabData => ({
  ...loadOf(summary),
  price: summary.data.not_pay?.total ?? 0,
  invoice: summary.data.not_pay?.invoice ?? 0,
  priceDue: summary.data.not_pay_temp?.total ?? 0,
  invoiceDue: summary.data.not_pay_temp?.invoice ?? 0,
});

/**
 * Mind `total`: here it is the number of loans, in the invoice summary it is the money. `{
 * unpaid_financing: { amount: 500000, total: 2 } }` gives price 500000 and invoice 2, just as `{
 * not_pay: { total: 500000, invoice: 2 } }` does for invoices.
 */
export const handleSummaryPo = (summary: RequestRecord<PoLoanSummary>): LoanTabData => ({
  ...loadOf(summary),
  price: summary.data.unpaid_financing?.amount ?? 0,
  invoice: summary.data.unpaid_financing?.total ?? 0,
  priceDue: summary.data.unpaid_in_due_date?.amount ?? 0,
  invoiceDue: summary.data.unpaid_in_due_date?.total ?? 0,
});
