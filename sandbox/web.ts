import { Hono } from 'hono';
import type { Marketplace } from './marketplace.ts';
import { sites } from './sites/sites.ts';
import { storedFiles } from './storedFiles.ts';

/** What isn't the API: files, remote configuration, push messages, and web sites that the app opens. */
export function web(market: Marketplace) {
  const routes = new Hono();
  routes.route('/', storedFiles(market)).route('/', sites(market));
  routes.get('/remote-config', (c) => c.json(market.state.remoteConfig));
  routes.get('/push-messages', (c) =>
    c.json(market.control.pushesSince(Number(c.req.query('since')) || 0)),
  );
  return routes;
}
