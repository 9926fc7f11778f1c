import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import * as areas from './areas/index.ts';
import { moveClock, resetClock, type Span } from './clock.ts';
import { cloudRoutes } from './cloud.routes.ts';
import { type Cloud, createCloud } from './cloud.ts';
import { controlRoutes } from './control.routes.ts';
import { type Control, createControl } from './control.ts';
import { applyRules, broken, logRequests, signedIn } from './middleware.ts';
import { type Act, actIn } from './others/act.ts';
import { Refusal, refuse } from './reply.ts';
import type { Account } from './seed/account.types.ts';
import type { Order } from './seed/order.types.ts';
import type { PlanName } from './seed/plans.ts';
import { freshState, type Mail, type SeedName, type State } from './state.ts';
import { web } from './web.ts';

export type { Account, SeedName, State };

/** `c.var.account` is the signed-in seller's. */
export type Env = { Variables: { account: Account } };
export type Api = Hono<Env>;
/** Adds an area's routes; `older` serves the requests of the older API. */
export type Area = (api: Api, market: Marketplace, older: Api) => void;

export type OrderKey = Order | PlanName | (string & {});

export type Marketplace = {
  app: Hono;
  state: State;
  control: Control;
  /** The database of the chat, which isn't the marketplace's own. */
  cloud: Cloud;
  /** Moves the time on by a span, or to a moment; deadlines that pass have their effect. */
  moveClock(to: Span | string): void;
  reset(seed?: SeedName): void;
  /** The account with this e-mail, the seed's first without one. */
  account(email?: string): Account;
  /** The order with this number, or with this name in the seed. */
  order(key: OrderKey): Order;
  ownerOf(order: Order): Account;
  /** Steps of buyers, banks, couriers, lenders and the marketplace's admins. */
  act: Act;
  /** Opens a session without the sign-in screen, and gives its bearer token. */
  signIn(email?: string): string;
  /** Puts a message into the outbox. */
  send(mail: Mail): void;
};

type Options = {
  seed?: SeedName;
  /** Whether the addresses for tests exist. */
  control?: boolean;
};

export function createMarketplace(options: Options = {}): Marketplace {
  const first = options.seed ?? 'seller';
  resetClock();
  const state = freshState(first);
  const control = createControl(
    () => state.outbox,
    () => state.remoteConfig,
  );
  const app = new Hono();
  const market: Marketplace = {
    app,
    state,
    control,
    cloud: createCloud(() => state.cloud),
    moveClock(to) {
      moveClock(to);
      market.act.deadlinesPass();
    },
    reset(seed = first) {
      resetClock();
      Object.assign(state, freshState(seed));
      control.forget();
    },
    account(email) {
      const found = email ? state.accounts.find((a) => a.user.email === email) : state.accounts[0];
      if (!found) throw new Error(`No account ${email ?? 'in this seed'}`);
      return found;
    },
    order(key) {
      if (typeof key !== 'string') return key;
      const all = state.accounts.flatMap(({ orders }) => orders);
      const found = all.find(({ invoice_number, plan }) => [invoice_number, plan].includes(key));
      if (!found) throw new Error(`There is no order ${key}`);
      return found;
    },
    ownerOf(order) {
      const owner = state.accounts.find(({ orders }) => orders.includes(order));
      if (!owner) throw new Error(`${order.invoice_number} belongs to nobody`);
      return owner;
    },
    act: actIn(() => market),
    signIn(email) {
      const token = crypto.randomUUID();
      state.sessions[token] = market.account(email).user.email;
      return token;
    },
    send: (mail) => void state.outbox.push(mail),
  };

  app.use(
    cors({
      origin: '*',
      allowHeaders: ['authorization', 'token', 'prefix', 'platform', 'content-type', 'pagination'],
    }),
  );
  app.onError(answerError);
  app.notFound(nothingAnswers);
  const [api, older] = [server(market), server(market)];
  const inOrder = Object.entries<Area>(areas).toSorted(([a], [b]) => a.localeCompare(b));
  for (const [, addRoutes] of inOrder) addRoutes(api, market, older);
  app.route('/api', api).route('/apiary', older);
  app.route('/cloud', cloudRoutes(market)).route('/', web(market));
  if (options.control) app.route('/', controlRoutes(market));
  return market;
}

function server(market: Marketplace) {
  const api: Api = new Hono();
  return api.use(logRequests(market), applyRules(market), signedIn(market));
}

function answerError(error: Error, c: Context) {
  if (error instanceof Refusal) return refuse(c, error.message, error.code, error.more);
  if (error === broken) throw error;
  console.error(`${c.req.method} ${c.req.path}`, error);
  return refuse(c, 'Terjadi kesalahan pada server', 500);
}

function nothingAnswers(c: Context) {
  const message = `The stand-in marketplace has no answer to ${c.req.method} ${c.req.path}`;
  console.warn(message);
  return c.json({ meta: { code: 404, success: false, message }, data: null }, 404);
}
