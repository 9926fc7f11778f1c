import { Hono } from 'hono';
import { maps } from './maps.ts';
import type { Marketplace } from './marketplace.ts';
import { sites } from './sites/sites.ts';
import { storedFiles } from './storedFiles.ts';

/** What isn't the API: files, remote configuration, push messages, and web sites that the app opens. */
export function web(market: Marketplace) {
  const routes = new Hono();
  // Places and tiles go before the pages and files around them.
  routes.route('/', maps()).route('/', storedFiles(market)).route('/', sites(market));
  routes.get('/remote-config', (c) => c.json(market.state.remoteConfig));
  routes.get('/push-messages', (c) => {
    const { since, device } = c.req.query();
    return c.json(market.control.pushesSince(Number(since) || 0, device));
  });
  return routes;
}
