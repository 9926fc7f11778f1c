import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';

/** A name that holds its content's hash never means another content. */
const HASHED = /[.-][0-9a-f]{32}\.\w+$/;

/** The browser app as it was built, with each of its own addresses. */
export function builtApp(folder: string) {
  const app = new Hono();
  const files = {
    root: folder,
    precompressed: true,
    onFound: (_path: string, c: Context) =>
      c.header(
        'cache-control',
        HASHED.test(c.req.path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ),
  };
  app.use(serveStatic(files));
  // A path without a file extension is one of the app's own addresses.
  app.get('*', async (c, next) => {
    if (/\.[^/]+$/.test(c.req.path)) return c.notFound();
    return serveStatic({ ...files, path: 'index.html' })(c, next);
  });
  return app;
}
