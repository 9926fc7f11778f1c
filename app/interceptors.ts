/*
 * Puts a request and a response interceptor on both clients, with the store as the source of the
 * token and the place where the session ends. A request takes its token as it leaves; when its
 * answer reports 401, `signOut` compares that token with the present one before it clears
 * anything. Failures still go on to the caller afterwards.
 */
import { isAxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { setLogoutSuccess } from '../core/session/profile';
import { setLogoutUser } from '../core/session/signIn';
import type { AppStore } from '../core/state/storeReference';
import { showSnackbar } from '../foundation/notices';
import { api, apiClient, session } from '../services/http/client';
import type { ApiResponse } from '../services/http/reply';
import { TIMEOUTS } from '../services/http/timeouts';

type Differences = { timeout: number; noticesDisturbance: boolean };

/** Signs every request of both clients and ends the session when the server no longer knows it. */
export function installInterceptors(store: AppStore) {
  // Asks the store on each call instead of keeping the token, so a new sign-in counts from the
  // next request on.
  session.token = () => store.getState().login.authToken;
  install(api, store, { timeout: TIMEOUTS.api, noticesDisturbance: true });
  install(apiClient, store, { timeout: TIMEOUTS.apiClient, noticesDisturbance: false });
}

function install(client: AxiosInstance, store: AppStore, differences: Differences) {
  const sign = (request: InternalAxiosRequestConfig) => {
    const token = session.token();
    if (token) request.headers.set('Authorization', `Bearer ${token}`);
    request.headers.set('prefix', 'seller');
    if (!request.headers.has('platform')) request.headers.set('platform', 'mobile');
    // Axios's own default is 0, no limit, which `||=` replaces with the client's timeout; a longer
    // one set by the caller stays.
    request.timeout ||= differences.timeout;
    return request;
  };
  // The request goes out at once, before whatever its caller renders next.
  client.interceptors.request.use(sign, undefined, { synchronous: true });

  // An error without a request config matches no token, so it can't end a session that is running.
  const signOut = (request: InternalAxiosRequestConfig | undefined) => {
    // A late answer to a former session says nothing about the one that runs now.
    const token = session.token();
    if (token && request?.headers.get('Authorization') !== `Bearer ${token}`) return;
    store.dispatch(setLogoutUser());
    store.dispatch(setLogoutSuccess());
  };

  client.interceptors.response.use(
    (response) => {
      const body = response.data as ApiResponse | undefined;
      // A refusal can also come inside a resolved answer, which is still returned for its caller
      // to read.
      if (body?.meta?.code === 401) signOut(response.config);
      return response;
    },
    (error: unknown) => {
      if (isAxiosError<ApiResponse | undefined>(error)) {
        const code = error.response?.data?.meta?.code;
        if (error.response?.status === 401 || code === 401) signOut(error.config);
        else if (code === 502 && differences.noticesDisturbance) noticeDisturbance();
      }
      // Without rejecting again, the failure would resolve as undefined for the caller.
      return Promise.reject(error);
    },
  );
}

function noticeDisturbance() {
  showSnackbar({
    text: 'Server sedang gangguan',
    duration: 'indefinite',
    action: { text: 'Tutup' },
  });
}
