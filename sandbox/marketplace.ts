import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { account } from './areas/account.ts';
import { authorisation } from './areas/authorisation.ts';
import { bills } from './areas/bills.ts';
import { completion } from './areas/completion.ts';
import { dashboard } from './areas/dashboard.ts';
import { disbursement } from './areas/disbursement.ts';
import { documents } from './areas/documents.ts';
import { financing } from './areas/financing.ts';
import { fulfilment } from './areas/fulfilment.ts';
import { loans } from './areas/loans.ts';
import { master } from './areas/master.ts';
import { notifications } from './areas/notifications.ts';
import { orders } from './areas/orders.ts';
import { registration } from './areas/registration.ts';
import { session } from './areas/session.ts';
import { tax } from './areas/tax.ts';
import { terms } from './areas/terms.ts';
import { controlRoutes } from './control.routes.ts';
import { type Control, createControl } from './control.ts';
import { applyRules, broken, logRequests, signedIn } from './middleware.ts';
import { Refusal, refuse } from './reply.ts';
import { type Account, freshState, type Mail, type SeedName, type State } from './state.ts';
import { web } from './web.ts';

export type { Account, SeedName, State };

/** `c.var.account` is the signed-in seller's. */
export type Env = { Variables: { account: Account } };
export type Api = Hono<Env>;

export type Marketplace = {
  app: Hono;
  state: State;
  control: Control;
  reset(seed?: SeedName): void;
  /** The account with this e-mail, the seed's first without one. */
  account(email?: string): Account;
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

/** One function per server area; each adds its routes. */
const areas = [
  session,
  registration,
  account,
  terms,
  master,
  completion,
  documents,
  dashboard,
  notifications,
  orders,
  fulfilment,
  bills,
  authorisation,
  disbursement,
  loans,
  financing,
  tax,
];

/** Requests of the older API. */
const olderAreas: typeof areas = [];

export function createMarketplace(options: Options = {}): Marketplace {
  const first = options.seed ?? 'seller';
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
    reset(seed = first) {
      Object.assign(state, freshState(seed));
      control.forget();
    },
    account(email) {
      const found = email ? state.accounts.find((a) => a.user.email === email) : state.accounts[0];
      if (!found) throw new Error(`No account ${email ?? 'in this seed'}`);
      return found;
    },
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
  app.route('/api', server(market, areas));
  app.route('/apiary', server(market, olderAreas));
  app.route('/', web(market));
  if (options.control) app.route('/', controlRoutes(market));
  return market;
}

function server(market: Marketplace, list: typeof areas) {
  const api: Api = new Hono();
  api.use(logRequests(market), applyRules(market), signedIn(market));
  for (const area of list) area(api, market);
  return api;
}

function answerError(error: Error, c: Context) {
  if (error instanceof Refusal) return refuse(c, error.message, error.code, error.data);
  if (error === broken) throw error;
  console.error(`${c.req.method} ${c.req.path}`, error);
  return refuse(c, 'Terjadi kesalahan pada server', 500);
}

function nothingAnswers(c: Context) {
  const message = `The stand-in marketplace has no answer to ${c.req.method} ${c.req.path}`;
  console.warn(message);
  return c.json({ meta: { code: 404, success: false, message }, data: null }, 404);
}
