import { type AddressInfo } from 'node:net';
import { serve as listen } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { createMarketplace, type Marketplace, type SeedName } from './marketplace.ts';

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
  /^\/(api|apiary|files|remote-config|push-messages|buyer|web-seller|outside|control)(\/|$)/;

/** The marketplace and the app on one address. */
export async function serve({ port, folder, control, seed }: Options): Promise<Running> {
  const market = createMarketplace({ control, seed });
  const page = folder ? singlePage(folder) : market.app;
  const { server, address } = await new Promise<{
    server: ReturnType<typeof listen>;
    address: AddressInfo;
  }>((resolve, reject) => {
    const server = listen(
      {
        port,
        hostname: '127.0.0.1',
        fetch: (request, env) => {
          const ours = OURS.test(new URL(request.url).pathname);
          return (ours ? market.app : page).fetch(request, env);
        },
      },
      (address) => resolve({ server, address }),
    );
    server.once('error', reject);
  });
  return {
    url: `http://127.0.0.1:${address.port}`,
    market,
    close: () => new Promise((resolve) => server.close(() => resolve())),
  };
}

/** A path without a file extension is one of the app's own addresses. */
function singlePage(folder: string) {
  const site = new Hono();
  site.use(serveStatic({ root: folder }));
  site.get('*', async (c, next) => {
    if (/\.[^/]+$/.test(c.req.path)) return c.notFound();
    return serveStatic({ root: folder, path: 'index.html' })(c, next);
  });
  return site;
}
