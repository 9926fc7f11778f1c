import type { Form } from '../platform/files/form';
import { api, sendForm, type Answer } from './http/api';
import { path } from './http/path';
import type { Id, Query } from './types/shared';
import type {
  EfakturNpwp,
  NsfpListPage,
  NsfpSearch,
  NsfpStatusCount,
  Sertel,
  TaxInvoiceData,
} from './types/tax';

/** A voucher in the answer means that the buyer has yet to agree. */
type Voucher = { voucher?: string };
type NewNsfp = { issuance_date: string; serial_number: string };

/** Tax invoices. Under "/nsfp/" a GET names an order's invoice, the other calls a serial number. */
export const TAX = {
  addNsfp: (body: { nsfp: NewNsfp[] }): Answer<{ message?: string }> =>
    api.post('/seller/efaktur/nsfp', body),
  uploadCertificate: (form: Form): Answer =>
    sendForm('post', '/seller/efaktur/upload-sertel', form),
  getNsfpList: (params?: Query): Answer<NsfpListPage & NsfpSearch> =>
    api.get('/seller/efaktur/nsfp', { params }),
  getSertel: (): Answer<Sertel> => api.get('/seller/efaktur/sertel'),
  deleteNsfp: (id: Id): Answer => api.delete(path`/seller/efaktur/nsfp/${id}`),
  getStatus: (): Answer<NsfpStatusCount[]> => api.get('/seller/efaktur/nsfp/count'),
  getNpwp: (body: { buyer_id: string }): Answer<EfakturNpwp> =>
    api.post('/seller/npwp/efaktur', body),
  /** Activates again with an empty record, else deactivates. */
  deactivateEfaktur: (body: { revoke_data?: boolean }): Answer<{ message?: string }> =>
    api.post('/seller/efaktur/activation', body),
  cancelNsfp: (body: { reason: string[] }, invoice: Id): Answer<Voucher> =>
    api.put(path`/seller/efaktur/cancel/${invoice}`, body),
  getVoucher: (id: Id): Answer<Voucher> => api.get(path`/seller/efaktur/voucher/${id}`),
  downloadNsfp: (id: Id): Answer<{ file_tax_invoice?: string }> =>
    api.post(path`/seller/efaktur/nsfp/${id}`),
  deleteTaxFile: (id: Id): Answer => api.put(path`/seller/efaktur/delete-file-ppn/${id}`),
  getTaxinvoice: (invoice: Id): Answer<TaxInvoiceData> =>
    api.get(path`/seller/efaktur/nsfp/${invoice}`),
  eFakturRevision: (reference: Id, body: TaxInvoiceData): Answer =>
    api.post(path`/seller/efaktur/revision/${reference}`, body),
};
