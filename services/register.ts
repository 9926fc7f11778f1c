/*
 * Registers an account, checks an activation token and activates the account with a password.
 * Nothing is kept between the calls: the caller passes the token to each that needs it.
 */
import { api, type Answer } from './http/api';
import type { ActivationCheck, Registration } from './types/user';

/** The server spells "referal" so. */
export type RegistrationBody = {
  email: string;
  name: string;
  /** With the country code, without a plus. */
  phone_number: string;
  referal: string;
  auth_provider?: 'google';
};

export const REGISTER = {
  register: (body: RegistrationBody): Answer<Registration> => api.post('/register', body),
  // The token goes in a header here, while `checkActivation` sends it in the body.
  activate: (token: string, body: { email?: string; password: string }): Answer =>
    api.post('/activate-account', body, { headers: { token } }),
  checkActivation: (body: { token: string }): Answer<ActivationCheck> =>
    api.post('/check-activation', body),
};
