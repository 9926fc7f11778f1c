/** How an amount is written: "Rp1.500.000", "11%". */
export type NumberMask = { prefix?: string; suffix?: string; delimiter?: string; max?: number };

const countDigits = (text: string) => text.replace(/\D/g, '').length;

export function maskNumber(value: unknown, { prefix = '', suffix = '', delimiter }: NumberMask) {
  if (value === '' || value === null || value === undefined) return '';
  const whole = Math.abs(Math.trunc(Number(value)));
  if (!Number.isFinite(whole)) return '';
  const digits = String(whole);
  return prefix + (delimiter ? digits.replace(/\B(?=(\d{3})+$)/g, delimiter) : digits) + suffix;
}

/** The digits that are meant: deleting a dot or the sign at the end deletes the digit before it. */
export function typedDigits(text: string, shown: string) {
  const digits = text.replace(/\D/g, '');
  const differs = [...text].findIndex((character, index) => character !== shown[index]);
  const place = differs < 0 ? text.length : differs;
  // Another number, pasted over this one, may be as much shorter.
  const isOneLess = shown.slice(0, place) + shown.slice(place + 1) === text;
  if (!isOneLess || digits.length !== countDigits(shown)) return digits;
  const before = countDigits(shown.slice(0, place));
  return digits.slice(0, Math.max(0, before - 1)) + digits.slice(before);
}

/** A number too long to fit gives up its dots and blanks first; a full field takes no more. */
export function fittingDigits(text: string, shown: string, longest: number) {
  if (text.length <= longest) return text;
  const digits = text.replace(/\D/g, '');
  return digits.length > longest && shown.length === longest ? shown : digits.slice(0, longest);
}

/** The typed amount; null when nothing is left, undefined when it is larger than allowed. */
export function readNumber(text: string, shown: string, max = Number.MAX_SAFE_INTEGER) {
  const digits = typedDigits(text, shown);
  if (digits === '') return null;
  return Number(digits) > max ? undefined : Number(digits);
}
