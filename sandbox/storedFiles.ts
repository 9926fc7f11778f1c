import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { drawPage } from './drawn.ts';
import type { Marketplace } from './marketplace.ts';

/** What a browser shows without running anything in it. */
const PICTURE = /^image\/(png|jpe?g|gif|webp)$/;
const MEDIA = /^((video|audio)\/|application\/(pdf|msword|vnd\.))/;

/** The files that records name. */
export function storedFiles({ state }: Marketplace) {
  const routes = new Hono();
  // A type that doesn't fit is never guessed.
  routes.use(async (c, next) => {
    await next();
    c.header('x-content-type-options', 'nosniff');
  });
  // Pictures of this folder go before those that were uploaded or are drawn.
  routes.get('/files/*', serveStatic({ root: './sandbox' }));
  // The fonts of the web sites are the app's.
  routes.get(
    '/files/:name{open-sans-.+}',
    serveStatic({ root: './node_modules/@fontsource/open-sans' }),
  );
  routes.get('/files/seed/:name{.+\\.(pdf|PDF)}', (c) => {
    const title = c.req.param('name').slice(0, -4).replaceAll('-', ' ');
    return c.body(drawPage(title), 200, { 'content-type': 'application/pdf' });
  });
  // Anyone may have uploaded them, also as a page that acts for the seller who opens it.
  routes.get('/files/:path{.+}', (c) => {
    const file = state.files[c.req.param('path')];
    if (!file) return c.text('No such file', 404);
    if (PICTURE.test(file.type)) return c.body(file.bytes, 200, { 'content-type': file.type });
    return c.body(file.bytes, 200, {
      'content-type': MEDIA.test(file.type) ? file.type : 'application/octet-stream',
      'content-disposition': 'attachment',
    });
  });
  return routes;
}
