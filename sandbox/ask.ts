/*
 * Builds a function that passes requests straight to the marketplace's app and flattens the JSON
 * answer into status, code, message and data.
 */
import type { Marketplace } from './marketplace.ts';

/** Asks as the app does, signed in unless told otherwise; for this folder's tests. */
export function asker(market: Marketplace, signedIn = true) {
  return async (
    method: string,
    path: string,
    body?: Record<string, unknown> | FormData,
    headers: Record<string, string> = {},
  ) => {
    const authorization = signedIn ? `Bearer ${market.signIn()}` : '';
    // A form goes out unchanged and without a content type here, because the request must add the
    // multipart boundary itself.
    const json = body && !(body instanceof FormData);
    const answer = await market.app.request(`/api${path}`, {
      method,
      body: json ? JSON.stringify(body) : body,
      headers: { authorization, ...(json && { 'content-type': 'application/json' }), ...headers },
    });
    const { meta, data } = await answer.json();
    return { status: answer.status, code: meta.code, message: meta.message, data };
  };
}
