/*
 * Writes the buyers' reviews from the orders that are finished, with rating, text and date
 * following from an order's place among them, so the same orders give the same reviews.
 */
import { daysAgo } from '../clock.ts';
import type { Trade } from './account.types.ts';
import type { ProductReview } from './types.ts';

/** What a buyer wrote about a product. */
export type Review = ProductReview & { product_id: string; rating: number };

const TEXTS: Record<number, string[]> = {
  5: [
    'Barang sesuai foto, pengemasan rapi. Terima kasih!',
    'Kualitas bagus dan pengiriman cepat, pasti pesan lagi.',
    'Penjual ramah, dokumen pajak lengkap.',
  ],
  4: ['Bagus, hanya warnanya sedikit lebih gelap dari foto.', 'Sesuai pesanan, kurir agak lama.'],
  3: ['Cukup baik untuk harganya.'],
};
/**
 * Dealt out in turn; the fourteenth finished order starts over. A rating without an entry in TEXTS
 * would give a review without text.
 */
const RATINGS = [5, 5, 4, 5, 5, 3, 5, 5, 4, 5, 5, 5, 5];

/** Every line of a finished order has one. */
export function reviews(trade?: Trade): Review[] {
  const finished = (trade?.orders ?? []).filter(({ status_id }) =>
    [11, 20, 21].includes(status_id),
  );
  // The index counts finished orders, not products, so all lines of one order share rating, text
  // and date. The third order gets a 4 and, as 2 % 2 is 0, the first text for it.
  return finished.flatMap(({ products, buyer_name }, index) => {
    const rating = RATINGS[index % RATINGS.length] ?? 5;
    const texts = TEXTS[rating] ?? [];
    const review = texts[index % texts.length];
    return products.map(({ product_id, image }) => ({
      product_id,
      rating,
      review,
      buyer_name,
      updatedAt: daysAgo(index + 1),
      // Some buyers show what they got.
      assets: index % 3 === 0 ? [{ type: 'image', asset_ref: image }] : [],
    }));
  });
}
