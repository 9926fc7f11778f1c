/*
 * Gathers the calls about the seller's financing into one object: three groups from the folder
 * beside it, and here the summaries, ratings, bank lookups and two calls to the older server.
 * Callers can take them from `FINANCES` without knowing the group.
 */
import { INVOICE_FINANCING } from './finances/invoiceFinancing';
import { PO_FINANCING } from './finances/poFinancing';
import { FINANCE_RECORDS } from './finances/records';
import { api, APIARY, type Answer } from './http/api';
import { WEB } from './http/headers';
import type { BankAccountCheck, PayoutChannel } from './types/bank';
import type {
  LoanEvaluation,
  SellerRating,
  SummaryFinancing,
  SummaryRating,
} from './types/dashboard';
import type { Query } from './types/shared';

/**
 * Later entries win: a name used in two groups would quietly keep the last one's call, so names
 * must differ across them.
 */
export const FINANCES = {
  ...INVOICE_FINANCING,
  ...PO_FINANCING,
  ...FINANCE_RECORDS,

  getSummaryFinancing: (): Answer<SummaryFinancing> =>
    api.get('/seller/finance/my/financing-summary'),
  getLoanEvaluation: (): Answer<LoanEvaluation> => api.get('/seller/finance/my/statistic'),
  getRatingSeller: (): Answer<SellerRating> => api.get('/seller/finance/rating'),
  getSummaryRating: (): Answer<SummaryRating> => api.get('/seller/dashboard/rating'),

  getXenditBankAccount: (): Answer<PayoutChannel[]> => api.get('/payout/channel'),
  getBank: (params?: Query): Answer => api.get('/bank', { params }),
  postCheckBankAccount: (body: unknown): Answer<BankAccountCheck> =>
    api.post('/payout/validator-bank', body, WEB),
  addModal: (body: unknown, _argument?: unknown): Answer =>
    api.put('/add-modal-finance', body, APIARY),
  getModal: (): Answer => api.get('/modal-finance', APIARY),
};
