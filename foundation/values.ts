/** True for nothing, a blank text and an empty list; {}, 0 and false are not empty. */
export function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value.trim() === '';
  return typeof value === 'object' && 'length' in value && value.length === 0;
}

export function isNotEmpty<Value>(value: Value): value is NonNullable<Value> {
  return !isEmpty(value);
}

/** Whether a record or a list holds anything. */
export const hasMembers = (value: unknown) => Object.keys(value ?? {}).length > 0;

/** The same without any null inside, so that what the server doesn't know reads as absent. */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    return value.filter((member) => member !== null).map(withoutNulls) as Value;
  }
  if (value === null || typeof value !== 'object') return value;
  const known = Object.entries(value).filter(([, member]) => member !== null);
  return Object.fromEntries(known.map(([key, member]) => [key, withoutNulls(member)])) as Value;
}

/** For callbacks that nobody gave, and for failures that change nothing. */
export function noop() {}
