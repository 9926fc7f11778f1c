import { digitsOf } from './text';

export const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Of stars, the half upwards: 4.25 reads "4.3". */
export const oneDecimal = (average = 0) => (Math.round(average * 10) / 10).toFixed(1);

/** "1.500" is 1500 here; the fraction of "1.5" stays. */
export const withoutThousandsDots = (text: string) => text.replace(/(\d)\.(?=\d{3}(?!\d))/g, '$1');

/** An Indonesian number without country code and leading zeros, as it is written after "+62". */
export function setPhoneNumber(number: string | number | null | undefined): string {
  return String(number ?? '')
    .replace(/^0+/, '')
    .replace(/^62/, '');
}

/**
 * The number without the zeros and country codes before it, however often they occur. Those
 * of North Sumatra begin with 62 themselves (0622): only a longer one has the country code.
 */
export function nationalNumber(number: string): string {
  const rest = number.replace(/^0+/, '');
  return rest.length > 10 && rest.startsWith('62') ? nationalNumber(rest.slice(2)) : rest;
}

const INTERNATIONAL = /^\D*(?:\+|00)\D*62/;

/** What a form holds of a number that is typed or pasted after "+62". */
export const typedPhoneNumber = (text: string): string =>
  nationalNumber(digitsOf(text.replace(INTERNATIONAL, '')));

/** What a form holds of a number that the marketplace keeps with its country code. */
export const storedPhoneNumber = (number: string | number | null | undefined): string =>
  typedPhoneNumber(String(number ?? '').replace(/^62/, ''));

export function splitPhoneNumberWithStrip(number: string | number | null | undefined): string {
  const digits = setPhoneNumber(number);
  return `${digits.slice(0, 3)}-${digits.slice(3, 7)}-${digits.slice(7)}`;
}

export function virtualAccountFormat(text: string | null | undefined): string {
  return (text ?? '').match(/.{1,4}/gs)?.join(' ') ?? '';
}

/** A tax-invoice serial number as 000-00.00000000, as far as it is typed. */
export function formatNsfp(text: string | null | undefined): string {
  const digits = digitsOf(text).slice(0, 13);
  return digits.replace(/^(\d{3})(\d{1,2})(\d*)$/, (_, first, second, rest) =>
    rest ? `${first}-${second}.${rest}` : `${first}-${second}`,
  );
}

/** A tax number (NPWP) as 00.000.000.0-000.000, as far as it goes. */
export function formatNpwp(text: string | null | undefined): string {
  const digits = digitsOf(text).slice(0, 15);
  const before: Readonly<Record<number, string>> = { 2: '.', 5: '.', 8: '.', 9: '-', 12: '.' };
  return [...digits].map((digit, at) => (before[at] ?? '') + digit).join('');
}
