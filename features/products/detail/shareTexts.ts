import { setCurrency } from '../../../foundation/money';
import { asText } from '../../../foundation/text';
import { config } from '../../../platform/app/config';
import type { ProductDetail } from '../../../services/types/product';

/** Unlike that of other links it keeps each blank, and the hyphens of the name. */
const convertSlug = (name?: string) =>
  asText(name)
    .toLowerCase()
    .replaceAll(' ', '-')
    .replaceAll(/[^\w-]/g, '');

/** The texts by which a seller shares a product, with its page in the buyers' shop. */
export function shareTexts({ _id = '', name, price_before_ppn = 0 }: ProductDetail, store = '') {
  const link = `${config('BASE_URL_BUYER')}/product/${convertSlug(name)}/${encodeURIComponent(_id)}`;
  const text = (beforePrice: string) =>
    `Hai! Temukan ${name ?? ''} seharga Rp.${beforePrice}${setCurrency(price_before_ppn)} di Toko ${store}. Dapatkan sekarang juga di VornaUMKM!`;
  return {
    link,
    preview: text(''),
    message: `${text(' ')} \n`,
    copied: `${text('\n    ')} \n ${link}`,
  };
}
