import { os } from '../platform/app/os';

/** Nothing given, or nothing in it. A text of blanks, 0 and false hold something. */
export function isEmpty(value: unknown): boolean {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value.length === 0;
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export function isNotEmpty(value: unknown): boolean {
  return !isEmpty(value);
}

export function deviceCheck(platform: 'ios' | 'android'): boolean {
  return platform === os;
}
