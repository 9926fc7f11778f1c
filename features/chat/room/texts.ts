import { fileNameIn } from '../../../foundation/files';
import { config } from '../../../platform/app/config';
import type { ChatMessage, ReplyQuote } from '../types';

const SENT = {
  image: 'Mengirim gambar',
  product: 'Mengirim produk',
  document: 'Mengirim dokumen',
} as const;

const sentText = (kind = '') => (kind in SENT ? SENT[kind as keyof typeof SENT] : '');

/** The line that shows in place of a quoted message. */
export function handleTextItemReply({ type = '', message }: ReplyQuote): string {
  return type === 'text' || type in SENT ? message || sentText(type) : '';
}

/** The name that a sent file had. The store adds to it what tells it from others: "nota.pdf-m4vzhmo0". */
export function sentFileName(address: string): string {
  const stored = fileNameIn(address);
  try {
    return fileNameIn(decodeURIComponent(stored)).replace(/(\.\w+)-\w+$/, '$1');
  } catch {
    return stored;
  }
}

/** Stands for what came without a text. */
export function attachmentText({ type, messageType, document, location }: ChatMessage): string {
  if (document) return sentFileName(document) || SENT.document;
  if (location) return location.address || 'Lokasi';
  return sentText(type || messageType);
}

/** What a room's last message says in one line: an offer of a product is a record. */
export const lineOf = (text: string) => {
  const offer = detailProduct(text);
  return offer ? `${offer.message || SENT.product}` : text;
};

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
