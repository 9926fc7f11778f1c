import { createMarketplace, type SeedName } from '../sandbox/marketplace';
import { api, apiClient } from '../services/http/client';
import { beforeClock } from './time';

/**
 * Starts a marketplace in this process and leads all requests of the app to it. Its `control`
 * delays, refuses and drops them, and records what was asked.
 */
export function openMarketplace(seed: SeedName = 'seller') {
  const market = createMarketplace({ seed });
  const ask = async (input: RequestInfo | URL, init?: RequestInit) =>
    beforeClock(
      input,
      Promise.race([
        market.app.request(input instanceof URL ? input.href : input, init),
        timeout(input instanceof Request ? input.signal : init?.signal),
      ]),
    );
  for (const client of [api, apiClient]) {
    // Those of the store before, which a file's other tests may have opened.
    client.interceptors.request.clear();
    client.interceptors.response.clear();
    client.defaults.adapter = 'fetch';
    client.defaults.env = { ...client.defaults.env, fetch: ask };
  }
  globalThis.fetch = ask;
  return market;
}

/** Ends a request that takes too long for the app, as `fetch` does; the marketplace goes on with it. */
const timeout = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason), { once: true });
  });
