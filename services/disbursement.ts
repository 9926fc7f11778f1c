/*
 * Serves the seller's income, the bank account and the disbursement of orders. A withdrawal takes
 * three calls in order: `postRequestOtp`, `postVerifyOtp` with the code that the seller got, and
 * `postWithdrawalBalance` with the token from that reply. The token isn't kept here, so the caller
 * carries it from one call to the next.
 */
import type { Form } from '../platform/files/form';
import { api, sendForm, type Answer } from './http/api';
import { path } from './http/path';
import type { ProtectedProcess, SellerBankAccount, SellerBankAccountBody } from './types/bank';
import type {
  DisbursementStatus,
  DisbursementSummary,
  FundDisbursementOrders,
  IncomeBalance,
  SellerIncome,
  SellerIncomeInfo,
  SellerIncomes,
} from './types/income';
import type { Id } from './types/shared';

/** A ready query text, "?" included, goes behind the path as it is. */
const withQuery = (url: string, query = '') => (query.trim() ? url + query : url);

export const DISBURSEMENT = {
  getIncomeBalance: (): Answer<IncomeBalance> =>
    api.get('/disbursement/seller/seller-income/balance'),
  // With "?page=2" the address ends in `history?page=2`; without a query, or with blanks alone, it
  // ends in `history`. A text without its "?" would run into the path.
  getIncomeBalanceHistory: (query?: string): Answer<SellerIncomes> =>
    api.get(withQuery('/disbursement/seller/seller-income/history', query)),
  getSellerIncomeInfo: (): Answer<SellerIncomeInfo> =>
    api.get('/disbursement/seller/seller-income/info'),

  postRequestOtp: (body: {
    send_via: 'WA' | 'EMAIL';
    process_type: ProtectedProcess;
  }): Answer<{ count?: number }> => api.post('/disbursement/otp/request', body),
  // The reply's `access_token` is optional, so a caller has to see that it came before
  // withdrawing.
  postVerifyOtp: (body: {
    otp: string;
    process_type: ProtectedProcess;
    access_token: true;
  }): Answer<{ access_token?: string }> => api.post('/disbursement/otp/verify', body),
  // The body names no amount, just the token.
  postWithdrawalBalance: (body: { access_token: string }): Answer<SellerIncome> =>
    api.post('/disbursement/seller/seller-income/withdraw', body),

  getBankAccount: (): Answer<SellerBankAccount> => api.get('/disbursement/bank-account'),
  putSellerBankAccount: (body: SellerBankAccountBody): Answer =>
    api.put('/disbursement/bank-account', body),

  getListFundDisbursement: (query?: string): Answer<FundDisbursementOrders> =>
    api.get(withQuery('/seller/disbursement/orders', query)),
  getDisbursmentOrderSummary: (): Answer<DisbursementSummary> =>
    api.get('/seller/disbursement/orders/summary'),
  getDisbursmentStatusTrx: (invoice: Id): Answer<DisbursementStatus> =>
    api.get(path`/seller/disbursement/orders/${invoice}`),
  sendOrderInvoice: ({ id, data }: { id: Id; data: Form }): Answer =>
    sendForm('post', path`/disbursement/tax-invoice-prepaid/${id}`, data),
};
