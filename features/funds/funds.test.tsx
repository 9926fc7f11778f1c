/*
 * Runs the disbursement screen inside the whole app against a simulated market. Each test opens
 * the app, presses and types by the visible text, and waits for what should appear. Answers of the
 * market are replaced through `market.control`, before the step that asks for them. Some tests
 * also read the recorded requests, to check what was asked and how often.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { storeData, VAR_STORAGE } from '../../foundation/deviceStorage';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const ORDERS = '/seller/disbursement/orders';
const SUMMARY = { method: 'GET', path: `${ORDERS}/summary` };
const SEARCH = 'Cari nama pembeli, produk, vso, re...';
const EMPTY = 'Belum ada transaksi yang dicairkan';

/**
 * Unless `isNew`, the walkthrough is marked as seen before the app opens, because the screen reads
 * that mark when it mounts and the bubble would otherwise show.
 */
async function openFunds(isNew = false) {
  if (!isNew) await storeData(VAR_STORAGE.FUND, 'user-budi');
  return openApp('fund-disbursement', { signedIn: true, from: 'drawer' });
}
type App = Awaited<ReturnType<typeof openFunds>>;

/**
 * The query of each order request in the order sent, so `at(-1)` is the newest one.
 */
const queries = ({ market }: App) => market.control.requests(ORDERS).map(({ query }) => query);

test('a tab lists its orders, a search those of every tab', async () => {
  const app = await openFunds();
  await app.waitFor('VSO-0028');
  await app.press(/^Proses Pencairan/);
  await app.waitFor('VSO-0030');
  expect(app.sees('Cairkan Saldo')).toBe(false);
  await app.type(SEARCH, 'Seragam & co');
  await app.waitFor('Pesanan tidak ditemukan');
  await app.press('Hapus');
  await app.waitFor('VSO-0030');
  // Clearing the word brings back the orders of the tab that is still chosen, "Proses Pencairan",
  // and not those of the first tab.
  expect(app.sees('VSO-0028')).toBe(false);
  await app.type(SEARCH, 'Seragam & co');
  await app.waitFor('Pesanan tidak ditemukan');
  // Here the tab is changed while a word stands in the box. The change must empty the box and ask
  // for the new tab's orders.
  await app.press(/^Saldo Masuk/);
  await app.waitFor('VSO-0028');
  expect(screen.getByLabelText(SEARCH)).toHaveDisplayValue('');
  const own = { page: '1', limit: '10' };
  // The word was typed twice, so two searches are expected. They carry neither `limit` nor
  // `order_status`, which is what makes them run across the tabs.
  expect(queries(app).filter(({ keyword }) => keyword)).toEqual(
    [1, 2].map(() => ({ page: '1', keyword: 'Seragam & co' })),
  );
  expect(queries(app).at(-1)).toEqual({ ...own, order_status: '61' });
});

test('an order opens with what has become of its money', async () => {
  const app = await openFunds();
  const { invoice_number } = app.market.order('inBalance');
  // The refusal counts for one request only: the first press fails and stays on this screen, the
  // second gets the real answer and opens the order.
  app.market.control.route({
    method: 'GET',
    path: `${ORDERS}/:id`,
    refuse: 'Sedang dihitung',
    times: 1,
  });
  await app.press(/VSO-0028/);
  await app.waitFor('Sedang dihitung');
  expect(app.route()?.name).toBe('fund-disbursement');
  await app.press(/VSO-0028/);
  await app.waitForRoute('detailTransaction');
  expect(app.route()?.params).toEqual({
    transaction_id: invoice_number,
    statusFundDisburs: { id: 61, name: 'Saldo Masuk' },
  });
});

test('money that was withdrawn meanwhile is no longer offered', async () => {
  const app = await openFunds();
  await app.press('Cairkan Saldo');
  await app.waitForRoute('income-balance-detail');
  // Moves the orders from status 61 to 62 while the balance is open. The first tab asks for 61, so
  // after the return it must find nothing.
  for (const order of app.market.account().orders) if (order.fund === 61) order.fund = 62;
  await act(async () => nav.goBack());
  await app.waitFor(EMPTY);
});

test('"Cairkan Saldo" leads to the balance as it is now, also where that was open', async () => {
  await storeData(VAR_STORAGE.FUND, 'user-budi');
  const app = await openApp('drawer', { signedIn: true });
  const balance = { method: 'GET', path: '/disbursement/seller/seller-income/balance' };
  // The balance screen is opened with a balance of 0 and stays in the stack. Once the routes are
  // cleared, a figure other than zero proves that it loaded again.
  app.market.control.route({ ...balance, data: { balance: 0 } });
  await act(async () => nav.navigate('income-balance-detail'));
  await app.waitFor('Rp 0');
  app.market.control.clearRoutes();
  await act(async () => nav.navigate('fund-disbursement'));
  await app.press('Cairkan Saldo');
  await app.waitForRoute('income-balance-detail');
  await app.waitFor(/^Rp [1-9]/);
  // The balance screen that was already open is used again instead of being stacked a second time,
  // and the disbursement screen above it is gone.
  expect(app.screens()).toEqual(['drawer', 'income-balance-detail']);
});

test('statuses that failed to load can be asked for again; none at all reads as no orders', async () => {
  const app = await openApp('drawer', { signedIn: true });
  app.market.control.route({ ...SUMMARY, data: { summary: [] } });
  // This one-time refusal answers before the lasting empty summary set above it, so the first load
  // fails and the retry finds no statuses.
  app.market.control.route({ ...SUMMARY, refuse: 'Sedang dihitung', times: 1 });
  await act(async () => nav.navigate('fund-disbursement'));
  await app.waitFor('Sedang dihitung');
  expect(app.sees(EMPTY)).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor(EMPTY);
});

test('orders that failed to load don’t read as none, and lacking fields do no harm', async () => {
  await storeData(VAR_STORAGE.FUND, 'user-budi');
  const app = await openApp('drawer', { signedIn: true });
  const list = { method: 'GET', path: ORDERS };
  // An order without any field and one with an empty detail must both render, as must a reply
  // whose paginator is null.
  const funds_disbursement_order_list = [
    {},
    { order_shipment_status: { id: 61 }, order_details: [{}] },
  ];
  app.market.control.route({ ...list, data: { funds_disbursement_order_list, paginator: null } });
  app.market.control.route({ ...list, status: 500, refuse: 'Gangguan', times: 1 });
  await act(async () => nav.navigate('fund-disbursement'));
  await app.waitFor('Gangguan');
  expect(app.sees(EMPTY)).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Cairkan Saldo');
});

test('the walkthrough explains each tab once on a device', async () => {
  const app = await openFunds(true);
  await app.waitFor('2/6');
  // The bubble must not cover another screen, and must come back with the same step when the
  // seller returns.
  await act(async () => nav.navigate('help'));
  expect(app.sees('2/6')).toBe(false);
  await act(async () => nav.goBack());
  for (const step of ['2/6', '3/6', '4/6', '5/6']) {
    await app.waitFor(step);
    await app.press('Selanjutnya');
  }
  await app.waitFor('Status Selesai');
  await app.press('Selesai');
  await settle(1000);
  expect(app.sees('6/6')).toBe(false);
  // One request comes from opening the screen and one from the return to the first tab at the end.
  // The steps between turn the tabs without loading orders.
  expect(queries(app)).toHaveLength(2);
  await act(async () => nav.goBack());
  await act(async () => nav.navigate('fund-disbursement'));
  await app.waitFor('VSO-0028');
  // Waits longer than the 500 ms that a bubble needs to appear; checking at once would pass even
  // if it were about to show.
  await settle(1000);
  expect(app.sees('2/6')).toBe(false);
});
