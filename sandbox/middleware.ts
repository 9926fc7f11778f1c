/*
 * Logs a request, bends or breaks its answer by a rule, and then finds the seller behind its
 * bearer token. `createMarketplace` mounts the three steps in that order for both APIs, so a
 * request is logged even if a rule drops it, and a rule also takes hold for somebody signed out.
 * Paths lose their API prefix first, so one rule or open path serves both.
 */
import type { MiddlewareHandler } from 'hono';
import { matchedRoutes } from 'hono/route';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Rule } from './control.ts';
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
    // The caller fails at once, while the handler still runs after `delayMs` or 3000 ms, so its
    // effect comes when the caller has already given up.
    if (rule.drop === 'early') {
      // A refusal reaches nobody either.
      setTimeout(() => next().catch(() => undefined), rule.delayMs ?? EARLY_MS);
      throw broken;
    }
    if (rule.delayMs) await new Promise((resolve) => setTimeout(resolve, rule.delayMs));
    // `answerError` compares by identity and rethrows this very object; a new error would be
    // answered as a 500 instead.
    if (rule.drop === true) throw broken;
    // Waits for the caller to abort, then 5000 ms more; without an abort the request hangs here.
    if (rule.drop === 'late') await someTimeAfter(c.req.raw.signal);
    if (rule.page) {
      const status = rule.status as ContentfulStatusCode | undefined;
      return rule.page === 'record' ? c.json(RECORD, status) : c.html(PAGE, status);
    }
    if (rule.status !== undefined || rule.refuse !== undefined) {
      const { refuse: message = 'Terjadi kesalahan pada server', status = 200, meta } = rule;
      return refuse(c, message, rule.code ?? rule.status, { status, meta });
    }
    await next();
    // The handler has done its work by now, so its change stays although the caller sees a
    // failure; `cut` also lays a rule that drops the requests after it.
    if (rule.drop === 'cut') market.control.route({ method: '*', path: '/*', drop: true });
    if (rule.drop === 'after' || rule.drop === 'cut') throw broken;
    // `in` lets a rule lay `data: null` over an answer, which a check for truth would pass over.
    if (rule.withoutData || 'data' in rule) {
      const answer: unknown = await c.res.json();
      c.res = c.json(changed(answer, rule));
    }
  };

const PAGE = '<!doctype html><title>Sedang dalam pemeliharaan</title>';
/** The same as a record: `page: 'record'`. */
const RECORD = { message: 'Service Unavailable' };
const LATE_MS = 5000;
const EARLY_MS = 3000;

const someTimeAfter = (timeout: AbortSignal) =>
  new Promise((resolve) => {
    timeout.addEventListener('abort', () => setTimeout(resolve, LATE_MS), { once: true });
  });

/** Some answers come without the usual envelope: there the whole body counts as the data. */
function changed(answer: unknown, { withoutData, data }: Rule) {
  if (!isRecord(answer) || !('meta' in answer)) return withoutData ? null : over(answer, data);
  return withoutData ? { meta: answer.meta } : { ...answer, data: over(answer.data, data) };
}

/**
 * Records merge field by field, anything else is replaced whole, arrays too: `{ b: { c: 9 } }`
 * over `{ a: 1, b: { c: 2, d: 3 } }` gives `{ a: 1, b: { c: 9, d: 3 } }`.
 */
function over(own: unknown, laid: unknown): unknown {
  if (!isRecord(own) || !isRecord(laid)) return laid;
  const fields = Object.entries(laid).map(([name, value]) => [name, over(own[name], value)]);
  return { ...own, ...Object.fromEntries(fields) };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

export const signedIn =
  (market: Marketplace): Middleware =>
  async (c, next) => {
    // What nothing answers is refused by name, not as a lost session.
    const isAnswered = matchedRoutes(c).some(({ method }) => method === c.req.method);
    if (!isAnswered || OPEN.includes(within(c.req.path))) return next();
    const token = c.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
    const email = market.state.sessions[token];
    // A session whose e-mail no account has any more counts as ended.
    const account = market.state.accounts.find(({ user }) => user.email === email);
    if (!account) return refuse(c, 'Sesi Anda telah berakhir, silakan masuk kembali', 401);
    c.set('account', account);
    await next();
  };
