import type { Api } from '../marketplace.ts';
import { ok } from '../reply.ts';
import { BANNERS, FINANCING_DOCUMENTS, INFOS, RATING } from '../seed/dashboard.ts';

export function dashboard(api: Api) {
  api.get('/seller/banner', (c) => ok(c, BANNERS));
  api.get('/seller/info-dashboard', (c) => ok(c, INFOS));

  api.get('/seller/finance/my/document-check', (c) => {
    const documents = FINANCING_DOCUMENTS.map((type) => {
      const entry = c.var.account.documents.find((document) => document.type === type);
      return { type, status: Boolean(entry?.data?._id) };
    });
    const given = documents.filter(({ status }) => status).length;
    return ok(c, { progress: Math.round((100 * given) / documents.length), documents });
  });

  api.get('/seller/finance/rating', (c) => ok(c, c.var.account.traded ? RATING : {}));
  api.get('/seller/dashboard/rating', (c) =>
    ok(c, { seller_rating: c.var.account.traded ? 4.7 : 0 }),
  );
}
