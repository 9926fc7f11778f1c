import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { config } from '../../platform/config';
import { toFormData, type Form } from '../../platform/form';
import type { ApiResponse } from './reply';
import { sharedGets } from './sharedGets';

export const apiConfig = { BASE_URL: config('BASE_URL') };

const SETTINGS = {
  baseURL: apiConfig.BASE_URL,
  // An absolute address in place of a path is refused: the clients sign whatever they send.
  allowAbsoluteUrls: false,
  adapter: sharedGets('xhr', 'http', 'fetch'),
};

/** The shared client. It only ever speaks to the marketplace. */
export const api = axios.create(SETTINGS);

/** The second client, for three calls of the cashier: it waits longer and has no notice of its own. */
export const apiClient = axios.create(SETTINGS);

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
