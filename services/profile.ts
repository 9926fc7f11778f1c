/*
 * Reads and changes the seller's profile, account, NIB record and bank account, and sends the
 * password and one-time code checks. Profile and account changes go as forms through `sendForm`,
 * the rest through `api`. Arguments named `_token` aren't read: they only hold their place, and
 * the session signs the request.
 */
import type { Form } from '../platform/files/form';
import { api, sendForm, type Answer } from './http/api';
import { path } from './http/path';
import type { PasswordCheck, ProtectedProcess, SellerBankAccount } from './types/bank';
import type { NibSubmission, NibSubmissionBody } from './types/nib';
import type { Id } from './types/shared';
import type { SellerAccount, UserData } from './types/user';

/**
 * The fields are sent as they come, with coordinates as text or number. An undefined one is
 * missing from the JSON altogether.
 */
type CompanyAddress = {
  address?: string;
  province?: string;
  city?: string;
  district?: string;
  zipcode?: string;
  latitude?: number | string;
  longitude?: number | string;
};

type PasswordChange = {
  old_password: string;
  new_password: string;
  password_confirmation: string;
};

export const PROFILE = {
  // Since the argument changes nothing in the request, callers with different tokens can still
  // share one GET under way.
  getProfile: (_token?: unknown): Answer<UserData> => api.get('/seller/profile'),
  patchSellerProfile: (_token: unknown, form: Form): Answer<UserData> =>
    sendForm('patch', '/seller/profile', form),
  putSellerProfileWithoutCms: (_token: unknown, body: CompanyAddress): Answer =>
    api.put('/seller/profile/update-address', body),
  getSellerAccount: (_token?: unknown): Answer<SellerAccount> => api.get('/seller/account'),
  patchSellerAccount: (_token: unknown, form: Form): Answer =>
    sendForm('patch', '/seller/account', form),
  // Here the token does count: it goes out in a header named `token`, apart from the sign-in. An
  // undefined one adds no header.
  putChangePassword: (token: string | undefined, body: PasswordChange): Answer =>
    api.put('/seller/account/reset_password', body, { headers: { token } }),
  getSellerVendor: (id: Id): Answer => api.get(path`/buyer/section/seller-vendor/${id}`),

  getRegisterNib: (): Answer<NibSubmission> => api.get('/seller/get-seller-nib'),
  postRegisterNib: (body: NibSubmissionBody): Answer => api.post('/seller/create-seller-nib', body),
  // Takes the same body as `postRegisterNib`; the caller must know whether to create or to update.
  patchRegisterNib: (body: NibSubmissionBody): Answer =>
    api.patch('/seller/update-seller-nib', body),

  /** Marks one walkthrough, hint or notice as seen. */
  putProfileFlagging: (body: { flagging: string }): Answer =>
    api.put('/seller/profile/flagging', body),
  postCheckPassword: (body: {
    password: string;
    process_type: ProtectedProcess;
  }): Answer<PasswordCheck> => api.post('/check-password', body),

  // The body's type is `unknown`, so the compiler won't notice a missing or misspelt field.
  putSellerBankAccount: (body: unknown): Answer => api.put('/disbursement/bank-account', body),
  getBankAccount: (): Answer<SellerBankAccount> => api.get('/disbursement/bank-account'),
  requestOtp: (body: unknown): Answer => api.post('/buyer/profile/otp/request', body),
  verifyOtp: (body: unknown): Answer => api.post('/buyer/profile/otp/verify', body),
};
