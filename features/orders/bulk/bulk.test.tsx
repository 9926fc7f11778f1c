/*
 * Tests the screen on which a seller accepts or sends many orders at once. `open` starts it with a
 * mocked callback and gives access to the bulk requests and the latest list query. The tests
 * choose orders, confirm, and compare the result dialog with the requests and with the sandbox's
 * own orders. Lost and refused requests are staged with routes, cancelled orders with an act of
 * the buyer.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

const BULK = '/seller/transaction/orders/bulk-process-order';

/**
 * A copy taken before any test runs. The walkthrough switches flags on, and this puts them back.
 */
const flags = { ...FEATURE_FLAG };
afterEach(() => void Object.assign(FEATURE_FLAG, flags));

async function open(params?: RouteParams['form-bulk-transaction']) {
  const callback = jest.fn();
  const app = await openApp('form-bulk-transaction', {
    signedIn: true,
    from: 'help',
    params: { ...params, callback },
  });
  // Waits for a count that starts with 1 to 9, so a list that still shows 0 isn't taken for
  // loaded.
  await app.waitFor(/^Menampilkan [1-9]/);
  const sent = () => app.market.control.requests(BULK).map(({ body }) => body);
  // Only the latest list request counts, as each change of filter or keyword may have sent one
  // before it.
  const query = () => app.market.control.requests('/seller/transaction/orders').at(-1)?.query;
  return { ...app, callback, sent, query };
}

test('ten new orders are accepted at once, and the screen’s opener is called', async () => {
  const { press, waitFor, sent, callback, sees } = await open();
  // One order is ticked beforehand, so choosing all has to complete the selection to ten rather
  // than clear it.
  await press(/^VSO/);
  await press('Pilih Semua');
  await press('Terima 10 Pesanan Sekaligus');
  await press('Terima 10 Pesanan');
  await waitFor('Yeay! 10 Pesanan berhasil diterima');
  await settle(600);
  // One request carries the ten numbers, instead of ten requests with one each.
  expect(sent()).toMatchObject([{ invoice_number: { length: 10 } }]);
  expect(callback).toHaveBeenCalledTimes(1);
  await press('Periksa Daftar Pesanan');
  expect(sees('Terima 0 Pesanan Sekaligus')).toBe(true);
  expect(sees('Menampilkan 4 Pesanan Baru')).toBe(true);
});

test('what the marketplace refuses stays chosen, in whole or in part', async () => {
  const { market, press, waitFor, sees, callback, sent } = await open();
  await press('Pilih Semua');
  market.control.route({ method: 'PUT', path: BULK, refuse: 'Server sibuk', times: 1 });
  await press('Terima 10 Pesanan Sekaligus');
  await press('Terima 10 Pesanan');
  await waitFor('Semua pesanan kamu gagal diterima');
  expect(sees('Server sibuk')).toBe(true);
  await press('Periksa pesanan');

  // Nothing was accepted, so the opener has nothing to refresh.
  expect(callback).not.toHaveBeenCalled();
  // One of the ten chosen orders can no longer be accepted, which makes the next try succeed for
  // nine and fail for one.
  market.act.buyerCancels('newByQris');
  await press('Terima 10 Pesanan Sekaligus');
  await press('Terima 10 Pesanan');
  await waitFor('1 dari 10 pesanan kamu gagal diterima');
  // Where they wait below, the nine others must no longer offer "Terima".
  expect(callback).toHaveBeenCalledTimes(1);
  await press('Periksa pesanan');
  // The nine accepted orders stay chosen along with the refused one, so the button still counts
  // ten.
  expect(sees('Terima 10 Pesanan Sekaligus')).toBe(true);

  // Sent again, the nine would go one step further.
  await press('Terima 10 Pesanan Sekaligus');
  await press('Terima 10 Pesanan');
  await waitFor('1 dari 10 pesanan kamu gagal diterima');
  // Taken from the first request, as the later ones can't be relied on to show what was chosen at
  // the start.
  const chosen = sent()[0]?.invoice_number as string[];
  const steps = market.account().orders.filter((one) => chosen.includes(one.invoice_number));
  // The nine stand at status 5 and the cancelled one at 9. Had the repeated try moved them on, the
  // nine would no longer be at 5.
  expect(steps.map(({ status_id }) => status_id).toSorted()).toEqual([...Array(9).fill(5), 9]);
});

test('of a try that got lost only the orders that it has accepted count', async () => {
  const { market, press, waitFor, sent } = await open();
  await press('Pilih Semua');
  // Cancelled before the request gets lost, so the true result is nine accepted and one not.
  market.act.buyerCancels('newByQris');
  market.control.route({ method: 'PUT', path: BULK, drop: 'early', times: 1 });
  await press('Terima 10 Pesanan Sekaligus');
  await press('Terima 10 Pesanan');
  await waitFor('1 dari 10 pesanan kamu gagal diterima');
  // The tally must come without a second bulk request.
  expect(sent()).toHaveLength(1);
});

test('an order whose acceptance was never confirmed goes out when it is sent', async () => {
  const { market, press, type, waitFor, sent } = await open();
  const { sales_order_number = '' } = market.order('newByQris');
  await press(sales_order_number);
  // The connection is cut, so the app can say only that the order may have been accepted.
  market.control.route({ method: 'PUT', path: BULK, drop: 'cut', times: 1 });
  await press('Terima 1 Pesanan Sekaligus');
  await press('Terima 1 Pesanan');
  await waitFor(/mungkin sudah diterima/);
  market.control.clearRoutes();
  await act(async () => nav.navigate('form-bulk-transaction', { type: 'sent-order' }));
  await type('Cari no Sales Order', sales_order_number);
  await settle(400);
  await press(sales_order_number);
  await press('Kirim 1 Pesanan Sekaligus');
  await press('Kirim 1 Pesanan');
  await waitFor('Yeay! 1 Pesanan Siap Dikirim');
  // One request for the acceptance and one for the sending: the unconfirmed acceptance isn't
  // repeated in between.
  expect(sent()).toHaveLength(2);
});

test('orders to send are found by courier, product and keyword', async () => {
  const { press, type, query, waitFor } = await open({ type: 'sent-order' });
  await press('Kurir: Semua');
  await press('Kurir Pribadi');
  await userEvent.press(screen.getByText('Semua Produk'));
  await press('Terapkan');
  await waitFor('Kurir: Kurir Pribadi');
  await type('Cari no Sales Order', 'VSO');
  await settle(400);
  const place = { type: '1', status: '2', limit: '10', page: '1' };
  const found = { product_type: '1,2', shipping_agency_name: 'Kurir Pribadi', keyword: 'VSO' };
  // An exact comparison, so a parameter too many fails as well. Choosing all products arrives as
  // "1,2", and the search starts at page 1.
  expect(query()).toEqual({ ...place, ...found });
});

test('orders that can’t be loaded aren’t counted as none', async () => {
  const { market, open: show, waitFor, sees } = await openApp('help', { signedIn: true });
  const path = '/seller/transaction/orders';
  // The app starts on another screen so that this refusal is in place before the list loads for
  // the first time. `open` above wouldn't do, as it waits for a count.
  market.control.route({ method: 'GET', path, refuse: 'Server penuh', times: 1 });
  await show('form-bulk-transaction');
  await waitFor('Server penuh');
  expect(sees(/^Menampilkan/)).toBe(false);
});

/**
 * Looks the checkbox up at each call, since its state changes with the filter.
 */
const all = () => screen.getByRole('checkbox', { name: 'Pilih Semua' });

test('orders that the filter hides don’t go out unseen', async () => {
  const app = await open({ type: 'sent-order' });
  const { market, press, waitFor, waitUntilGone, sees, sent } = app;
  // Resets first, so the choices of an earlier call don't add to the new ones.
  const filterBy = async (...choices: string[]) => {
    await press(/^Kurir: /);
    await press('Reset');
    for (const choice of choices) await press(choice);
    await press('Terapkan');
    await settle(600);
  };
  await filterBy('Kurir Pribadi');
  await press('Pilih Semua');
  expect(all()).toBeChecked();
  await filterBy('Ambil Ditempat');
  // "Pilih Semua" speaks for the visible orders only. The two chosen under the other courier are
  // still chosen, and the notice below counts them.
  expect(all()).not.toBeChecked();
  await waitFor(/^2 pesanan terpilih tidak tampil dengan filter/);
  await press('Pilih Semua');
  expect(all()).toBeChecked();
  // Coming back to the first courier shows that its orders stayed chosen while they were hidden.
  await filterBy('Kurir Pribadi');
  expect(all()).toBeChecked();
  await filterBy('Ambil Ditempat');
  // Drops the hidden choices alone; the visible ones must still be ticked afterwards.
  await press('Batalkan pilihannya');
  await waitUntilGone(/tidak tampil dengan filter/);
  expect(all()).toBeChecked();
  await press(/^Kirim \d+ Pesanan Sekaligus$/);
  await press(/^Kirim \d+ Pesanan$/);
  await waitFor(/^Yeay!/);
  // Gathers the numbers from whatever bulk requests went out, then looks up each order's courier.
  // A single hidden order among them would add a second name to the set.
  const invoices = sent().flatMap((body) => body.invoice_number as string[]);
  const couriers = invoices.map((one) => market.order(one).shipment.shipping_agency_name);
  expect(new Set(couriers)).toEqual(new Set(['Ambil Ditempat']));
  await press('Periksa Daftar Pesanan');
  await filterBy('Ambil Ditempat', 'Barang');
  expect(sees('Pesanan tidak ditemukan')).toBe(true);
});

test('a walkthrough leads from the new orders to the bulk action, and sends nothing', async () => {
  Object.assign(FEATURE_FLAG, { BULK_ACCEPT_ORDER: true, WALKTHROUGH_ACCEPT_ORDER: true });
  const { market, press, waitForRoute, waitFor } = await openApp('help', {
    signedIn: true,
    seen: ORDER_NOTICES,
  });
  // The walkthrough begins on the transactions tab, at the new orders, and opens the bulk screen
  // itself.
  await act(async () => nav.openTab('Transaksi', { type: 1, _statusID: 1 }));
  await waitFor('Fitur Terima Pesanan Massal');
  await press('Mengerti');
  await waitFor('Klik disini untuk melakukan terima pesanan sekaligus.');
  await press('Selanjutnya');
  await waitFor('Klik disini untuk terima pesanan sekaligus.');
  await press('Selanjutnya');
  await waitForRoute('form-bulk-transaction');
  await waitFor('Klik disini untuk memilih pesanan satu persatu.');
  await press('Selanjutnya');
  await waitFor('Klik disini untuk memilih seluruh pesanan.');
  await press('Selanjutnya');
  await press('Tutup');
  await waitFor('Terima 0 Pesanan Sekaligus');
  // The tour points at the real buttons, so this makes sure that none of its steps accepted an
  // order.
  expect(market.control.requests(BULK)).toEqual([]);
  const seen = ['s_bulk_confirm', 's_bulk_order'];
  // Both parts of the tour are recorded with the seller. Other flags may be there too, so only
  // these two are asked for.
  expect(market.account().user.seller?.flagging).toEqual(expect.arrayContaining(seen));
});
