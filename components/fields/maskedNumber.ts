import { digitsOf } from '../../foundation/text';
import type { Edit } from './edit';

/** How an amount is written: "Rp1.500.000", "11%". */
export type NumberMask = { prefix?: string; suffix?: string; delimiter?: string; max?: number };

/** "1.500.000,00" and "1500000.00" have them, "1.500.000" and "1.500.000,-" have none. */
const CENTS = /[.,]\d\d?\D*$/;

export function maskNumber(value: unknown, { prefix = '', suffix = '', delimiter }: NumberMask) {
  if (value === '' || value === null || value === undefined) return '';
  const whole = Math.abs(Math.trunc(Number(value)));
  if (!Number.isFinite(whole)) return '';
  const digits = String(whole);
  return prefix + (delimiter ? digits.replace(/\B(?=(\d{3})+$)/g, delimiter) : digits) + suffix;
}

/** A number too long to fit gives up its dots and blanks first; a full field takes no more. */
export function fittingDigits(text: string, shown: string, longest: number) {
  if (text.length <= longest) return text;
  const digits = digitsOf(text);
  return digits.length > longest && digitsOf(shown).length === longest
    ? shown
    : digits.slice(0, longest);
}

/** The typed amount; null when nothing is left, undefined when it is larger than allowed. */
export function readNumber({ before, entered, behind }: Edit, max = Number.MAX_SAFE_INTEGER) {
  // After a deletion "Rp1.50" is what is left of "Rp1.500": only what is new can be cents.
  const whole = digitsOf(behind) === '' ? entered.replace(CENTS, '') : entered;
  const digits = digitsOf(before + whole + behind);
  if (digits === '') return null;
  return Number(digits) > max ? undefined : Number(digits);
}
