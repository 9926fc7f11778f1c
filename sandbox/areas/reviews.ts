/*
 * Shows the reviews of the seller's products: a rated product list, the spread of stars for one
 * product, and its reviews. Averages and counts are worked out from the account's reviews at each
 * request, so no stored total has to be kept in step.
 */
import type { Api } from '../marketplace.ts';
import { contains, ok, page, type Query } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import type { Product } from '../seed/products.ts';
import type { Review } from '../seed/reviews.ts';
import type { ProductRating } from '../seed/types.ts';
import { isInCategories } from './products.ts';

/** What buyers have written about the seller's products. */
export function reviews(api: Api) {
  const all = '/seller/review/product';

  api.get(all, (c) => {
    const query = c.req.query();
    const { products, reviews } = c.var.account;
    // Grouping once saves a search through all reviews for each product. Products without a review
    // are left out of the list.
    const written = Map.groupBy(reviews, ({ product_id }) => product_id);
    const rated = products
      .filter((product) => written.has(product._id))
      .map((product) => ({ product, rating: ratingOf(product, written.get(product._id) ?? []) }))
      .filter(({ product, rating }) => isWanted(product, rating, query));
    const rows = rated.map(({ rating }) => rating);
    return ok(c, page(c, 'rating', rows));
  });

  api.get(`${all}/:id`, (c) => {
    const written = about(c.var.account, c.req.param('id'));
    const total = written.length;
    const percents = [1, 2, 3, 4, 5].map((stars) => {
      const count = written.filter(({ rating }) => rating === stars).length;
      // Reviews of 5, 5 and 4 stars give 67 for five and 33 for four. Each share is rounded by
      // itself, so the sum can miss 100. The test for 0 avoids dividing by zero.
      return [`percent_${stars}`, total === 0 ? 0 : Math.round((count / total) * 100)];
    });
    return ok(c, { average: averageOf(written), total, ...Object.fromEntries(percents) });
  });

  api.get(`${all}/:id/reviews`, (c) => {
    const { rating: stars } = c.req.query();
    // An unknown product isn't refused; it simply has no reviews.
    const written = about(c.var.account, c.req.param('id')).filter(
      ({ rating }) => !stars || String(rating) === stars,
    );
    return ok(c, page(c, 'rating', written));
  });
}

const about = ({ reviews }: Account, id: string) =>
  reviews.filter(({ product_id }) => product_id === id);

/** To one decimal; 0 without any. */
export function averageOf(written: readonly Review[]) {
  // Stars of 5, 4 and 4 add up to 13; a third of that is 4.33, shown as 4.3.
  const sum = written.reduce((all, { rating }) => all + rating, 0);
  return written.length === 0 ? 0 : Math.round((sum / written.length) * 10) / 10;
}

function ratingOf({ _id, name, assets }: Product, written: Review[]): ProductRating {
  const ref = assets?.find(({ type }) => type === 'image')?.asset_ref;
  // Without an image the `asset` key is absent, because spreading undefined adds nothing.
  const shown = { _id, name, ...(ref && { asset: { ref } }) };
  return { ...shown, rating: averageOf(written), review_count: written.length };
}

/** "3" finds what has three stars and a part of the fourth. */
function isWanted(product: Product, { rating = 0 }: ProductRating, query: Query) {
  // The average has been rounded to one decimal by now: 3.96 has become 4 and is found under "4",
  // while 3.9 is under "3".
  return (
    contains(product.name, query.keyword) &&
    (!query.rating || String(Math.floor(rating)) === query.rating) &&
    isInCategories(product, query.category_id)
  );
}
