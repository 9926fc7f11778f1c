import { fetch } from 'expo/fetch';

// The phone's own `fetch` hands an answer over when it has ended.
export const streamFetch: (
  url: string,
  init?: { headers?: Record<string, string> },
) => Promise<{
  ok: boolean;
  body: ReadableStream<Uint8Array> | null;
}> = fetch;
