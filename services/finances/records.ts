/*
 * Keeps the seller's financial records on the marketplace: the capital, and lists of balance
 * sheets and annual taxes. Balance sheets go as plain bodies and are changed with PUT; annual
 * taxes go as forms through `sendForm` and are changed with PATCH.
 */
import type { Form } from '../../platform/files/form';
import { api, sendForm, type Answer } from '../http/api';
import { path } from '../http/path';
import type {
  AnnualTaxes,
  BalanceSheetBody,
  BalanceSheets,
  CapitalBody,
  CompanyCapital,
} from '../types/companyRecords';
import type { Id, Query } from '../types/shared';

export const FINANCE_RECORDS = {
  getCapital: (): Answer<CompanyCapital> => api.get('/seller/capital'),
  // Takes no id, unlike the changes to the lists below. The reply is typed as the capital record,
  // the same as that of `getCapital`.
  putCapital: (body: CapitalBody): Answer<CompanyCapital> => api.put('/seller/capital', body),

  getBalanceSheetList: (params?: Query): Answer<BalanceSheets> =>
    api.get('/seller/balance-sheet', { params }),
  postBalanceSheet: (body: BalanceSheetBody): Answer => api.post('/seller/balance-sheet', body),
  putBalanceSheet: (body: BalanceSheetBody, id: Id): Answer =>
    api.put(path`/seller/balance-sheet/${id}`, body),
  deleteBalanceSheet: (id: Id): Answer => api.delete(path`/seller/balance-sheet/${id}`),

  getAnnualTaxList: (params?: Query): Answer<AnnualTaxes> =>
    api.get('/seller/annual-tax', { params }),
  postAnnualTax: (form: Form): Answer => sendForm('post', '/seller/annual-tax', form),
  patchAnnualTax: (form: Form, id: Id): Answer =>
    sendForm('patch', path`/seller/annual-tax/${id}`, form),
  deleteAnnualTax: (id: Id): Answer => api.delete(path`/seller/annual-tax/${id}`),
};
