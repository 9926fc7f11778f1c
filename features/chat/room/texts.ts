import { config } from '../../../platform/app/config';
import type { ReplyQuote } from '../types';

const SENT: Record<string, string> = {
  image: 'Mengirim gambar',
  product: 'Mengirim produk',
  document: 'Mengirim dokumen',
};

/** The line that shows in place of a quoted message. */
export function handleTextItemReply({ type = '', message }: ReplyQuote): string {
  return type === 'text' || type in SENT ? message || (SENT[type] ?? '') : '';
}

/** What the marketplace puts in the place of a message with forbidden words. */
export const isHidden = (text: string) =>
  text.includes('Pesan ini mengandung kata yang tidak diizinkan.');

/** The id of the product whose page on the buyers' site a text links to. */
export function linkedProduct(text: string): string | undefined {
  const sites = [config('MARKET_DOMAIN'), config('STAGING_MARKET_DOMAIN')].filter(Boolean);
  const [link = ''] = /https:[^\s?#]+/.exec(text) ?? [];
  // https://SITE/product/NAME/ID
  const isProduct = link.includes('product') && sites.some((site) => link.includes(site));
  return (isProduct && link.split('/')[5]) || undefined;
}

type DetailProduct = {
  product?: { id?: string; name?: string; price?: number | string; image?: string };
  message?: string;
};

/** What the text of a "detail_product" message says; nothing when it can't be read. */
export function detailProduct(text: string): DetailProduct | undefined {
  try {
    const [first] = JSON.parse(text) as (DetailProduct | null)[];
    return first?.product ? first : undefined;
  } catch {
    return undefined;
  }
}
