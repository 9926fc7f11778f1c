/** So long a request may take, code that it waits for included. */
export const TIMEOUTS = {
  api: 10_000,
  /** Patient, but a dead line mustn't keep a seller waiting for ever. */
  apiClient: 60_000,
  /** With the usual time a slow line could never send a few photos. */
  upload: 120_000,
};
