/*
 * Follows the financing of purchase orders through its steps: whether the seller may use it,
 * agreement to the terms, the orders open for a loan, the application and the loans themselves. No
 * step checks another here, so the caller keeps their order. Replies come in two shapes: `Answer`
 * has an envelope around the record, `BareAnswer` is the record itself, and the type of each call
 * tells which.
 */
import { api, type Answer, type BareAnswer } from '../http/api';
import { bearer } from '../http/headers';
import { path } from '../http/path';
import type {
  AvailableLoans,
  FinanceBuyers,
  FinancingDocumentStatus,
  LoanBadgeCounts,
  PoApplyRequest,
  PoFinancingAccess,
  PoFinancingDetail,
  PoFinancingLoans,
  PoLoanSummary,
} from '../types/loan';
import type { PoLoanDetail } from '../types/loanDetail';
import type { Id, Query } from '../types/shared';

/** Loans against purchase orders: first the seller's own loans, then the orders open for one. */
export const PO_FINANCING = {
  getPoFinanceSummary: (): Answer<PoLoanSummary> =>
    api.get('/seller/finance/my/po-financing/summary'),
  getPoFinanceMyLoan: (params?: Query): Answer<PoFinancingLoans> =>
    api.get('/seller/finance/my/po-financing/list', { params }),
  // Reads one of the seller's own loans, bare and with a token. `getPoFinanceDetail` reads an
  // order still open for a loan, in an envelope and without a token.
  getMyPoFinanceDetail: (token: string | undefined, invoice: Id): BareAnswer<PoLoanDetail> =>
    api.get(path`/seller/finance/my/po-financing/${invoice}`, bearer(token)),
  getMyPoFinanceBuyers: (params?: Query): Answer =>
    api.get('/seller/finance/my/po-financing/buyer-list', { params }),
  getMyFinanceBadge: (): Answer<LoanBadgeCounts> => api.get('/seller/finance/my/badge'),
  getListFinancier: (): Answer => api.get('/seller/finance/my/po-financing/financier'),
  getMyListFinancier: (): Answer<{ value?: string; label?: string }[]> =>
    api.get('/seller/finance/my/vendors'),
  /** Whether the loan's state has moved, per invoice. */
  getPoStatusChanged: (inv_numbers: Id[]): BareAnswer<{ status?: string }[]> =>
    api.get('/seller/finance/my/po-financing/check-or-update', { params: { inv_numbers } }),

  // This and `getPoFinanceBuyers` share their reply types with the invoice loans, so a change to
  // those types touches both kinds of financing.
  getPoFinanceLoanAvailable: (params?: Query): Answer<AvailableLoans> =>
    api.get('/seller/finance/po-financing', { params }),
  getPoFinanceDetail: (invoice: Id): Answer<PoFinancingDetail> =>
    api.get(path`/seller/finance/po-financing/${invoice}`),
  getPoFinanceBuyers: (params?: Query): Answer<FinanceBuyers> =>
    api.get('/seller/finance/po-financing/buyers', { params }),
  getAllowedPoFinancing: (sellerId: Id): BareAnswer<PoFinancingAccess> =>
    api.get(path`/seller/finance/po-financing/is-allowed/${sellerId}`),
  requestWhitelist: (): Answer => api.post('/seller/finance/po-financing/request-access'),

  /** Whether the seller has agreed to the terms of this financing. */
  getStatusRegister: (): Answer<{ is_approved?: boolean }> =>
    api.get('/seller/approval-po-financing-tnc'),
  // Writes `status` to the address where `getStatusRegister` reads `is_approved`: the field has
  // another name each way.
  setStatusRegister: (body: { status: boolean }): Answer =>
    api.post('/seller/approval-po-financing-tnc', body),
  // The values of the reply's record are unknown to the types, so a caller has to check each
  // before use.
  poFinanceApplyLoan: (body: PoApplyRequest): Answer<Record<string, unknown>> =>
    api.post('/seller/finance/po-financing/apply-loan', body),
  getStatusPoFinance: (token?: string): BareAnswer<FinancingDocumentStatus> =>
    api.get('/seller/documents/check-po-financing', bearer(token)),
  setStatusPoFinance: (body: { show_popup_completed: boolean }): Answer =>
    api.post('/seller/documents/close-popup-doc-po-financing', body),
};
