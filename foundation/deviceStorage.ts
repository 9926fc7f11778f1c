import { storage } from '../platform/storage/storage';
import { isEmpty, noop } from './values';

export const VAR_STORAGE = {
  CHANGE_PASSWORD: '@MyApp:is-change-password',
  INCOME_BALANCE: '@MyApp:walkthrough-income-balance',
  FUND: '@MyApp:fund',
  ESIGN: '@MyApp:esign',
} as const;

/** Keeps a text on the device. What can't be kept is lost silently: these are hints, not records. */
export async function storeData(key: string, value: string): Promise<void> {
  await storage.set(key, value).catch(noop);
}

/** The kept text; nothing when there is none or it can't be read. */
export async function retrieveData(key: string): Promise<string | undefined> {
  return (await storage.get(key).catch(noop)) ?? undefined;
}

/** Rejects when the device refuses. */
export function removeAsyncData(key: string): Promise<void> {
  return storage.remove(key);
}

function textOf(value: unknown): string {
  if (value === null || value === undefined) throw new TypeError('Nothing to keep');
  if (value instanceof Date) return value.toISOString();
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

type Write = {
  key: string;
  value: unknown;
  onError?: (failure: unknown) => void;
  onComplete?: () => void;
};

export async function setCachedData({ key, value, onError = noop, onComplete = noop }: Write) {
  try {
    await storage.set(key, textOf(value));
  } catch (failure) {
    onError(failure);
  }
  onComplete();
}

type Read = {
  key: string;
  onSuccess: (text: string) => void;
  /** Gets "empty" when nothing is kept, else the failure, also one of `onSuccess`. */
  onError?: (failure: unknown) => void;
};

export async function getCachedData({ key, onSuccess, onError = noop }: Read) {
  try {
    const text = await storage.get(key);
    if (text === null || isEmpty(text)) onError('empty');
    else onSuccess(text);
  } catch (failure) {
    onError(failure);
  }
}
