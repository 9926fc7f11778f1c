import type { MiddlewareHandler } from 'hono';
import { matchedRoutes } from 'hono/route';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { fields } from './input.ts';
import type { Env, Marketplace } from './marketplace.ts';
import { refuse } from './reply.ts';

/** As `fetch` throws it, for callers in the same process; over HTTP `serve.ts` breaks off. */
export const broken = new TypeError('Network Error');

/** Paths that a signed-out seller may ask for. */
const OPEN = [
  '/login',
  '/login-google',
  '/register',
  '/activate-account',
  '/check-activation',
  '/forgot-password',
  '/reset-password',
  '/user/tnc/content',
  '/user/tnc/full-content',
  '/user/tnc/register',
];

type Middleware = MiddlewareHandler<Env>;

const within = (path: string) => path.replace(/^\/api(ary)?/, '');

export const logRequests =
  (market: Marketplace): Middleware =>
  async (c, next) => {
    market.control.log(c, within(c.req.path), await fields(c));
    await next();
  };

export const applyRules =
  (market: Marketplace): Middleware =>
  async (c, next) => {
    const rule = market.control.ruleFor(c.req.method, within(c.req.path));
    if (!rule) return next();
    if (rule.delayMs) await new Promise((resolve) => setTimeout(resolve, rule.delayMs));
    if (rule.drop) throw broken;
    if (rule.status !== undefined || rule.refuse !== undefined) {
      const code = rule.code ?? rule.status ?? 400;
      const message = rule.refuse ?? 'Terjadi kesalahan pada server';
      const status = (rule.status ?? 200) as ContentfulStatusCode;
      return c.json({ meta: { code, success: false, message }, data: null }, status);
    }
    await next();
    if (rule.withoutData) {
      const { meta } = (await c.res.json()) as { meta: unknown };
      c.res = c.json({ meta });
    }
  };

export const signedIn =
  (market: Marketplace): Middleware =>
  async (c, next) => {
    // What nothing answers is refused by name, not as a lost session.
    const isAnswered = matchedRoutes(c).some(({ method }) => method === c.req.method);
    if (!isAnswered || OPEN.includes(within(c.req.path))) return next();
    const token = c.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
    const email = market.state.sessions[token];
    const account = market.state.accounts.find(({ user }) => user.email === email);
    if (!account) return refuse(c, 'Sesi Anda telah berakhir, silakan masuk kembali', 401);
    c.set('account', account);
    await next();
  };
