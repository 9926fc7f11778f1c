import type { ValidationResult } from '../../foundation/validators';

/** Nothing is said of a field before it was typed in. */
export function fieldMessage(
  text: string | undefined,
  label: string,
  check: (text: string) => ValidationResult,
): string {
  if (text === undefined) return '';
  return text ? check(text).message : `${label} wajib diisi`;
}
