import { UserError } from '../../platform/userError';

/**
 * A request's path. Every value in it is one segment: an id from a link or a push message can
 * name a record, never another address.
 *
 *     path`/seller/documents/${type}`
 */
export function path(texts: TemplateStringsArray, ...values: unknown[]): string {
  return texts.reduce((whole, text, index) => whole + segment(values[index - 1]) + text);
}

function segment(value: unknown): string {
  const text = value === undefined || value === null ? '' : String(value);
  // Browsers resolve these two even when they are escaped. Nothing has such an id.
  if (text === '.' || text === '..') throw new UserError('Data tidak ditemukan.');
  return encodeURIComponent(text);
}

/** The path of an order, or of something about it. */
export const orderPath = (invoice: unknown, about = '') =>
  path`/seller/transaction/orders/${invoice}` + (about && `/${about}`);
