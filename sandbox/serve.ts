import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import { builtApp } from './builtApp.ts';
import { createMarketplace, type Marketplace, type SeedName } from './marketplace.ts';
import { withLinksHere } from './sites/address.ts';

type Options = {
  /** 0 takes a free one. */
  port: number;
  /** The built browser app. */
  folder?: string;
  control?: boolean;
  seed?: SeedName;
};

export type Running = { url: string; market: Marketplace; close(): Promise<void> };

const OURS =
  /^\/(api|apiary|cloud|files|remote-config|push-messages|buyer|web-seller|outside|control)(\/|$)/;

/** The marketplace and the app on one address. */
export async function serve({ port, folder, control, seed }: Options): Promise<Running> {
  const market = createMarketplace({ control, seed });
  const site = new Hono<{ Bindings: HttpBindings }>();
  // Only a connection to be broken off comes here. Half an answer goes out first: when none came,
  // a browser quietly asks again.
  site.onError((_error, { env: { outgoing } }) => {
    outgoing.writeHead(200, { 'content-length': 2 });
    outgoing.write('{', () => outgoing.destroy());
    return RESPONSE_ALREADY_SENT;
  });
  site.use(async (c, next) => {
    if (folder && !OURS.test(c.req.path)) return next();
    return withLinksHere(await market.app.fetch(c.req.raw, c.env), new URL(c.req.url).origin);
  });
  if (folder) site.route('/', builtApp(folder));

  const server = createAdaptorServer({ fetch: site.fetch });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const address = server.address();
  const taken = address && typeof address === 'object' ? address.port : port;
  return {
    url: `http://127.0.0.1:${taken}`,
    market,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        // A page that is still open would keep its connections, and the server with them.
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
