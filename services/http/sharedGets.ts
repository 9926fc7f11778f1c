import axios, { AxiosError, type AxiosAdapter, type AxiosResponse } from 'axios';

declare module 'axios' {
  interface AxiosRequestConfig {
    /**
     * True for the GETs by which the marketplace changes something, false for the others that change
     * nothing the app reads.
     */
    writes?: boolean;
  }
}

const underWay = new Map<string, Promise<AxiosResponse>>();

/**
 * Sends through the given adapters. Two identical GETs at the same time are one request, unless
 * something was written since the first began: its answer may lack that.
 */
export function sharedGets(...adapters: ('xhr' | 'http' | 'fetch')[]): AxiosAdapter {
  return async (request) => {
    const send = () => axios.getAdapter(adapters, request)(request);
    const isGet = request.method === 'get';
    if (request.writes ?? !isGet) {
      underWay.clear();
      return send().finally(() => underWay.clear());
    }
    if (!isGet) return send();
    const { baseURL, url, params, headers, timeout } = request;
    const key = JSON.stringify([baseURL, url, params, headers, timeout]);
    const running = underWay.get(key);
    if (running) return copyFor(request, running);
    const answer = send().finally(() => {
      if (underWay.get(key) === answer) underWay.delete(key);
    });
    underWay.set(key, answer);
    return answer;
  };
}

/** Each caller reads an answer, or a failure, of its own request. */
async function copyFor(
  config: AxiosResponse['config'],
  running: Promise<AxiosResponse>,
): Promise<AxiosResponse> {
  try {
    return { ...(await running), config };
  } catch (error) {
    if (!(error instanceof AxiosError)) throw error;
    throw AxiosError.from(error, error.code, config, error.request, error.response);
  }
}
