/*
 * Shows a lender's application page for one invoice and takes the application. Reading and sending
 * use the same address and the same lookup, so after a loan is added, the redirect back to that
 * address shows the notice that it was received.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { addLoan, financerOf, loansOf } from '../lending.ts';
import type { Marketplace } from '../marketplace.ts';
import { page } from './frame.ts';

/** A lender's own page for an application, at the address that the marketplace gives the app. */
export function lenders(market: Marketplace) {
  const routes = new Hono();
  const path = '/web-seller/pengajuan/:lender/:invoice';

  // Loans are matched by the order object itself, not by its invoice number, so a copy of an order
  // would count as not applied for.
  function find(c: Context) {
    const order = market.order(c.req.param('invoice') ?? '');
    const account = market.ownerOf(order);
    const lender = financerOf(c.req.param('lender'));
    const hasApplied = loansOf(account, 'invoice').some((one) => one.order === order);
    return { order, account, lender, hasApplied };
  }

  routes.get(path, (c) => {
    const { order, lender, hasApplied } = find(c);
    const content = hasApplied
      ? html`<p>Pengajuan untuk invoice ini sudah kami terima.</p>`
      : html`<p>Ajukan pinjaman untuk invoice ${order.invoice_number}.</p>
          <form method="post"><button>Kirim Pengajuan</button></form>`;
    return c.html(page('Situs mitra', lender?.name ?? 'Pemberi pinjaman', content));
  });

  routes.post(path, (c) => {
    const { order, account, lender, hasApplied } = find(c);
    // Sending the form again, or for an unknown lender, adds no loan and still redirects.
    if (lender && !hasApplied) {
      const { invoice_number, payment_term } = order;
      // A term of 45 is kept; one that is zero or not a number becomes 30.
      const tenor = Number(payment_term) || 30;
      addLoan(account, { invoice_number, kind: 'invoice', slug: lender.slug, tenor });
    }
    // Status 303 makes the browser fetch the page with GET, so a reload doesn't send the form
    // again.
    return c.redirect(c.req.path, 303);
  });
  return routes;
}
