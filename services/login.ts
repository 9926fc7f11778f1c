import { api, type Answer } from './http/api';
import type { AuthPayload } from './types/user';

export const LOGIN = {
  // Only these two fields: the form's record holds more.
  login: ({ email, password }: { email: string; password: string }): Answer<AuthPayload> =>
    api.post('/login', { email, password }),
  loginByGoogle: (body: { id_token: string }): Answer<AuthPayload> =>
    api.post('/login-google', body),
};
