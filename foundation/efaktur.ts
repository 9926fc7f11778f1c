import { hasMembers } from './values';

/** How the automatic tax invoice (e-Faktur) of an order went. */
export type EFakturState = {
  isEFaktur: boolean;
  isEFakturSuccess: boolean;
  isEFakturCanceled?: boolean;
  /** Why it failed or was canceled. */
  eFakturMessage?: string;
};

type Outcome = { status?: unknown; log?: unknown };
type HistoryEntry = { id?: unknown; meta?: unknown };

const NONE: EFakturState = { isEFaktur: false, isEFakturSuccess: false };

/**
 * Reads the outcome that an order carries, or the step of its history that holds it: the first of
 * these that isn't empty.
 */
export function getEfakturStatus(...places: unknown[]): EFakturState {
  const value = places.find(hasMembers);
  if (!value) return NONE;
  const { id, meta } = value as HistoryEntry;
  if (!id) {
    const { status, log } = value as Outcome;
    return { ...stateOf(status, log), isEFakturCanceled: contains(status, 'canceled') };
  }
  const outcome = typeof meta === 'string' ? parsed(meta) : meta;
  if (!hasMembers(outcome)) return NONE;
  const { status_efaktur, message } = outcome as { status_efaktur?: unknown; message?: unknown };
  return { ...stateOf(status_efaktur, message), isEFakturCanceled: false };
}

function stateOf(status: unknown, log: unknown): EFakturState {
  const isEFakturSuccess = !hasMembers(log);
  return {
    isEFaktur: contains(status, 'otomatis'),
    isEFakturSuccess,
    eFakturMessage: isEFakturSuccess ? '' : getEFakturMessage(log),
  };
}

const contains = (text: unknown, part: string) => typeof text === 'string' && text.includes(part);

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The tax office answers "code: reason, code: reason": only the reasons are for the seller. */
export function getEFakturMessage(value: unknown): string {
  if (Array.isArray(value)) return value.join(', ');
  if (typeof value !== 'string') return '';
  if (!value.includes(':')) return value;
  return value
    .split(',')
    .map((piece) => piece.slice(piece.lastIndexOf(':') + 1).trim())
    .join(', ');
}
