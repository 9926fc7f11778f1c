/** A server's value where a text belongs: a number as it reads, anything else as ''. */
export function asText(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

export const digitsOf = (value: unknown): string => asText(value).replace(/\D/g, '');

const UNSEEN = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/** The text as one sees it: chats and web pages add marks without a width to what is copied. */
export const seenText = (text: string) => text.replace(UNSEEN, '').replace(/[\u00a0\u202f]/g, ' ');

/** The words that are meant: phones add a blank after each one they suggest. */
export function tidy(text: string): string {
  const words = text.trim();
  // Of several lines blanks are the layout, as of a list.
  return /[\r\n]/.test(words) ? words : words.replace(/\s+/g, ' ');
}

export function textDelimiter(text: string | null | undefined, limit = 100): string {
  if (!text) return '';
  return text.slice(0, limit) + (text.length >= limit ? '...' : '');
}

export function capitalizeFirstLetter(value: string): string {
  const text = asText(value);
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

export function convertToSlug(text: string | null | undefined): string {
  return (text ?? '')
    .toLowerCase()
    .replace(/[^\w ]/g, '')
    .replace(/ +/g, '-');
}

const WEIGHT_UNITS: Readonly<Record<string, string>> = { kg: 'Kilogram', gram: 'Gram' };

export function getLabelWeight(unit: string): string | undefined {
  return WEIGHT_UNITS[unit];
}

type Named = { name?: string | null } | null;
type AddressOwner = {
  seller?: { address?: string | null; zipcode?: string | number | null } | null;
  profile?: { district?: Named; city?: Named; province?: Named } | null;
};
type ShippingAddress = {
  district?: string | null;
  city?: string | null;
  province?: string | null;
  zipcode?: string | number | null;
};

// A missing piece leaves its comma.
const inOneLine = (pieces: readonly unknown[]) => pieces.map((piece) => piece ?? '').join(', ');

export function getSellerAddress(user: AddressOwner | null | undefined): string {
  const { seller, profile } = user ?? {};
  return inOneLine([
    seller?.address,
    profile?.district?.name,
    profile?.city?.name,
    profile?.province?.name,
    seller?.zipcode,
  ]);
}

export function getShippingAddress(address: ShippingAddress | null | undefined): string {
  return inOneLine([address?.district, address?.city, address?.province, address?.zipcode]);
}
