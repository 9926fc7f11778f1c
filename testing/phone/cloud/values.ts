/*
 * Turns plain values into kind-tagged ones and back. Both directions recurse through lists and
 * maps, with the field helpers handling one object level and handing each entry back to the value
 * functions.
 */
import type { Fields } from '../../../platform/cloud/cloud.types.ts';
import { time } from '../../../sandbox/cloud.ts';

/** A value as the cloud's client reads and writes it: its kind, then itself. */
export type Value = {
  stringValue?: string;
  booleanValue?: boolean;
  /** Whole numbers come as texts. */
  integerValue?: string | number;
  doubleValue?: number;
  timestampValue?: string;
  nullValue?: null;
  arrayValue?: { values?: Value[] };
  mapValue?: { fields?: Record<string, Value> };
};

export function toValue(value: unknown): Value {
  if (value === null || value === undefined) return { nullValue: null };
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'boolean') return { booleanValue: value };
  // Must come before the number check: 3 becomes integerValue "3", while 1.5 falls through to
  // doubleValue.
  if (Number.isInteger(value)) return { integerValue: String(value) };
  if (typeof value === 'number') return { doubleValue: value };
  if (Array.isArray(value)) return { arrayValue: { values: value.map(toValue) } };
  // An object with a `$time` key is a time, so this must precede the map case, which would
  // otherwise nest it as fields.
  if ('$time' in (value as object)) return { timestampValue: String((value as Fields).$time) };
  return { mapValue: { fields: toFields(value as Fields) } };
}

export const toFields = (fields: Fields): Record<string, Value> =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, toValue(value)]));

export function fromValue(value: Value): unknown {
  if (value.mapValue) return fromFields(value.mapValue.fields);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(fromValue);
  if (value.timestampValue) return time(value.timestampValue);
  // Compared with undefined because a numeric 0 is falsy.
  if (value.integerValue !== undefined) return Number(value.integerValue);
  // `??` keeps an empty text, false and 0; only a null value ends as null, so undefined comes back
  // as null.
  return value.stringValue ?? value.booleanValue ?? value.doubleValue ?? null;
}

export const fromFields = (fields: Record<string, Value> = {}): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, fromValue(value)]));
