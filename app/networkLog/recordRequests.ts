/*
 * Hooks into the two axios clients and reports each request to `networkLog`, once when it begins
 * and once when it ends. The id that the log gives at the beginning is kept under the request's
 * config object, by which the end finds it again.
 */
import {
  isAxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { networkLog } from '../../platform/reporting/networkLog';
import { api, apiClient } from '../../services/http/client';

/** Tells the log of each request and its answer. Returns the call that ends it. */
export function recordRequests() {
  const stops = [record(api), record(apiClient)];
  return () => {
    for (const stop of stops) stop();
  };
}

function record({ interceptors, getUri }: AxiosInstance) {
  // Weak, so that a request that never ends doesn't keep its config in memory.
  const running = new WeakMap<object, number>();

  const end = (config: InternalAxiosRequestConfig | undefined, response?: AxiosResponse) => {
    const id = config && running.get(config);
    // A request begun before recording started has no id here and is passed over.
    if (!id) return;
    const sent = { headers: config.headers.toJSON(), body: config.data };
    networkLog.end(id, { status: response?.status ?? 0, sent, received: response?.data });
  };

  const begin = (config: InternalAxiosRequestConfig) => {
    // Hides token values in the query: `?token=abc&page=2` is logged as `?token=***&page=2`.
    const address = getUri(config).replace(/([?&][^=&]*token=)[^&]*/gi, '$1***');
    const method = (config.method ?? 'get').toUpperCase();
    running.set(config, networkLog.begin({ method, address }));
    return config;
  };
  const request = interceptors.request.use(begin, undefined, { synchronous: true });
  const response = interceptors.response.use(
    (answer) => {
      end(answer.config, answer);
      return answer;
    },
    (error: unknown) => {
      // The error is only noted and then rejected again, so the caller still has to handle it.
      if (isAxiosError(error)) end(error.config, error.response);
      return Promise.reject(error);
    },
  );
  return () => {
    interceptors.request.eject(request);
    interceptors.response.eject(response);
  };
}
