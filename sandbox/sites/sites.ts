/*
 * Serves the pages of the sites around the app: lenders' applications, order documents, a store's
 * page, the messaging page and the general texts. Handlers look up accounts and sessions in the
 * market's state at each request, and show puts the page frame around their content. The
 * particular routes are registered ahead of the wildcard ones, because Hono lets the first handler
 * that answers win.
 */
import { type Context, Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';
import type { Marketplace } from '../marketplace.ts';
import { handOver, LETTERS, letter } from './documents.ts';
import { type Content, page } from './frame.ts';
import { lenders } from './lenders.ts';
import { TEXTS } from './texts.ts';

/**
 * The order matters: the first prefix that fits names the site, so the plain /outside must come
 * after /outside/info and /outside/market, which it would otherwise swallow.
 */
const SITES = {
  '/buyer': 'Situs pembeli',
  '/web-seller': 'Situs penjual',
  '/outside/info': 'Pusat informasi',
  '/outside/market': 'Situs marketplace',
  '/outside': 'Situs mitra',
};

function show(c: Context, title: string, content: Content | Promise<Content>) {
  const [, site] = Object.entries(SITES).find(([path]) => c.req.path.startsWith(path)) ?? [];
  return c.html(page(site ?? '', title, content));
}

/**
 * The web sites that the app opens. They come without a content policy, since the app puts scripts
 * into them.
 */
export function sites(market: Marketplace) {
  const { state } = market;
  const routes = new Hono();
  routes.route('/', lenders(market));

  // The app signs the seller in by a cookie, perhaps only after it has asked for the page's head.
  routes.get('/web-seller/document/:kind/:invoice', (c) => {
    // An unknown kind is turned away before the session is looked at, so it gets 404 whether or
    // not the seller is signed in.
    const title = LETTERS[c.req.param('kind')];
    if (!title) return c.text('No such document', 404);
    const email = state.sessions[getCookie(c, 'access_token') ?? ''];
    const account = state.accounts.find(({ user }) => user.email === email);
    if (!account) {
      // This page carries the hand-over script as well, so the app that waits for a message gets
      // one even without a session.
      return show(
        c,
        title,
        html`<p>Masuk lebih dahulu untuk melihat dokumen ini.</p>
          ${handOver}`,
      );
    }
    // Searches the signed-in seller's orders alone; another seller's invoice number ends in the
    // same 404 as one that doesn't exist.
    const order = account.orders.find((one) => one.invoice_number === c.req.param('invoice'));
    if (!order) return c.text('No such order', 404);
    return show(c, title, letter(c.req.param('kind'), order));
  });

  routes.get('/buyer/store/:id', (c) => {
    const account = state.accounts.find(({ user }) => user.seller?._id === c.req.param('id'));
    // The list stops at 20 products. Without an account it stays undefined and isn't used, since
    // the page then says that the store wasn't found.
    const names = account?.products.slice(0, 20).map(({ name }) => html`<li>${name}</li>`);
    return account
      ? show(
          c,
          account.user.seller?.name ?? 'Toko',
          html`<ul>
            ${names}
          </ul>`,
        )
      : show(c, 'Toko', html`<p>Toko ini tidak ditemukan.</p>`);
  });

  // The html helper escapes the text from the address, so a script tag in it is shown as letters.
  routes.get('/outside/whatsapp/*', (c) =>
    show(
      c,
      'Pesan ke bantuan',
      html`<p>Aplikasi pesan akan terbuka dengan teks ini:</p>
        <p><strong>${c.req.query('text')}</strong></p>`,
    ),
  );

  for (const site of Object.keys(SITES)) {
    routes.get(`${site}/*`, (c) => {
      // Texts are matched by the end of the path, so the same text can serve several sites; the
      // first fitting entry wins, and a path without one gets the sample page.
      const found = Object.entries(TEXTS).find(([path]) => c.req.path.endsWith(path));
      const [title, content] = found?.[1] ?? [
        'Halaman contoh',
        html`<p>Halaman ini ada di situs lain. Marketplace contoh ini tidak memuat isinya.</p>`,
      ];
      return show(c, title, content);
    });
  }
  return routes;
}
