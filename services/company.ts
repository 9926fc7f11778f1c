/*
 * Reads and changes what the marketplace keeps about the seller's own company: shareholders,
 * staff, legal papers and the figures of the dashboard. Each call hands back the answer unread, so
 * callers look into the envelope themselves, as `run` in services/hooks/requestState.ts does.
 * Plain bodies go out through `api`, forms through `sendForm`. Nothing is kept here between calls,
 * so a list has to be asked for again after a change.
 */
import type { Form } from '../platform/files/form';
import { api, sendForm, type Answer } from './http/api';
import { WEB } from './http/headers';
import { path } from './http/path';
import type {
  HumanResources,
  Shareholder,
  ShareholderBody,
  Shareholders,
} from './types/companyRecords';
import type { BuyerTotals, CmsBanner, StoreFigures } from './types/dashboard';
import type { LegalityDocument, LegalityDocumentType, NibEntry } from './types/document';
import type { Id, Query } from './types/shared';

export const COMPANY = {
  checkNib: (body: { nib: string; npwp?: string }): Answer<NibEntry[]> =>
    api.post('/check-nib', body),

  // `_token` isn't read, here or in the other calls that take it. It still holds the first place,
  // so a query goes second: `getShareHolderList(undefined, { page: 2 })`.
  getShareHolderList: (_token?: unknown, params?: Query): Answer<Shareholders> =>
    api.get('/seller/shareholders', { params }),
  postShareHolder: (_token: unknown, body: ShareholderBody): Answer =>
    api.post('/seller/shareholders', body),
  getShareHolder: (_token: unknown, id: Id): Answer<Shareholder> =>
    api.get(path`/seller/shareholders/${id}`),
  // The id comes last, after the body, and goes into the address.
  putShareHolder: (_token: unknown, body: ShareholderBody, id: Id): Answer =>
    api.put(path`/seller/shareholders/${id}`, body),
  deleteShareHolder: (_token: unknown, id: Id): Answer =>
    api.delete(path`/seller/shareholders/${id}`),

  getSdmList: (_token?: unknown, params?: Query): Answer<HumanResources> =>
    api.get('/seller/human-resource', { params }),
  postSdm: (_token: unknown, form: Form): Answer =>
    sendForm('post', '/seller/human-resource', form),
  patchSdm: (_token: unknown, form: Form, id: Id): Answer =>
    sendForm('patch', path`/seller/human-resource/${id}`, form),
  deleteSdm: (_token: unknown, id: Id): Answer => api.delete(path`/seller/human-resource/${id}`),

  getDocumentList: (_token?: unknown, params?: Query): Answer<LegalityDocument[]> =>
    api.get('/seller/documents', { params }),
  patchDocument: (_token: unknown, form: Form, type?: LegalityDocumentType): Answer =>
    sendForm('patch', path`/seller/documents/${type}`, form),
  deleteDocument: (_token: unknown, type?: LegalityDocumentType): Answer =>
    api.delete(path`/seller/documents/${type}`),

  // `params` stands behind the spread, so it replaces a `params` that `WEB` might bring, even when
  // it is undefined.
  getDashboard: (params?: Query): Answer<{ analysis_performance?: StoreFigures }> =>
    api.get('/seller/dashboard', { ...WEB, params }),
  getCmsBanner: (): Answer<CmsBanner> => api.get('/seller/banner'),
  getDashboardTopPurchase: (params?: Query): Answer<BuyerTotals> =>
    api.get('/seller/dashboard/top-purchase', { params }),
  getDashboardTotalTransaction: (params?: Query): Answer<BuyerTotals> =>
    api.get('/seller/dashboard/total-transaction', { params }),
};
