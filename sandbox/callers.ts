import type { MiddlewareHandler } from 'hono';

const THIS_MACHINE = ['127.0.0.1', 'localhost', '[::1]'];

/**
 * Lets only the app's own page and tests through. Any web site that is open in the same browser
 * can send requests to this machine: it names itself as their origin, or is one whose own name
 * leads here.
 */
export const ownCallers: MiddlewareHandler = async (c, next) => {
  const { host, hostname } = new URL(c.req.url);
  const origin = c.req.header('origin');
  const isOwn = origin === undefined || origin.endsWith(`://${host}`);
  if (isOwn && THIS_MACHINE.includes(hostname)) return next();
  return c.json({ error: 'Only the app and its tests may call this address' }, 403);
};
