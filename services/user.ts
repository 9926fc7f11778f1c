import type { Form } from '../platform/files/form';
import { CHAT } from './chat';
import { registerFCMToken, unregisterFCMToken } from './device';
import { api, sendForm, type Answer } from './http/api';
import { bearer } from './http/headers';
import { path } from './http/path';
import type { DashboardInfo } from './types/dashboard';
import type { LegalityDocument, LegalityDocumentType } from './types/document';
import type { Id } from './types/shared';
import type { FullTerms, TermsAgreement, TncStatus } from './types/terms';
import type { PartnerProfile } from './types/user';

const formHeaders = (token?: string) => ({
  headers: { ...bearer(token).headers, Accept: 'multipart/form-data' },
});

export const USER = {
  draftProfile: (form: Form, token?: string): Answer<{ status?: number }> =>
    sendForm('post', '/seller/draft-profile', form, formHeaders(token)),
  getDocument: (): Answer<LegalityDocument[]> => api.get('/seller/documents'),
  deleteDocument: (type?: LegalityDocumentType): Answer =>
    api.delete(path`/seller/documents/${type}`),
  completeSeller: (form: Form, _token?: unknown): Answer =>
    sendForm('post', '/seller/complete-profile', form, formHeaders()),
  deleteAccountUser: (password: string, token?: string): Answer =>
    api.put('/seller/delete-account', { password }, { headers: { token } }),

  registerFCMToken,
  unregisterFCMToken,

  getTNCStatus: (): Answer<TncStatus> => api.get('/user/tnc/status-user-tnc'),
  postTNCAgree: (body: TermsAgreement): Answer => api.post('/user/tnc/agree', body),
  postTNCRegister: (body: TermsAgreement & { email?: string }): Answer =>
    api.post('/user/tnc/register', body),
  getTNCContent: (): Answer => api.get('/user/tnc/content'),
  getTNCFullContent: (): Answer<FullTerms> => api.get('/user/tnc/full-content'),

  getInfoDashboard: (): Answer<DashboardInfo[]> => api.get('/seller/info-dashboard'),
  putFlaggingSellerInfo: (): Answer => api.put('/seller/update-flagging-seller-info'),
  getInfoBuyer: (id: Id): Answer<PartnerProfile> => api.get(path`/user/${id}`),

  getTokenAuth: (token?: string): Answer<{ token?: string }> =>
    api.get('/firebase-chat-custom-token', bearer(token)),
  getWordCensor: CHAT.getWordCensor,
  getShortcutMessage: CHAT.getShortcutMessage,
};
