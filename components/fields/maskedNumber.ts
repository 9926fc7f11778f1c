/** How an amount is written: "Rp1.500.000", "11%". */
export type NumberMask = { prefix?: string; suffix?: string; delimiter?: string; max?: number };

/** "1.500.000,00" and "1500000.00" have them, "1.500.000" and "1.500.000,-" have none. */
const CENTS = /[.,]\d\d?\D*$/;

const digitsOf = (text: string) => text.replace(/\D/g, '');

export function maskNumber(value: unknown, { prefix = '', suffix = '', delimiter }: NumberMask) {
  if (value === '' || value === null || value === undefined) return '';
  const whole = Math.abs(Math.trunc(Number(value)));
  if (!Number.isFinite(whole)) return '';
  const digits = String(whole);
  return prefix + (delimiter ? digits.replace(/\B(?=(\d{3})+$)/g, delimiter) : digits) + suffix;
}

/** Where a text begins to differ from the one that was shown. */
function changedFrom(text: string, shown: string) {
  const place = [...text].findIndex((character, index) => character !== shown[index]);
  return place < 0 ? text.length : place;
}

/** The digits that are meant: deleting a dot or the sign at the end deletes the digit before it. */
export function typedDigits(text: string, shown: string) {
  const digits = digitsOf(text);
  const place = changedFrom(text, shown);
  // Another number, pasted over this one, may be as much shorter.
  const isOneLess =
    text.length < shown.length && shown.slice(0, place) + shown.slice(place + 1) === text;
  if (!isOneLess || digits.length !== digitsOf(shown).length) return digits;
  const before = digitsOf(shown.slice(0, place)).length;
  return digits.slice(0, Math.max(0, before - 1)) + digits.slice(before);
}

/** A number too long to fit gives up its dots and blanks first; a full field takes no more. */
export function fittingDigits(text: string, shown: string, longest: number) {
  if (text.length <= longest) return text;
  const digits = digitsOf(text);
  return digits.length > longest && shown.length === longest ? shown : digits.slice(0, longest);
}

/** After a deletion "Rp1.50" is what is left of "Rp1.500": only what is new can be cents. */
function withoutCents(text: string, shown: string) {
  const cents = text.search(CENTS);
  return cents < changedFrom(text, shown) ? text : text.slice(0, cents);
}

/** The typed amount; null when nothing is left, undefined when it is larger than allowed. */
export function readNumber(text: string, shown: string, max = Number.MAX_SAFE_INTEGER) {
  const digits = typedDigits(withoutCents(text, shown), shown);
  if (digits === '') return null;
  return Number(digits) > max ? undefined : Number(digits);
}
