import { act, screen } from '@testing-library/react-native';
import { nav, setCurrentParams } from '../core/navigation/navigation';
import type { RouteKey } from '../core/navigation/params';
import { screenCode } from '../core/navigation/screenCode';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices';
import { invoiceOf } from '../testing/invoiceOf';
import { openApp } from '../testing/openApp';
import { settle } from '../testing/time';
import { onNotificationNavigate } from './push/taps';
import { privateRoute } from './routes';

type App = Awaited<ReturnType<typeof openApp>>;

/** A tapped push message names a screen, which opens 500 ms later. */
async function tap(route_mobile: string, params: object = {}) {
  onNotificationNavigate({ data: { route_mobile, route_params_mobile: JSON.stringify(params) } });
  await settle(2000);
}

/** Where the app has loaded from since it was last asked. */
function loads({ market: { control } }: App) {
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
  return {
    detail: { id: 'product-kemeja-batik' },
    detailReview: { productId: 'product-kemeja-batik' },
    detailTransaction: { transaction_id: invoice_number },
    statusTransaction: { id: invoice_number },
    deliveryStatus: { detail },
    loanApply: { detail },
    'esign-detail': { invoice_number: 'INV-0009' },
    'loan-detail': { invoice_number: 'INV-0020' },
    'payment-confirmation': { invoice_number },
    'transaction-fee-detail': { id: 'BTP-1' },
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
    await screenCode.load(key);
    await act(async () => nav.reset('about'));
    await settle(500);
    loads(app);
    await act(async () => nav.navigate(key, given[key] as never));
    await settle(2000);
    const first = loads(app);
    await tap(app.route()?.name ?? '', given[key]);
    const again = loads(app);
    const missing = [...first].filter(
      (path) => !again.has(path) && !NO_NEWS.test(`${key} ${path}`),
    );
    if (missing.length > 0) lost.push([key, missing]);
    if (again.size > 0) loading.push(key);
  }
  expect(lost).toEqual([]);
  expect(loading.length).toBeGreaterThan(40);
}, 120_000);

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
    expect(app.screens()).toEqual([key, 'help', 'term', 'about', key]);
    expect([...loads(app)]).toContain(path);
  },
);

test('a register repeats nothing that it has said of the last save', async () => {
  const app = await openApp('companySdm', { signedIn: true });
  await act(async () => setCurrentParams({ status: 'add' }));
  await app.waitFor('SDM telah ditambahkan.');
  await settle(20_000);
  expect(app.sees('SDM telah ditambahkan.')).toBe(false);
  await app.type('Cari Nama', 'Rina');
  await settle(500);
  await tap('companySdm');
  expect(app.sees('SDM telah ditambahkan.')).toBe(false);
  expect(screen.queryByDisplayValue('Rina')).toBeNull();

  await act(async () => setCurrentParams({ status: 'add' }));
  await app.waitFor('SDM telah ditambahkan.');
});
