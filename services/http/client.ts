import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { config } from '../../platform/app/config';
import { toFormData, type Form } from '../../platform/files/form';
import type { ApiResponse } from './reply';
import { TIMEOUTS } from './timeouts';

const SETTINGS = {
  baseURL: config('BASE_URL'),
  // An absolute address in place of a path is refused: the clients sign whatever they send.
  allowAbsoluteUrls: false,
  // The marketplace gives no such token, and to look for one would hold each request back.
  withXSRFToken: false,
};

// The app asks through `api.ts`, which loads these with the first request.

/** The shared client. */
export const api = axios.create(SETTINGS);

/** The second client, for three calls of the cashier. */
export const apiClient = axios.create(SETTINGS);

/** Who is signed in. The interceptors, which sign the requests, know it. */
export const session = { token: () => '' };

/**
 * Sends a form with files. Its bytes are read now; a file that can't be read fails the request, and
 * so does the end of the session meanwhile: the next seller's must not take it.
 */
export async function sendForm<Data>(
  method: 'post' | 'put' | 'patch',
  url: string,
  form: Form,
  settings?: AxiosRequestConfig,
): Promise<AxiosResponse<ApiResponse<Data>>> {
  const token = session.token();
  const data = await toFormData(form);
  if (session.token() !== token) throw new Error('The session has ended');
  // No content type by hand: the client adds it with the form's boundary.
  return api.request({ timeout: TIMEOUTS.upload, ...settings, method, url, data });
}
