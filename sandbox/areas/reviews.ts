import type { Api } from '../marketplace.ts';
import { ok, page } from '../reply.ts';
import type { Account } from '../state.ts';

/** What buyers have written about one product. */
export function reviews(api: Api) {
  const product = '/seller/review/product/:id';

  api.get(product, (c) => {
    const written = about(c.var.account, c.req.param('id'));
    const total = written.length;
    const sum = written.reduce((all, { rating }) => all + rating, 0);
    const average = total === 0 ? 0 : Math.round((sum / total) * 10) / 10;
    const percents = [1, 2, 3, 4, 5].map((stars) => {
      const count = written.filter(({ rating }) => rating === stars).length;
      return [`percent_${stars}`, total === 0 ? 0 : Math.round((count / total) * 100)];
    });
    return ok(c, { average, total, ...Object.fromEntries(percents) });
  });

  api.get(`${product}/reviews`, (c) => {
    const { items, paginator } = page(about(c.var.account, c.req.param('id')), c.req.query());
    return ok(c, { rating: items, paginator });
  });
}

const about = ({ reviews }: Account, id: string) =>
  reviews.filter(({ product_id }) => product_id === id);
