import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import { noop } from '../../foundation/values';
import { config } from '../../platform/app/config';
import type { ApiResponse } from './reply';

export const apiConfig = { BASE_URL: config('BASE_URL') };

/** Requests of the older server: pass it as the call's settings. */
export const APIARY: AxiosRequestConfig = { baseURL: config('BASE_URL_APIARY') };

/** What every service function returns: the answer, unread. */
export type Answer<Data = unknown> = Promise<AxiosResponse<ApiResponse<Data>>>;

/** The few answers whose body is the record itself, without an envelope around it. */
export type BareAnswer<Body> = Promise<AxiosResponse<Body>>;

type Clients = typeof import('./client');
type Client = Pick<AxiosInstance, 'request' | 'get' | 'post' | 'put' | 'patch' | 'delete'>;

let clients: Clients | undefined;
let coming: Promise<Clients> | undefined;
const preparations: (() => Promise<unknown>)[] = [];

/** Loads the clients. The first screen shows without them, the first request waits for them. */
export function loadClients(): Promise<Clients> {
  coming ??= bring().catch((error: unknown) => {
    coming = undefined;
    // To the seller it is a request that didn't get through.
    throw Object.assign(new Error('Network Error', { cause: error }), { isAxiosError: true });
  });
  return coming;
}

async function bring() {
  // Their files load beside the clients' own, not after it. One that fails, as its code doesn't
  // come, is the next request's first.
  while (preparations[0]) {
    await preparations[0]();
    preparations.shift();
  }
  clients = await import('./client');
  return clients;
}

/** Runs `prepare` before the clients' first request, or now when they are there. */
export function prepareClients(prepare: () => Promise<unknown>) {
  if (clients) prepare().catch(noop);
  else preparations.push(prepare);
}

async function withClients<Result>(run: (all: Clients) => Promise<Result>): Promise<Result> {
  return run(clients ?? (await loadClients()));
}

function late(name: 'api' | 'apiClient'): Client {
  return {
    request: (settings) => withClients((all) => all[name].request(settings)),
    get: (url, settings) => withClients((all) => all[name].get(url, settings)),
    delete: (url, settings) => withClients((all) => all[name].delete(url, settings)),
    post: (url, data, settings) => withClients((all) => all[name].post(url, data, settings)),
    put: (url, data, settings) => withClients((all) => all[name].put(url, data, settings)),
    patch: (url, data, settings) => withClients((all) => all[name].patch(url, data, settings)),
  };
}

/** The shared client. It only ever speaks to the marketplace. */
export const api = late('api');

/** The second client, for three calls of the cashier: it waits longer and has no notice of its own. */
export const apiClient = late('apiClient');

/** Sends a form with files. A file that can't be read fails the request. */
export const sendForm = <Data>(...given: Parameters<Clients['sendForm']>): Answer<Data> =>
  withClients((all) => all.sendForm<Data>(...given));
