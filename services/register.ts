import { api, type Answer } from './http/client';
import type { ActivationCheck, Registration } from './types/user';

type NewAccount = {
  email: string;
  name: string;
  phone_number: string;
  referal?: string;
  auth_provider?: string;
};

export const REGISTER = {
  register: (body: NewAccount): Answer<Registration> => api.post('/register', body),
  activate: (token: string, body: { email?: string; password: string }): Answer =>
    api.post('/activate-account', body, { headers: { token } }),
  checkActivation: (body: { token: string }): Answer<ActivationCheck> =>
    api.post('/check-activation', body),
};
