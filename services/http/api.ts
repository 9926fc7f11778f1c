import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import { noop } from '../../foundation/values';
import { config } from '../../platform/app/config';
import { loadedOnce } from '../../platform/timing/loadedOnce';
import { within } from '../../platform/timing/wait';
import { UserError } from '../../platform/userError';
import { beforeRetry } from '../../platform/web/missingCode';
import type { ApiResponse } from './reply';
import { TIMEOUTS } from './timeouts';

export const apiConfig = { BASE_URL: config('BASE_URL') };

/** Requests of the older server: pass it as the call's settings. */
export const APIARY: AxiosRequestConfig = { baseURL: config('BASE_URL_APIARY') };

/** What every service function returns: the answer, unread. */
export type Answer<Data = unknown> = Promise<AxiosResponse<ApiResponse<Data>>>;

/** The few answers whose body is the record itself, without an envelope around it. */
export type BareAnswer<Body> = Promise<AxiosResponse<Body>>;

type Clients = typeof import('./client');
type Client = Pick<AxiosInstance, 'get' | 'post' | 'put' | 'patch' | 'delete'>;

let clients: Clients | undefined;
const preparations: (() => Promise<unknown>)[] = [];

/** Loads the clients. The first screen shows without them, the first request waits for them. */
export const loadClients = loadedOnce(async () => {
  // Their files load beside the clients' own, not after it. One that fails, as its code doesn't
  // come, is the next request's first.
  while (preparations[0]) {
    await preparations[0]();
    preparations.shift();
  }
  clients = await import('./client');
  return clients;
});

/** Without them nothing works: a file that doesn't come is asked for again at once. */
const needClients = loadedOnce(async () => {
  try {
    return await loadClients();
  } catch {
    await beforeRetry();
    return loadClients();
  }
});

/** Runs `prepare` before the clients' first request, or now when they are there. */
export function prepareClients(prepare: () => Promise<unknown>) {
  if (clients) prepare().catch(noop);
  else preparations.push(prepare);
}

/** The request's own time begins once they are there. */
async function withClients<Result>(run: (all: Clients) => Promise<Result>): Promise<Result> {
  if (clients) return run(clients);
  const all = await within(TIMEOUTS.code, needClients(), () => {
    throw new Error('The clients take too long');
  }).catch((cause: unknown) => {
    // To the seller the connection is lost, and to the app nothing was sent.
    throw new UserError('Network Error', { cause });
  });
  return run(all);
}

const late = (name: 'api' | 'apiClient'): Client => ({
  get: (url, settings) => withClients((all) => all[name].get(url, settings)),
  delete: (url, settings) => withClients((all) => all[name].delete(url, settings)),
  post: (url, data, settings) => withClients((all) => all[name].post(url, data, settings)),
  put: (url, data, settings) => withClients((all) => all[name].put(url, data, settings)),
  patch: (url, data, settings) => withClients((all) => all[name].patch(url, data, settings)),
});

/** The shared client. It only ever speaks to the marketplace. */
export const api = late('api');

/** The second client, for three calls of the cashier: it waits longer and has no notice of its own. */
export const apiClient = late('apiClient');

/** Sends a form with files. A file that can't be read fails the request. */
export const sendForm = <Data>(...given: Parameters<Clients['sendForm']>): Answer<Data> =>
  withClients((all) => all.sendForm<Data>(...given));
