import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';

/** A name that holds its content's hash never means another content. */
const HASHED = /[.-][0-9a-f]{32}\.\w+$/;

/**
 * What the app's page may load: scripts and data from this address alone, pictures and sounds also
 * from files that it holds itself, other sites' pages in a frame. No other site may frame it.
 */
const POLICY = [
  "default-src 'self'",
  "connect-src 'self' blob: data:",
  "img-src 'self' https: blob: data:",
  "media-src 'self' blob: data:",
  "font-src 'self' data:",
  "style-src 'self' 'unsafe-inline'",
  'frame-src http: https: blob:',
  "frame-ancestors 'self'",
  "base-uri 'none'",
  "object-src 'none'",
].join('; ');

/** The browser app as it was built, with each of its own addresses. */
export function builtApp(folder: string) {
  const app = new Hono();
  const files = {
    root: folder,
    precompressed: true,
    onFound(path: string, c: Context) {
      const isKept = HASHED.test(c.req.path);
      c.header('cache-control', isKept ? 'public, max-age=31536000, immutable' : 'no-cache');
      if (/\.html(\.\w+)?$/.test(path)) c.header('content-security-policy', POLICY);
    },
  };
  app.use(serveStatic(files));
  // A path without a file extension is one of the app's own addresses.
  app.get('*', async (c, next) => {
    if (/\.[^/]+$/.test(c.req.path)) return c.notFound();
    return serveStatic({ ...files, path: 'index.html' })(c, next);
  });
  return app;
}
