/*
 * Reads the account's notifications and marks them as read. The items stay in one array; `listOf`
 * splits them into the two lists whenever a request needs that, so the lists and the unread counts
 * follow the same rule. Marking changes the `hasRead` flag on the stored items, which later counts
 * then see.
 */
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { ok, page, refuse } from '../reply.ts';
import { orderPage } from '../seed/notifications.ts';
import type { NotificationItem } from '../seed/types.ts';

/** There are two lists; whatever isn't about an order is in the second. */
const listOf = ({ type }: NotificationItem) => (type === 'transaction' ? 'transaction' : 'update');

export function notifications(api: Api) {
  api.get('/notification/last-notification', (c) => ok(c, c.var.account.notifications.slice(0, 1)));

  api.get('/seller/notification-center', (c) => {
    // Without a type the order list is served. A type other than the two names matches nothing and
    // gives an empty page.
    const wanted = c.req.query('type') ?? 'transaction';
    const list = c.var.account.notifications.filter((item) => listOf(item) === wanted);
    const { docs, paginator } = page(c, 'docs', list);
    // The page counts go out under other names here; the rest of the paginator passes through as
    // it is.
    const { pageCount, itemCount, ...paging } = paginator;
    return ok(c, { docs, totalDocs: itemCount, totalPages: pageCount, ...paging });
  });

  api.get('/seller/notification-center/count-unread', (c) => {
    const unread = c.var.account.notifications.filter(({ hasRead }) => !hasRead);
    // The order count is what remains: 5 unread with 2 updates gives 3 transactions.
    const update = unread.filter((item) => listOf(item) === 'update').length;
    return ok(c, { total: unread.length, transaction: unread.length - update, update });
  });

  api.get('/seller/notification-center/:id/mark-read', (c) => {
    const item = c.var.account.notifications.find(({ id }) => id === c.req.param('id'));
    if (!item) return refuse(c, 'Notifikasi tidak ditemukan');
    item.hasRead = true;
    return ok(c);
  });

  api.put('/seller/notification-center/reset-read', (c) => {
    for (const item of c.var.account.notifications) item.hasRead = true;
    return ok(c);
  });

  /** A tap on a push message; one about an order gives the order's number, another may give none. */
  api.put('/seller/notification-history/:id{.*}', async (c) => {
    await input(c, { mobile: 'boolean', type: 'text?' });
    const id = c.req.param('id');
    for (const item of c.var.account.notifications) {
      // The value may be an item's own id or an order number, so both are tried. Several items
      // about one order are all marked, and no match is still answered with success.
      if (item.id === id || item.url === orderPage(id)) item.hasRead = true;
    }
    return ok(c);
  });
}
