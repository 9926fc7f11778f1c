/** Here null is an answer of its own, "none"; where such a field is missing nobody knows. */
const NULL_TELLS = new Set([
  'parent_data',
  'phone_number',
  'shipping_insurance',
  'shipping_insurance_by_vorna',
  'valid_until',
]);

/**
 * The same without any null inside. The marketplace writes what it doesn't know as null, or leaves
 * it out: for the screens both are absent, and a list has no rows without anything in them.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    return value.filter((member) => member !== null).map(withoutNulls) as Value;
  }
  if (value === null || typeof value !== 'object') return value;
  const known = Object.entries(value).filter(([key, held]) => held !== null || NULL_TELLS.has(key));
  return Object.fromEntries(known.map(([key, held]) => [key, withoutNulls(held)])) as Value;
}
