/*
 * Sums up the account's orders, documents and reviews for the seller's start page. The figures are
 * worked out anew on each request and nothing is stored. The two buyer reports share one grouping
 * by buyer and differ in the total they sort by and show. Banners and notices are fixed lists.
 */
import { isWithin } from '../clock.ts';
import type { Api } from '../marketplace.ts';
import { ok, page, type Query } from '../reply.ts';
import type { Account } from '../seed/account.types.ts';
import { BANNERS, FINANCING_DOCUMENTS, INFOS, RATING } from '../seed/dashboard.ts';
import { averageOf } from './reviews.ts';

export function dashboard(api: Api) {
  /** What waits for the seller, by kind. */
  api.get('/seller/dashboard', (c) => {
    // One figure may cover several order statuses; orders whose status isn't listed below appear
    // in no figure.
    const count = (...statuses: number[]) =>
      c.var.account.orders.filter(({ status_id }) => statuses.includes(status_id)).length;
    return ok(c, {
      new_orders: count(3, 8),
      need_deliver: count(5, 36, 37),
      need_bill: count(7, 31, 32),
      rejected_bills: count(29),
      change_requests: count(30),
    });
  });

  api.get('/seller/banner', (c) => ok(c, BANNERS));
  api.get('/seller/info-dashboard', (c) => ok(c, INFOS));

  api.get('/seller/finance/my/document-check', (c) => {
    const documents = FINANCING_DOCUMENTS.map((type) => {
      const entry = c.var.account.documents.find((document) => document.type === type);
      // An entry without data counts as not given, just like a missing entry.
      return { type, status: Boolean(entry?.data?._id) };
    });
    const given = documents.filter(({ status }) => status).length;
    // With three of four documents given, this is 75. The list of documents must not be empty, or
    // the division has no result.
    return ok(c, { progress: Math.round((100 * given) / documents.length), documents });
  });

  // Without reviews the answer is an empty object rather than a rating.
  api.get('/seller/finance/rating', (c) => ok(c, c.var.account.reviews.length > 0 ? RATING : {}));
  api.get('/seller/dashboard/rating', (c) =>
    ok(c, { seller_rating: averageOf(c.var.account.reviews) }),
  );

  const reports = [
    ['top-purchase', 'amount'],
    ['total-transaction', 'total_invoice'],
  ] as const;
  // The second name is both the sort key and the field shown, so top-purchase gives rows with
  // buyer_name and amount, largest first.
  for (const [report, total] of reports) {
    api.get(`/seller/dashboard/${report}`, (c) => {
      const buyers = buyersOf(c.var.account, c.req.query());
      const rows = buyers
        .toSorted((a, b) => b[total] - a[total])
        .map((buyer) => ({ buyer_name: buyer.buyer_name, [total]: buyer[total] }));
      return ok(c, page(c, 'orders', rows));
    });
  }
}

/** What each buyer ordered in the days asked for. */
function buyersOf({ orders }: Account, { start_date, end_date }: Query) {
  // Filtering comes before grouping, so a buyer without orders in those days gets no row. Buyers
  // are told apart by name, so equal names share one row.
  const buyers = Map.groupBy(
    orders.filter(({ createdAt }) => isWithin(createdAt, start_date, end_date)),
    ({ buyer_name }) => buyer_name,
  );
  // Orders of 100 and 250 by one buyer become an amount of 350 and a total_invoice of 2.
  return Array.from(buyers, ([buyer_name, theirs]) => ({
    buyer_name,
    amount: theirs.reduce((sum, { price_total_buyer }) => sum + price_total_buyer, 0),
    total_invoice: theirs.length,
  }));
}
