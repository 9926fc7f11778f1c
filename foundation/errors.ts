const NO_REPLY =
  'Maaf, terjadi kesalahan pada sistem yang tidak merespon, silakan coba sesaat lagi ya.';

export const NETWORK_ERROR = {
  TIMEOUT: { code: 504, message: NO_REPLY },
  BAD_REQUEST: { code: 400, message: NO_REPLY },
  NO_CONNECTION: {
    code: 502,
    message: 'Yah.. Koneksi Anda terputus, silakan perbaiki dan coba sesaat lagi ya.',
  },
  SERVER_ERROR: {
    code: 500,
    message: 'Maaf, sistem sedang mengalami gangguan, silakan coba sesaat lagi ya.',
  },
} as const;

/** The value at a path of members, nothing where the path breaks off. */
function at(record: unknown, ...path: string[]): unknown {
  let value = record;
  for (const key of path) {
    if (value === null || typeof value !== 'object') return undefined;
    value = (value as Record<string, unknown>)[key];
  }
  return value;
}

/** A text as it is; of a list of entries `{ field, value }` their texts, one after the other. */
function wordsOf(value: unknown): string | undefined {
  if (typeof value === 'string') return value;
  if (!Array.isArray(value)) return undefined;
  const words = value.map((entry: unknown) => wordsOf(at(entry, 'value') ?? entry));
  return words.filter(Boolean).join(', ') || undefined;
}

const isText = (words: string | undefined) => words !== undefined;

/**
 * What the seller reads of a failure, whatever was caught: an error of the HTTP client, a response,
 * a reply's body, a thrown error or a text. The server's own words come first, even empty ones.
 */
export function setErrorMessage(failure: unknown): string {
  const texts = [
    at(failure, 'response', 'data', 'data', 'message'),
    at(failure, 'response', 'data', 'meta', 'message'),
    at(failure, 'response', 'data', 'message'),
    at(failure, 'response', 'message'),
    at(failure, 'data', 'meta', 'message'),
    at(failure, 'meta', 'message'),
    at(failure, 'message'),
    failure,
  ];
  return texts.map(wordsOf).find(isText) ?? 'Oops!! Something Went Wrong';
}

/** The sign-in area's form of `setErrorMessage`: it looks in fewer places and skips empty texts. */
export function getErrorMessage(failure: unknown): string {
  const response = at(failure, 'response');
  const texts = response
    ? [at(response, 'data', 'meta', 'message'), at(response, 'data', 'message')]
    : [at(failure, 'meta', 'message'), at(failure, 'message'), failure];
  return texts.map(wordsOf).find(Boolean) ?? 'Something went wrong';
}

/** Whether it is an error of the HTTP client, which itself may not have come yet. */
export const isRequestError = (failure: unknown) => at(failure, 'isAxiosError') === true;

/**
 * Whether the server couldn't say anything about what it was asked: no answer, or a fault of its
 * own. Nobody knows then if it was done.
 */
export function isServerSilent(failure: unknown) {
  const hasAnswer = !isRequestError(failure) || Boolean(at(failure, 'response'));
  return !hasAnswer || Number(at(failure, 'response', 'status')) >= 500 || hasTimedOut(failure);
}

/**
 * Whether the waiting ended before the answer came, the app's own or that of a gateway: what was
 * asked for may still be done.
 */
export const hasTimedOut = (failure: unknown) =>
  ['ECONNABORTED', 'ETIMEDOUT'].includes(String(at(failure, 'code'))) ||
  [408, 504].includes(Number(at(failure, 'response', 'status')));

/** Whether the line broke before anything came back: what was asked for may be under way. */
export const isCutOff = (failure: unknown) =>
  isRequestError(failure) &&
  !at(failure, 'response') &&
  !at(failure, 'status') &&
  !hasTimedOut(failure);

/** What the marketplace itself said of its refusal; nothing where it said nothing. */
export function getRefusal(failure: unknown) {
  const meta = at(failure, 'response', 'data', 'meta') ?? at(failure, 'meta');
  return { code: at(meta, 'code') as number | undefined, message: wordsOf(at(meta, 'message')) };
}

/** The marketplace's own code for a refusal, whether it came as a reply or as a failed request. */
export const getRefusalCode = (failure: unknown) =>
  at(failure, 'response', 'data', 'meta', 'code') ?? at(failure, 'code');

export function getErrStatusCode(failure: unknown): number | string {
  const codes = [
    at(failure, 'response', 'data', 'data', 'status'),
    at(failure, 'response', 'data', 'meta', 'status'),
    at(failure, 'response', 'data', 'status'),
    at(failure, 'response', 'status'),
    at(failure, 'status'),
    at(failure, 'code'),
  ];
  return codes.find((code) => typeof code === 'number' || typeof code === 'string') ?? 500;
}

export { getErrStatusCode as setErrStatusCode };

export function handleNetworkError(code: unknown): string | undefined {
  return Object.values(NETWORK_ERROR).find((kind) => kind.code === code)?.message;
}

/**
 * A failure's text as the seller reads it. What is shown goes through here: when the marketplace
 * itself said nothing, the HTTP client has only its own English words.
 */
export function readable(message: string): string {
  if (message.startsWith('Network Error')) return NETWORK_ERROR.NO_CONNECTION.message;
  if (message.startsWith('timeout of')) return NETWORK_ERROR.TIMEOUT.message;
  if (message.startsWith('Request failed with')) return NETWORK_ERROR.SERVER_ERROR.message;
  return message;
}
