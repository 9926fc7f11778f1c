/** So long a request may take. */
export const TIMEOUTS = {
  api: 10_000,
  /** Patient, but a dead line mustn't keep a seller waiting for ever. */
  apiClient: 60_000,
  /** With the usual time a slow line could never send a few photos. */
  upload: 120_000,
  /** So long the first ones wait for the code that sends them, before their own time begins. */
  code: 30_000,
};
