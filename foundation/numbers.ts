export const twoDigits = (number: number) => String(number).padStart(2, '0');

/** An Indonesian number without country code and leading zeros, as it stands after "+62". */
export function setPhoneNumber(number: string | number | null | undefined): string {
  return String(number ?? '')
    .replace(/^0+/, '')
    .replace(/^62/, '');
}

/**
 * A company's number as it is typed or pasted after "+62". Those of North Sumatra begin with 62
 * themselves (0622): only a longer one has the country code in front.
 */
export function typedPhoneNumber(text: string): string {
  const number = text.replace(/^0+/, '');
  return number.length > 10 ? setPhoneNumber(number) : number;
}

export function splitPhoneNumberWithStrip(number: string | number | null | undefined): string {
  const digits = setPhoneNumber(number);
  return `${digits.slice(0, 3)}-${digits.slice(3, 7)}-${digits.slice(7)}`;
}

export function virtualAccountFormat(text: string | null | undefined): string {
  return (text ?? '').match(/.{1,4}/gs)?.join(' ') ?? '';
}

/** A tax-invoice serial number as 000-00.00000000, as far as it is typed. */
export function formatNsfp(text: string | null | undefined): string {
  const digits = (text ?? '').replace(/\D/g, '').slice(0, 13);
  return digits.replace(/^(\d{3})(\d{1,2})(\d*)$/, (_, first, second, rest) =>
    rest ? `${first}-${second}.${rest}` : `${first}-${second}`,
  );
}

/** A tax number (NPWP) as 00.000.000.0-000.000, as far as it goes. */
export function formatNpwp(text: string | null | undefined): string {
  const digits = (text ?? '').replace(/\D/g, '').slice(0, 15);
  const before: Readonly<Record<number, string>> = { 2: '.', 5: '.', 8: '.', 9: '-', 12: '.' };
  return [...digits].map((digit, at) => (before[at] ?? '') + digit).join('');
}
