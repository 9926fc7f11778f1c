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

/** For callbacks that nobody gave, and for failures that change nothing. */
export function noop() {}
