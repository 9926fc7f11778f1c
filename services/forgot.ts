import { api, type Answer } from './http/api';

export const FORGOT = {
  forgot: (body: { email: string }): Answer => api.post('/forgot-password', body),
  /** Answers code 201. The token is the one of the mailed link. */
  reset: ({ token, password }: { token: string; password: string }): Answer =>
    api.post(
      '/reset-password',
      { password },
      { headers: { Authorization: `Bearer ${token}`, token } },
    ),
};
