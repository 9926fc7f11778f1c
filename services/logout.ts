/*
 * Posts the sign-out without a body, with the given token as bearer.
 */
import { api, type Answer } from './http/api';
import { bearer } from './http/headers';

export const LOGOUT = {
  logoutSession: (token: string): Answer => api.post('/auth/logout', undefined, bearer(token)),
};
