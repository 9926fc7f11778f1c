import { api, type Answer } from './http/api';
import { path } from './http/path';
import type {
  EsignBuyer,
  EsignOrderDetail,
  EsignOrders,
  PrivyAccount,
  SigningKind,
} from './types/esign';
import type { Id, Query } from './types/shared';

const BASE = '/seller/fulfillment/esign';

/** Signing and stamping the documents of orders; the marketplace speaks to the provider. */
export const ESIGN = {
  getUserPrivy: (): Answer<PrivyAccount> => api.get(`${BASE}/get-user-privy`),
  getStatusPrivy: (): Answer<PrivyAccount> => api.get(`${BASE}/check-status-privy`),
  getEsignOrders: (params?: Query): Answer<EsignOrders> => api.get(`${BASE}/orders`, { params }),
  getEsignOrderDetail: (invoice: Id): Answer<EsignOrderDetail> =>
    api.get(BASE + path`/orders/${invoice}`),
  getWhitelistEsign: (): Answer<EsignBuyer[]> => api.get(`${BASE}/get-whitelist-esign`),
  /** The signed copy; its link lacks the scheme, and is missing while nothing is signed. */
  getDocumentEsign: (invoice: Id, type: string | undefined): Answer<{ link?: string }> =>
    api.get(path`/fulfillment/orders/${invoice}/get-document?type=${type}`),
  /** The reply is the address of the provider's registration page. */
  postRegisterEsign: (body: { email: string; phone_number: string }): Answer<string> =>
    api.post(`${BASE}/register-user-privy`, body),
  /** The link is the provider's signing page. */
  postEsignDoc: (
    invoice: Id,
    body: { sign_type: SigningKind; type_doc?: string },
  ): Answer<{ link?: string }> => api.post(BASE + path`/orders/${invoice}/doc-signing`, body),
};
