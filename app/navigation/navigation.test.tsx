/*
 * Drives the whole app through the moves of `nav`, through links and through presses, and compares
 * the stack (`app.screens()`) and the route in front (`app.route()`) with what is expected. Each
 * test opens an app of its own with `openApp`, signed in or out. `browserLink` is shared by them
 * all: a test that starts from a link sets it before it opens the app, and it is cleared after
 * every test.
 */
import { act } from '@testing-library/react-native';
import { nav, navigationRef, setCurrentParams } from '../../core/navigation/navigation';
import type { RouteKey } from '../../core/navigation/params';
import { LOGIN_STATE } from '../../core/session/actions';
import { getProfile } from '../../core/session/profile';
import { noop } from '../../foundation/values';
import { browserPage } from '../../platform/web/browserPage';
import { browserLink, links } from '../../platform/web/links';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices';
import { openApp } from '../../testing/openApp';
import { privateRoute, publicRoute } from '../routes';

/**
 * The async `act` lets the state changes and renders that a move causes finish before the next
 * expectation reads the stack.
 */
const go = (move: () => void) => act(async () => move());

// A link left here would still be set when the next test opens its app.
afterEach(() => {
  browserLink.opened = null;
});

// With `help`, `detailTransaction`, `term` and `formAwb` stacked, `navigate` to the second drops
// the two above it. `push` adds a copy even when the same screen is already in front.
test('navigate returns to a screen below with the new parameters, push stacks a further copy', async () => {
  const app = await openApp('help', { signedIn: true });
  const order = { detail: { id: 'INV-1' }, callback: () => {} };
  await go(() => nav.navigate('detailTransaction', { transaction_id: 'INV-1', type: 2 }));
  await go(() => nav.push('term'));
  await go(() => nav.push('formAwb', order as never));
  // `toBe`, not `toEqual`: the screen gets the very object that was passed, so a callback in it
  // still works.
  expect(navigationRef.getCurrentRoute()?.params).toBe(order);

  await go(() => nav.navigate('detailTransaction', { transaction_id: 'INV-2' }));
  expect(app.screens()).toEqual(['help', 'detailTransaction']);
  // The parameters are replaced, not merged: `type: 2` of the first call is gone.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ transaction_id: 'INV-2' });

  await go(() => nav.push('detailTransaction', { transaction_id: 'INV-4' }));
  expect(app.screens()).toEqual(['help', 'detailTransaction', 'detailTransaction']);
});

// The key is what tells whether React keeps a screen's state: the same key means the same mounted
// screen, a new one a fresh screen. The `transaction_id` decides which of the two happens.
test('a screen keeps its place and its key, until it is led to another record', async () => {
  const app = await openApp('help', { signedIn: true });
  const statusFundDisburs = { id: 61, name: 'Gagal' };
  const first = { transaction_id: 'INV-1', type: 2, callback: noop, statusFundDisburs };
  await go(() => nav.navigate('detailTransaction', first));
  const { key } = app.route() ?? {};

  // The same record: the new parameter is merged into the old ones and the key stays.
  await go(() => setCurrentParams({ transaction_id: 'INV-1', isSameScreen: true }));
  expect(app.route()).toMatchObject({ key, params: { ...first, isSameScreen: true } });
  // Another record: `type` and `callback` are carried over, while `statusFundDisburs` and
  // `isSameScreen`, which were set for INV-1, are dropped.
  await go(() => setCurrentParams({ transaction_id: 'INV-2' }));
  expect(app.route()?.params).toEqual({ transaction_id: 'INV-2', type: 2, callback: noop });

  const second = app.route()?.key;
  await go(() => nav.push('term'));
  // The screen below already shows INV-2, so it is returned to with its key unchanged.
  await go(() => nav.navigate('detailTransaction', { transaction_id: 'INV-2' }));
  expect(app.route()?.key).toBe(second);
  await go(() => nav.push('term'));
  await go(() => nav.navigate('detailTransaction', { transaction_id: 'INV-3' }));
  // Three different keys for INV-1, INV-2 and INV-3, although the stack never holds more than one
  // copy of the screen.
  expect(new Set([key, second, app.route()?.key]).size).toBe(3);
  expect(app.screens()).toEqual(['help', 'detailTransaction']);
});

test('from a message’s screen nothing returns past it, until the seller is back', async () => {
  const app = await openApp('document', { signedIn: true, from: 'help' });
  // Each row is a move and the screens then expected above `help` and `document`, which stay at
  // the bottom throughout. A row starts from the stack that the row before it left, so their order
  // matters. For example, `popTo('documentForm')` finds one below the followed `document`, yet
  // opens another above it. Only after `goBack` has left the followed screen does
  // `navigate('document')` reach the lower one again. The last row shows that a `reset` is bounded
  // too: it replaces `about` but keeps the two at the bottom.
  const steps: [() => void, ...string[]][] = [
    [() => nav.follow('document')],
    [() => nav.navigate('documentForm'), 'documentForm'],
    [() => nav.follow('document'), 'documentForm', 'document'],
    [() => nav.navigate('help'), 'documentForm', 'document', 'help'],
    [() => nav.popTo('documentForm'), 'documentForm', 'document', 'documentForm'],
    [() => nav.popTo('document'), 'documentForm', 'document'],
    [() => nav.replace('term'), 'documentForm', 'term'],
    [() => nav.popTo('document'), 'documentForm', 'document'],
    [() => nav.goBack(), 'documentForm'],
    [() => nav.navigate('term'), 'documentForm', 'term'],
    [() => nav.navigate('document')],
    [() => nav.follow('about'), 'about'],
    [() => nav.reset('drawer', 'profile', 'term'), 'profile', 'term'],
  ];
  for (const [step, ...above] of steps) {
    await go(step);
    expect(app.screens()).toEqual(['help', 'document', ...above]);
  }
  // Once the tabs themselves have been followed, the bound is lifted: the `reset` at the end
  // leaves nothing but `drawer`, where the one in the table kept the lower screens.
  await go(() => nav.openTab('Akun'));
  await go(() => nav.navigate('help'));
  await go(() => nav.follow('drawer'));
  expect(app.screens()?.at(-1)).toBe('drawer');
  await go(() => nav.follow('about'));
  await go(() => nav.reset('drawer'));
  expect(app.screens()).toEqual(['drawer']);
});

test('a key that the table in use lacks opens nothing', async () => {
  const app = await openApp('help', { signedIn: true });
  // `reset` is tried as well: with an unknown key it must leave the stack as it is, not empty it.
  for (const key of ['login', 'no-such-screen', '']) {
    await go(() => nav.navigate(key as RouteKey));
    await go(() => nav.push(key as RouteKey));
    await go(() => nav.reset(key as RouteKey));
  }
  expect(app.screens()).toEqual(['help']);
});

test.each([
  ['signed in', privateRoute, true],
  ['signed out', publicRoute, false],
])(
  '%s, every screen opens without parameters',
  async (_, table, signedIn) => {
    // Some ask for an order without a number, which the marketplace has no answer to.
    jest.spyOn(console, 'warn').mockImplementation();
    // `live-chat` is in both tables, so it can be the start and the place to return to in either
    // run.
    const app = await openApp('live-chat', { signedIn });
    for (const key of Object.keys(table)) {
      await go(() => nav.push(key as RouteKey));
      expect(app.route()).toBeDefined();
      // Takes the screen off again, so that each one opens over the same single screen and the
      // stack doesn't grow.
      await go(() => nav.reset('live-chat'));
    }
    // One screen after the other, all that there are.
  },
  90_000,
);

// The key of the tab's route shows which case it is: unchanged after `help` was opened and closed
// above the tabs, new after a visit to another tab.
test('a tab starts afresh at each visit, and a screen above the tabs leaves it as it is', async () => {
  const app = await openApp('drawer', { signedIn: true, seen: ORDER_NOTICES });
  await go(() => nav.openTab('Transaksi', { transType: 1, subMenu: 5 }));
  const tab = app.route();
  await go(() => nav.navigate('help'));
  await go(() => nav.goBack());
  expect(app.route()?.key).toBe(tab?.key);
  // A press on the tab that is already in front also starts it afresh: `transType` and `subMenu`
  // are gone.
  await app.press('Transaksi');
  expect(tabParams()).toBeUndefined();
  await app.press('Akun');
  expect(app.route()?.name).toBe('ProfileStack');
  await app.press('Transaksi');
  expect(app.route()?.key).not.toBe(tab?.key);
});

/**
 * Reads the tab's parameters from the nested state of the stack's first route, which holds the
 * tabs. It finds the tab by name, whether or not it is in front.
 */
const tabParams = () => {
  const tabs = navigationRef.getRootState()?.routes[0]?.state;
  return tabs?.routes.find(({ name }) => name === 'Transaksi')?.params;
};

// Each link is tried both as the one that starts the app and as one that arrives while it runs.
// The expected parameters show what a query may add: `type` gets through, as the text '1' and not
// a number, while `source`, `callback`, `utm` and `from` are dropped.
test.each([
  [
    'vornaseller://order/INV-1?source=email&callback=x',
    'detailTransaction',
    { transaction_id: 'INV-1' },
  ],
  [
    'vornaseller://my-loan/detail/INV-2?type=1',
    'loan-detail',
    { invoice_number: 'INV-2', type: '1' },
  ],
  ['vornaseller://landing-page/landing-finance', 'loan-available', undefined],
  ['https://seller.umkm.example/landing-page/landing-finance?utm=x', 'loan-available', undefined],
  [
    'https://seller.umkm.example/order/INV-3?from=x',
    'detailTransaction',
    { transaction_id: 'INV-3' },
  ],
])('%s opens "%s" as the only screen, and later above the others', async (link, key, params) => {
  // Has to be set before `openApp`, which starts the app from it.
  browserLink.opened = link;
  const app = await openApp(undefined, { signedIn: true });
  await app.waitForRoute(key);
  expect(app.screens()).toEqual([key]);
  expect(app.route()?.params).toEqual(params);

  // The second half: `help` is now in front, and the same link must stack its screen above it
  // instead of replacing it.
  await go(() => nav.reset('help'));
  await go(() => void links.open(link));
  expect(app.screens()).toEqual(['help', key]);
  expect(app.route()?.params).toEqual(params);
});

// The first address shares its beginning with `loan-available`, so a match by prefix would be
// wrong. The second names a screen that only the public table has. The third has the path of an
// order but a foreign host.
test.each([
  ['begins as one of the app does', 'https://seller.umkm.example/loan-available-guide'],
  ['only somebody signed out finds in the app', 'https://seller.umkm.example/register'],
  ['is another site’s', 'https://bank.example/order/INV-1'],
])('a page that %s opens beside the app', async (_, link) => {
  const opened: string[] = [];
  // Records the address instead of opening a tab, which also shows that it is passed on unchanged.
  Object.assign(browserPage, { openTab: (address: string) => opened.push(address) });
  const app = await openApp('help', { signedIn: true });
  await go(() => void links.open(link));
  expect(opened).toEqual([link]);
  expect(app.screens()).toEqual(['help']);
});

// The notice must come both for the link that starts the app, here a web address, and for one that
// arrives later, here with the app's own scheme.
test.each(['reset-password/T1', 'activate-account/T2'])(
  'who is signed in reads of the link %s that he has to sign out first',
  async (path) => {
    const text = /^Anda masih masuk ke akun Anda. Keluar terlebih dahulu/;
    browserLink.opened = `https://seller.umkm.example/${path}`;
    const app = await openApp(undefined, { signedIn: true });
    // The app opens on its tabs, not on the link's screen, which the private table lacks.
    await app.waitForRoute('HomeStack');
    await app.waitFor(text);
    await app.press('Tutup');
    await app.waitUntilGone(text);
    await go(() => void links.open(`vornaseller://${path}`));
    await app.waitFor(text);
  },
);

test('from the screen that a link opened the way back leads to the tabs', async () => {
  browserLink.opened = 'vornaseller://order/INV-1';
  const app = await openApp(undefined, { signedIn: true });
  await app.waitForRoute('detailTransaction');
  // The order is the only screen in the stack, so the container itself has nothing to go back to.
  // `nav` counts the way to the tabs as a step back, and once there it has none left.
  expect(nav.canGoBack()).toBe(true);
  await go(nav.goBack);
  await app.waitForRoute('HomeStack');
  expect(nav.canGoBack()).toBe(false);
});

// The first two links lead to private screens and are kept in `register.initialUrl`. The last
// leads to no screen, so that field stays empty.
test.each([
  'vornaseller://order/INV-1',
  'vornaseller://landing-page/landing-finance?from=mail',
  'vornaseller://no/such/page',
])('signed out, %s opens nothing', async (link) => {
  const app = await openApp('login');
  await go(() => void links.open(link));
  expect(app.screens()).toEqual(['login']);
  // Where it leads is remembered for the sign-in.
  expect(app.store.getState().register.initialUrl).toBe(link.includes('no/such') ? '' : link);
});

// The second row is the harder one: a screen found in both tables would survive the change if the
// stack weren't renewed by its `navigationKey`.
test.each([
  ['help', 'about'],
  // A screen of both tables.
  ['live-chat', 'help'],
] as const)(
  'signing out on "%s" drops every private screen, signing in every public one',
  async (key, from) => {
    const app = await openApp(key, { signedIn: true, from });
    // Signs out the way an expired session does: the marketplace answers the next profile request
    // with 401, and the app has to leave the private screens by itself.
    app.market.control.route({ method: 'GET', path: '/seller/profile', status: 401 });
    app.market.state.sessions = {};
    await act(async () => app.store.dispatch(getProfile()));
    await app.waitForRoute('register');
    expect(app.screens()).toEqual(['register']);
    expect(app.sees('Bantuan')).toBe(false);

    // Lifts the 401 first, or the profile request of the new session would be refused too.
    app.market.control.clearRoutes();
    const token = app.market.signIn();
    await act(async () => app.store.dispatch(LOGIN_STATE.SUCCESS({ token })));
    await app.waitForRoute('HomeStack');
    // `HomeStack` is the route in front, inside the tabs. The stack itself holds only `drawer`.
    expect(app.screens()).toEqual(['drawer']);
  },
);
