/*
 * Covers a loan against an invoice from the offer to the repayment: the invoices open for one,
 * their buyers, the lenders, a simulation and the application, and the seller's own loans. The
 * invoice number ties the steps together, as it stands in the address of detail, repayment,
 * simulation and application. Where a call takes a token, it passes it on through `bearer`.
 */
import { api, type Answer, type BareAnswer } from '../http/api';
import { bearer } from '../http/headers';
import { path } from '../http/path';
import type {
  AvailableLoans,
  FinanceBuyers,
  Financer,
  FinancingDocumentStatus,
  InvoiceFinancingLoans,
  InvoiceLoanSummary,
  LoanCounter,
  LoanSimulation,
} from '../types/loan';
import type { InvoiceLoanDetail, LoanRepayment } from '../types/loanDetail';
import type { Id, Query } from '../types/shared';

type Application = { invoice_number?: string; bank_name?: string };
type Simulation = { invoice_number?: string; financier?: string[] };

/** Loans against the seller's unpaid invoices. */
export const INVOICE_FINANCING = {
  getFinanceSummary: (): Answer<InvoiceLoanSummary> => api.get('/seller/finance/my/summary'),
  getFinanceCounter: (): Answer<{ count?: LoanCounter }> => api.get('/seller/finance/counter'),
  getFinanceMyLoan: (params?: Query): Answer<InvoiceFinancingLoans> =>
    api.get('/seller/finance/my', { params }),
  // Unlike the `_token` of the company calls, this one is used. It comes first and may be
  // undefined.
  getFinanceDetail: (token: string | undefined, invoice: Id): Answer<InvoiceLoanDetail> =>
    api.get(path`/seller/finance/my/${invoice}`, bearer(token)),
  getFinanceRepay: (token: string | undefined, invoice: Id): Answer<LoanRepayment> =>
    api.get(path`/seller/finance/my/${invoice}/repay`, bearer(token)),
  getFinanceLoanStatus: (token?: string): Answer =>
    api.get('/seller/finance/my/status', bearer(token)),
  // The token comes second here. Both go into one settings object, where `params` stands last and
  // would replace one from `bearer`.
  downloadMyLoan: (params?: Query, token?: string): Answer =>
    api.get('/seller/finance/my/csv', { ...bearer(token), params }),

  getFinanceLoanAvailable: (params?: Query): Answer<AvailableLoans> =>
    api.get('/seller/finance', { params }),
  getFinanceBuyers: (params?: Query): Answer<FinanceBuyers> =>
    api.get('/seller/finance/buyers', { params }),
  getListFinanceLoanApply: (): Answer<Financer[]> => api.get('/global/finance'),
  /** Answers the address of the lender's application page. */
  getFinanceLoanApply: ({ invoice_number, bank_name = '' }: Application): Answer<string> =>
    api.get(path`/seller/finance/direct/${invoice_number}`, { params: { bank_name } }),
  // The number is sent twice: "INV-1" stands in the path, and again in the query beside
  // `financier`, as the whole of `params` goes along.
  getSimulationLoanApply: (params: Simulation): BareAnswer<LoanSimulation[]> =>
    api.get(path`/seller/finance/${params.invoice_number}/simulation-financing`, { params }),

  // A bare body: read it at `data`, not at `data.data`. Without a `meta.success` the request hooks
  // would take it for a failure.
  getStatusInvoiceFinance: (token?: string): BareAnswer<FinancingDocumentStatus> =>
    api.get('/seller/documents/check-invoice-financing', bearer(token)),
  setStatusInvoiceFinance: (body: { show_popup_completed: boolean }): Answer =>
    api.post('/seller/documents/close-popup-doc-invoice-financing', body),
};
