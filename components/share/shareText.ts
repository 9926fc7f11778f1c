/*
 * Turns a product into its shop link and into the Indonesian sentence that invites to buy it. The
 * sentence comes in two layouts, which share the invitation and the price format. A missing name
 * or store becomes an empty text and a missing price 0.
 */
import { setCurrency } from '../../foundation/money';
import { convertToSlug } from '../../foundation/text';
import { config } from '../../platform/app/config';

export type SharedProduct = {
  _id?: string;
  name?: string;
  price_before_ppn?: number;
  seller?: { name?: string };
};

const INVITATION = 'Dapatkan sekarang juga di VornaUMKM!';

/** The product's page in the buyers' shop. */
export function productLink({ name, _id = '' }: SharedProduct) {
  // Escaping keeps an id with slashes in one path segment: `a/b` becomes `a%2Fb`.
  return `${config('BASE_URL_BUYER')}/product/${convertToSlug(name)}/${encodeURIComponent(_id)}`;
}

export function productMessage({ name = '', price_before_ppn = 0, seller }: SharedProduct) {
  const price = setCurrency(price_before_ppn);
  // The line break at the end puts a link appended to the text on its own line.
  return `Hai! Temukan ${name} seharga Rp. ${price} di Toko ${seller?.name ?? ''}. ${INVITATION} \n`;
}

/** The same as the sheet shows it. */
export function productPreview({ name = '', price_before_ppn = 0, seller }: SharedProduct) {
  // Starts a new line indented by ten spaces, once before the price and once before the
  // invitation.
  const start = `\n${' '.repeat(10)}`;
  const price = setCurrency(price_before_ppn);
  return `Hai! Temukan ${name} seharga Rp.${start}${price} di Toko ${seller?.name ?? ''}.${start}${INVITATION}`;
}
