/*
 * Checks that a screen loads anew when a message concerns it, and that the seller loses nothing by
 * it. The first two tests walk through the routes: one compares the GET paths of the first visit
 * with those after a tapped message, the other compares the texts before, during and after a
 * reload that fails. The remaining tests take single screens: one that lies below others, and a
 * register with a finished save. Each test opens its own app, and the request log of its market is
 * emptied before the step that is measured.
 */
import { act, screen } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../core/flags/featureFlag';
import { nav, setCurrentParams, shownScreen } from '../core/navigation/navigation';
import { tellNews } from '../core/navigation/news';
import type { RouteKey } from '../core/navigation/params';
import { screenCode } from '../core/navigation/screenCode';
import { dayOf } from '../sandbox/clock';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import { invoiceOf } from '../testing/invoiceOf';
import { openApp } from '../testing/openApp';
import { settle } from '../testing/time';
import { onNotificationNavigate } from './push/taps';
import { privateRoute, tabRoute } from './routes';

type App = Awaited<ReturnType<typeof openApp>>;

/** A tapped push message names a screen, which opens 500 ms later. */
async function tap(route_mobile: string, params: object = {}) {
  // The parameters travel as JSON text, as in a real message, so a value of undefined gets lost on
  // the way. Of the 2000 ms the first 500 are the delay of the tap, and the rest is for the
  // requests that follow.
  onNotificationNavigate({ data: { route_mobile, route_params_mobile: JSON.stringify(params) } });
  await settle(2000);
}

/** Where the app has loaded from since it was last asked. */
function loads({ market: { control } }: App) {
  // Only reads count, so what a screen writes when it opens doesn't matter. Reading also empties
  // the log: a call whose result is dropped serves to start a new span.
  const paths = control.requests().flatMap(({ method, path }) => (method === 'GET' ? [path] : []));
  control.clearRequests();
  return new Set(paths);
}

/** What screens need to show anything. */
function givenTo({ market }: App): { [Key in RouteKey]?: object } {
  const plan = 'readyOwnCourier';
  const detail = market.order(plan);
  const [sale] = market.account().sales;
  const invoice_number = invoiceOf(plan);
  const paid = market.order('acceptedTempo');
  const expires = new Date(Date.now() + 3_600_000).toISOString();
  const sent = { seller_delivery_type: 'pickup' } as const;
  const booked = { sent, price: 90_000, usual: 90_000, company: 'Kilat Ekspres' };
  // The payment runs out an hour from now, by the clock at the time of the call. The booking is
  // written into the market's own order, so this has to happen before payment-confirmation opens.
  paid.booking = { payment: { booked, method: 'BCA', expires } };
  const order = { invoice_number: 'INV-0016', vendors: [{ slug: 'modal-nusantara' }] };
  return {
    detail: { id: 'product-kemeja-batik' },
    detailReview: { productId: 'product-kemeja-batik' },
    detailTransaction: { transaction_id: invoice_number },
    statusTransaction: { id: invoice_number },
    deliveryStatus: { detail },
    detailChange: { detail },
    loanApply: { order },
    'loan-compare': { order },
    'loan-compare-detail': { order, selectedSlugs: ['modal-nusantara'] },
    'esign-detail': { invoice_number: 'INV-0009' },
    'loan-detail': { invoice_number: 'INV-0020' },
    'payment-confirmation': { invoice_number: paid.invoice_number },
    'transaction-fee-detail': {
      id: `BTP-${dayOf(market.order('paidOutTempo').receivedAt ?? '').slice(0, 7)}`,
    },
    detailTransactionKasir: { ...sale },
    'inbox-chat': { item: { roomId: 'private:room-buyer-rina' } },
  };
}

/** An answer would take the place of what the seller has entered there. */
const FORMS = /^(addProduct|complete|complete-data-company|updateAddress|register-nib-form)$/;
/** Choices that stay as they are, what is known already, and what comes by itself. */
const NO_NEWS =
  /tnc|channel|areas|support-company|business-|simulation|loanApply .*finance$|shipment .*(self-shipment|profile)|cloud|token/;

test('a message about the open screen sends its requests again', async () => {
  // Not every order has what each screen shows.
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await openApp('about', { signedIn: true, seen: ORDER_NOTICES });
  const given = givenTo(app);
  const lost: [string, string[]][] = [];
  const loading: string[] = [];
  for (const key of Object.keys(privateRoute) as RouteKey[]) {
    if (FORMS.test(key)) continue;
    // With the screen's code there beforehand, the waits below are spent on rendering and requests
    // alone.
    await screenCode.load(key);
    // Going back to the same plain screen makes each route open afresh, with no state from the one
    // before.
    await act(async () => nav.reset('about'));
    await settle(500);
    // Drops what the former screen and the reset have asked for, or it would count as a load of
    // this screen.
    loads(app);
    await act(async () => nav.navigate(key, given[key] as never));
    await settle(2000);
    const first = loads(app);
    // The message names the route that is really open, which need not be the key if a screen leads
    // on to another. Otherwise the tap would open a screen instead of renewing one.
    await tap(app.route()?.name ?? '', given[key]);
    const again = loads(app);
    // A path may be missing only if NO_NEWS knows it. The pattern sees key and path together, as
    // in "loanApply /…/finance", so an exception can hold for one screen alone.
    const missing = [...first].filter(
      (path) => !again.has(path) && !NO_NEWS.test(`${key} ${path}`),
    );
    if (missing.length > 0) lost.push([key, missing]);
    if (again.size > 0) loading.push(key);
  }
  expect(lost).toEqual([]);
  // The list of lost paths would also be empty if no screen loaded at all, so more than 40 have to
  // show that they did.
  expect(loading.length).toBeGreaterThan(40);
}, 120_000);

/** All texts in view; what counts down changes by itself. */
const texts = () =>
  screen
    .queryAllByText(/\S/)
    .map(({ props }) => [props.children].flat().join(''))
    .filter((text) => !/\d\d:\d\d/.test(text));

/** What a button is called while it waits for the load. */
const BUSY = /^(Simpan|Tandai Sudah Dibaca|Aktifkan Sekarang)$/;

test('what a screen shows stays while it loads again, and when that fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  FEATURE_FLAG.EFAKTUR = true;
  const app = await openApp('about', { signedIn: true, seen: ORDER_NOTICES });
  const account = app.market.account();
  // With a closed schedule and a submission under review, the screens that show these have texts
  // to lose.
  account.schedule = { is_closed: true, close_date: ['2027-08-05', '2027-08-06'] };
  account.licence.submission = { status: 'Sedang Direview', nama: 'Siti Rahayu' };
  const given = givenTo(app);
  const screens = (Object.keys(privateRoute) as RouteKey[]).map(
    (key) => [key, () => nav.navigate(key, given[key] as never)] as const,
  );
  const tabs = (Object.keys(tabRoute) as (keyof typeof tabRoute)[]).map(
    (tab) => [tab, () => nav.openTab(tab)] as const,
  );
  const lost: [string, string[]][] = [];
  for (const [name, open] of [...tabs, ...screens]) {
    await screenCode.load(name);
    // Takes away the failing answer of the round before, so that this screen's first load
    // succeeds.
    app.market.control.clearRoutes();
    await act(async () => nav.reset('about'));
    await settle(500);
    await act(async () => open());
    await settle(2500);
    const shown = texts();
    // From here each GET hangs for 1000 ms and then breaks off, which gives one moment while
    // loading and one after the failure.
    app.market.control.route({ method: 'GET', path: '/*', delayMs: 1000, drop: true });
    // Tells the open screen directly, without the delay of a tap, so the times below count from
    // here.
    await act(async () => tellNews(shownScreen()?.key ?? ''));
    await settle(500);
    // After 500 of the 1000 ms the requests are still under way.
    const meanwhile = new Set(texts());
    await settle(1500);
    // At 2000 ms they have failed, and the screen has had another second to settle.
    const after = new Set(texts());
    // A text must be there at the end, and in between too unless it is a button's. "Simpan" may be
    // away at 500 ms if it is back at 2000 ms; an order's number may not.
    const gone = shown.filter(
      (text) => !after.has(text) || !(meanwhile.has(text) || BUSY.test(text)),
    );
    if (gone.length > 0) lost.push([name, gone]);
  }
  expect(lost).toEqual([]);
}, 240_000);

test.each<[RouteKey, string]>([
  ['income-balance-detail', '/disbursement/seller/seller-income/history'],
  ['companyShareHolder', '/seller/shareholders'],
  ['bank', '/disbursement/bank-account'],
])(
  'a message opens %s on top, though it lies below, and there it loads anew',
  async (key, path) => {
    const app = await openApp(key, { signedIn: true });
    await settle(2000);
    for (const above of ['help', 'term', 'about'] as const) await app.open(above);
    await settle(500);
    loads(app);
    await tap(key);
    // The lower one stays where it is and a second one opens on top, so going back still leads
    // through the three screens between.
    expect(app.screens()).toEqual([key, 'help', 'term', 'about', key]);
    expect([...loads(app)]).toContain(path);
  },
);

test('a register repeats nothing that it has said of the last save', async () => {
  const app = await openApp('companySdm', { signedIn: true });
  // The status in the route's parameters is what makes the register speak of a save.
  await act(async () => setCurrentParams({ status: 'add' }));
  await app.waitFor('SDM telah ditambahkan.');
  // Long enough for the text to go by itself, so that seeing it later means it was said again.
  await settle(20_000);
  expect(app.sees('SDM telah ditambahkan.')).toBe(false);
  await app.type('Cari Nama', 'Rina');
  await settle(500);
  await tap('companySdm');
  expect(app.sees('SDM telah ditambahkan.')).toBe(false);
  // The emptied search shows that the tap did renew the screen; without this the silence above
  // would prove little.
  expect(screen.queryByDisplayValue('Rina')).toBeNull();

  // The same status given again is a new save, so the register can't just ignore a value that it
  // has seen before.
  await act(async () => setCurrentParams({ status: 'add' }));
  await app.waitFor('SDM telah ditambahkan.');
});
