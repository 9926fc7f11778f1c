/*
 * Records a request for an order report and lists the reports so far. The matching orders are
 * chosen when the report is asked for, and their invoice numbers are stored with it.
 */
import { nowText } from '../clock.ts';
import { input } from '../input.ts';
import type { Api } from '../marketplace.ts';
import { findOrders } from '../orderList.ts';
import { ok, page } from '../reply.ts';

/** Reports of the seller's orders; `market.act.reportIsReady()` prepares the one asked for. */
export function reports(api: Api) {
  api.post('/seller/export/orders', async (c) => {
    const wanted = await input(c, {
      keyword: 'text?',
      start_date: 'text',
      end_date: 'text',
      type: 'number?',
      status: 'number?',
    });
    const { account } = c.var;
    // Dates are compared as text with both ends included, so they must be in the same sortable
    // form as `createdAt`.
    const found = findOrders(account.orders, {
      keyword: wanted.keyword,
      type: wanted.type?.toString(),
      status: wanted.status?.toString(),
    }).filter(({ createdAt }) => createdAt >= wanted.start_date && createdAt <= wanted.end_date);
    account.reports.unshift({
      created_at: nowText(),
      status_name: 'Diproses',
      invoices: found.map(({ invoice_number }) => invoice_number),
    });
    return ok(c);
  });

  api.get('/seller/export', (c) => {
    // The invoice numbers stay in the account and are left out of the reply.
    const rows = c.var.account.reports.map(({ invoices: _invoices, ...entry }) => entry);
    return ok(c, page(c, 'exports', rows));
  });
}
