import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { config } from '../../platform/config';
import { toFormData, type Form } from '../../platform/form';
import type { ApiResponse } from './reply';

export const apiConfig = { BASE_URL: config('BASE_URL') };

/**
 * The shared client. It signs every request, so it only ever speaks to the marketplace: an
 * absolute address in place of a path is refused.
 */
export const api = axios.create({ baseURL: apiConfig.BASE_URL, allowAbsoluteUrls: false });

/** The second client, for three calls of the cashier: no time-out and no notice of its own. */
export const apiClient = axios.create({ baseURL: apiConfig.BASE_URL, allowAbsoluteUrls: false });

/** Requests of the older server: pass it as the call's settings. */
export const APIARY: AxiosRequestConfig = { baseURL: config('BASE_URL_APIARY') };

/** What every service function returns: the answer, unread. */
export type Answer<Data = unknown> = Promise<AxiosResponse<ApiResponse<Data>>>;

/** The few answers whose body is the record itself, without an envelope around it. */
export type BareAnswer<Body> = Promise<AxiosResponse<Body>>;

/** With the usual time-out a slow line could never send a few photos. */
const UPLOAD_TIMEOUT = 120_000;

/** Sends a form with files. Its bytes are read now; a file that can't be read fails the request. */
export async function sendForm<Data>(
  method: 'post' | 'put' | 'patch',
  url: string,
  form: Form,
  settings?: AxiosRequestConfig,
): Answer<Data> {
  // No content type by hand: the client adds it with the form's boundary.
  const data = await toFormData(form);
  return api.request({ timeout: UPLOAD_TIMEOUT, ...settings, method, url, data });
}
