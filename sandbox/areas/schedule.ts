/*
 * Reads and replaces the closing period of the request's account; both routes share the one record
 * in account.schedule.
 */
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { ok, Refusal } from '../reply.ts';

/** When the store is closed for a holiday. */
export function schedule(api: Api) {
  const path = '/seller/schedule/close';

  api.get(path, (c) => ok(c, c.var.account.schedule));

  api.post(path, async (c) => {
    const body = await input(c, { start_date: 'text?', end_date: 'text?', open_store: 'boolean' });
    const { start_date = '', end_date = '', open_store } = body;
    // A missing date parses to NaN, and a comparison with NaN is false, so it counts as no period.
    // Equal dates pass.
    const isPeriod = Date.parse(start_date) <= Date.parse(end_date);
    if (!open_store && !isPeriod) throw new Refusal('Tanggal libur tidak sesuai');
    c.var.account.schedule = {
      is_closed: !open_store,
      close_date: open_store ? [] : [start_date, end_date],
    };
    return ok(c);
  });
}
