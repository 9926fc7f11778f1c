/*
 * Lets a test in another process steer the marketplace by HTTP under `/control`. The handlers hold
 * no state: they unpack the body, call `market` or its `control`, and answer with the result or
 * `done`. `ownCallers` comes before all of them, and whatever they throw turns into a 400 with the
 * message.
 */
import { Hono } from 'hono';
import { ownCallers } from './callers.ts';
import type { Span } from './clock.ts';
import type { PushMessage, Rule } from './control.ts';
import { fields, input } from './input.ts';
import type { Marketplace, SeedName } from './marketplace.ts';
import type { Act } from './others/act.ts';

/** The operations of `market.control` for tests in another process. */
export function controlRoutes(market: Marketplace) {
  const { control } = market;
  const routes = new Hono().basePath('/control');
  const done = { done: true };
  routes.use(ownCallers);
  routes.onError((error, c) => c.json({ error: error.message }, 400));

  routes.post('/reset', async (c) => {
    // `fields` gives an empty record for a missing or unreadable body, so a reset without a body
    // passes `undefined` as the seed.
    const { seed } = (await fields(c)) as { seed?: SeedName };
    market.reset(seed);
    return c.json(done);
  });
  routes.post('/act', async (c) => {
    // The arguments go by position: `{"step": "signerFinishesDocument", "with": ["INV-1",
    // "invoice"]}` calls the step with those two. `with` is a reserved word and needs another name
    // here.
    const { step, with: rest = [] } = await c.req.json<{ step: keyof Act; with?: unknown[] }>();
    const take = market.act[step] as ((...rest: unknown[]) => unknown) | undefined;
    if (!take) return c.json({ error: `Nobody knows the step ${step}` }, 400);
    try {
      // JSON drops a field that is `undefined`, so a step without a result answers `null`.
      return c.json({ answer: take(...rest) ?? null });
    } catch (error) {
      return c.json({ error: String(error) }, 400);
    }
  });
  routes.post('/clock', async (c) => {
    const { to, ...span } = (await fields(c)) as Span & { to?: string };
    // A moment in `to` wins over a span; otherwise the remaining fields, such as `{ hours: 2 }`,
    // are the span.
    market.moveClock(to ?? span);
    return c.json(done);
  });
  routes.post('/sign-in', async (c) => {
    const { email } = (await fields(c)) as { email?: string };
    return c.json({ token: market.signIn(email) });
  });
  routes.get('/requests', (c) => c.json(control.requests()));
  routes.delete('/requests', (c) => {
    control.clearRequests();
    return c.json(done);
  });
  routes.get('/outbox', (c) => c.json(control.outbox()));
  routes.put('/route', async (c) => {
    const { method, path } = await input(c, { method: 'text', path: 'text' });
    // Hono keeps the body it has read, so it can be parsed a second time. Only `method` and `path`
    // are checked; the rule's other fields go in as sent.
    control.route({ ...(await c.req.json<Rule>()), method, path });
    return c.json(done);
  });
  routes.delete('/routes', (c) => {
    control.clearRoutes();
    return c.json(done);
  });
  routes.get('/remote-config', (c) => c.json(control.remoteConfig()));
  routes.put('/remote-config', async (c) => {
    // Values are merged: names that are not sent keep what they had.
    control.setRemoteConfig(await c.req.json<Record<string, string>>());
    return c.json(done);
  });
  routes.post('/push', async (c) => {
    const { message } = await input(c, { message: 'record' });
    control.push(message as PushMessage);
    return c.json(done);
  });
  return routes;
}
