import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import type { Marketplace } from './marketplace.ts';
import { storedFiles } from './storedFiles.ts';

/** The seller's site gives the app each page's content, which the app can save. */
const HAND_OVER =
  "<script>(window.ReactNativeWebView ?? parent).postMessage(document.body.innerHTML, '*')</script>";

/** What isn't the API: files, remote configuration, push messages, and web sites that the app opens. */
export function web(market: Marketplace) {
  const routes = new Hono();

  routes.route('/', storedFiles(market));
  routes.get('/remote-config', (c) => c.json(market.state.remoteConfig));
  routes.get('/push-messages', (c) =>
    c.json(market.control.pushesSince(Number(c.req.query('since')) || 0)),
  );
  for (const [site, name] of [
    ['/buyer', 'Situs pembeli'],
    ['/web-seller', 'Situs penjual'],
    ['/outside', 'Situs luar'],
  ] as const) {
    routes.get(`${site}/*`, (c) =>
      c.html(
        html`<!doctype html>
          <meta name="viewport" content="width=device-width" />
          <title>${name}</title>
          <div id="navbar">${name}</div>
          <div>
            <h1>${name}</h1>
            <p>${c.req.path.slice(site.length)}</p>
          </div>
          ${site === '/web-seller' ? raw(HAND_OVER) : ''}`,
      ),
    );
  }
  return routes;
}
