import { act, screen, userEvent, within } from '@testing-library/react-native';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { nav, setCurrentParams, shownScreen } from '../../../core/navigation/navigation';
import { tellNews } from '../../../core/navigation/news';
import type { TabParams } from '../../../core/navigation/params';
import { setIsNewUser } from '../../../core/session/profile';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import type { TransactionOrder } from '../../../services/types/order';
import { openApp } from '../../../testing/openApp';
import { openOrders } from '../../../testing/openOrders';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';
import { GET_TRANSACTION_SUMMARY } from '../actionTypes';
import { getTransactionSummary } from '../actions';

const LIST = '/seller/transaction/orders';

/** The Transaksi tab of a seller who has seen its notices. */
async function open(params?: TabParams['Transaksi'], seen = ORDER_NOTICES) {
  const app = await openApp('help', { signedIn: true, seen });
  await act(async () => nav.openTab('Transaksi', params));
  await app.waitFor(/^VSO/);
  await settle(600);
  const asked = () => app.market.control.requests(LIST).map(({ query }) => query);
  return { ...app, asked, lastAsked: () => asked().at(-1) };
}

const listOf = (type: number | '') => screen.getByTestId(`orders-${type}`);
const button = (name: string) => within(listOf('')).getByRole('button', { name });
const acceptButtons = (busy: boolean) =>
  within(listOf('')).queryAllByRole('button', { name: 'Terima Pesanan', busy });

test('a list asks for what its tab, chips, search and filter say, and only when it shows', async () => {
  const { press, type, asked, lastAsked } = await open();
  expect(asked()).toEqual([{ page: '1' }, { type: '1', page: '1' }]);

  await press(/^Status Pesanan/);
  await press(/^Perlu Dikirim/);
  await settle(50);
  expect(lastAsked()).toEqual({ type: '1', status: '2', page: '1' });
  await press(/^Perlu Dikirim/);
  await settle(50);
  expect(lastAsked()).toEqual({ type: '1', page: '1' });

  const before = asked().length;
  await type('Cari pesanan (pembeli,..)', 'batik');
  await settle(400);
  await press('Filter');
  await press('Nominal Terbesar');
  await press('Barang');
  await press('Jasa');
  await press('Tampilkan Hasil');
  await settle(900);
  const found = { keyword: 'batik', price_filter: 'DESC', product_type: '1,2,3', page: '1' };
  expect(asked().slice(before)).toEqual([
    { type: '1', keyword: 'batik', page: '1' },
    { type: '1', ...found },
  ]);
  await press('Semua');
  await settle(50);
  expect(asked().slice(before + 2)).toEqual([found]);
});

function isMarked() {
  const [filter] = screen.getAllByRole('button', { name: 'Filter' });
  return filter?.props['aria-pressed'] as boolean;
}

test('a filter shows wherever it holds, says when nothing matches, and is lifted', async () => {
  const { market, press, type, sees, waitFor, lastAsked } = await open();
  const submit = async () => {
    await press('Tampilkan Hasil');
    await settle(900);
  };
  expect(isMarked()).toBe(false);
  await press('Filter');
  await press('Jasa');
  await press('Ambil Ditempat');
  await submit();
  await press(/^Dibatalkan/);
  await waitFor('Pesanan tidak ditemukan');
  expect([isMarked(), sees('Saat ini Anda belum memiliki pesanan.')]).toEqual([true, false]);
  await press('Filter');
  await press('Reset');
  await submit();
  expect([isMarked(), lastAsked()]).toEqual([false, { type: '5', page: '1' }]);
  await type('Cari pesanan (pembeli,..)', 'tidak ada');
  await waitFor('Pesanan tidak ditemukan');
  await type('Cari pesanan (pembeli,..)', '');
  await waitFor(/^VSO/);
  // Its other orders are still there.
  market.account().orders = market.account().orders.filter(({ status_id }) => status_id !== 10);
  await press('Ditolak Penjual');
  await waitFor('Pesanan tidak ditemukan');
});

test('the filter keeps its couriers when the tab can’t load again', async () => {
  const { market, press, waitFor } = await open();
  market.control.route({ method: 'GET', path: '/*', drop: true });
  await act(async () => tellNews(shownScreen()?.key ?? ''));
  await settle(50);
  await press('Filter');
  await waitFor('Kilat Ekspres');
});

test.each<[string, TabParams['Transaksi'], object | undefined]>([
  ['a tab with its chip', { transType: 4, subMenu: 2 }, { type: '4', status: '2', page: '1' }],
  [
    'numbers as text',
    { type: '4', _statusID: '1' } as never,
    { type: '4', status: '1', page: '1' },
  ],
  ['a tab that doesn’t exist', { type: 99, _statusID: 1 }, undefined],
  ['a tab without its chip', { transType: 4 }, undefined],
])('a push message names %s', async (_what, params, query) => {
  const { asked } = await open(params);
  const all = [{ page: '1' }, { type: '1', page: '1' }];
  if (query) expect(asked()).toContainEqual(query);
  else expect(asked()).toEqual(all);
});

test('chips that come for all orders neither show nor filter them unseen', async () => {
  const { store, sees, lastAsked } = await open();
  const [all, ...tabs] = store.getState().transaction.summary.data;
  const data = [{ ...all, children: [{ status_id: 1, name: 'Baru Semua' }] }, ...tabs];
  await act(async () => store.dispatch(GET_TRANSACTION_SUMMARY.success({ data })));
  await act(async () => nav.openTab('Transaksi', { _statusID: 1 }));
  await settle(300);
  expect([sees('Baru Semua'), lastAsked()?.status]).toEqual([false, undefined]);
  expect(store.getState().transaction.selectedStatus.status_id).toEqual({});
});

test('a chip shows its own orders, however late those of the former one are', async () => {
  const { market, press, waitFor, sees } = await open({ type: 1 });
  market.control.route({ method: 'GET', path: LIST, delayMs: 500, times: 1 });
  await press(/^Pesanan Baru/);
  await press(/^Perlu Dikirim/);
  await waitFor('Kirim Pesanan');
  await settle(1000);
  expect(sees('Terima Pesanan')).toBe(false);
});

test('after an action the card, the counts and the next tab agree', async () => {
  const { press, waitFor, asked } = await open();
  await press('Terima Pesanan');
  await press('Terima Pesanan');
  await waitFor('Berhasil mengubah status pesanan.');
  await settle(600);
  expect(asked().slice(2)).toEqual([{ page: '1' }]);
  const [card] = screen.getAllByText(/^Diproses$/);
  expect(card).toBeOnTheScreen();
  await press(/^Status Pesanan/);
  await settle(100);
  expect(asked().slice(3)).toContainEqual({ type: '1', page: '1' });
});

test.each([
  ['', undefined, 'Kirim Pesanan'],
  [', though in vain', 'Server penuh', 'Terima Pesanan'],
])('an accepted order’s buttons wait until the list has loaded%s', async (_, refuse, next) => {
  const app = await openOrders();
  await app.pressOn('newByQris', 'Terima Pesanan');
  app.market.control.route({ method: 'GET', path: LIST, delayMs: 1000, refuse, times: 1 });
  await app.press('Terima Pesanan');
  await app.waitUntilGone('Terima Pesanan?');
  for (const ms of [0, 900]) {
    await settle(ms);
    expect(button('Terima Pesanan')).toBeBusy();
    expect(button('Tolak Pesanan')).toBeBusy();
  }
  await settle(1000);
  expect(button(next)).not.toBeBusy();
});

test('screen readers hear which dialog has opened over an order', async () => {
  const app = await openOrders();
  await app.pressOn('newTempo', 'Tolak Pesanan');
  await app.press(/Stok Habis$/);
  const open = screen.container?.queryAll(({ type }) => type === 'Modal') ?? [];
  const names = open.map(({ props }) => props['aria-label'] as string);
  expect(names).toEqual(['Tolak Pesanan', 'Catatan Ditolak']);
});

test('who accepts two orders waits for both until the newer load is there', async () => {
  const app = await open();
  app.market.control.route({ method: 'GET', path: LIST, delayMs: 3000, times: 2 });
  // The second of the others is paid by a card, whose fee would have to be agreed to.
  for (const at of [0, 1]) {
    const [accept] = acceptButtons(false).slice(at);
    if (accept) await userEvent.press(accept);
    await app.press('Terima Pesanan');
    await settle(1200);
  }
  await settle(1500);
  expect(acceptButtons(true)).toHaveLength(2);
  await settle(2000);
  expect(acceptButtons(true)).toHaveLength(0);
});

test('the lists follow what happens to an order that a push message has opened', async () => {
  const { market, press, waitFor, waitUntilGone, asked } = await open();
  await act(async () =>
    nav.navigate('detailTransaction', { transaction_id: market.order('newByQris').invoice_number }),
  );
  await waitFor('Segera proses pesanan ini!');
  await press('Terima Pesanan');
  await press('Terima Pesanan');
  await waitFor('Kirim Pesanan');
  await settle(600);
  await act(async () => nav.goBack());
  await waitUntilGone('Detail Pesanan');
  // Once for the message, once for what the seller did.
  expect(asked().slice(2)).toEqual([{ page: '1' }, { page: '1' }]);
  expect(screen.getAllByText(/^Diproses$/)[0]).toBeOnTheScreen();
});

test('parameters for the open tab turn its lists, whether they name the tab or its screen', async () => {
  const { asked } = await open({ type: 3, _statusID: 2 });
  const askedAfter = async (move: () => void) => {
    const before = asked().length;
    await act(async () => move());
    await settle(600);
    return asked().slice(before);
  };
  expect(
    await askedAfter(() => setCurrentParams({ type: 2, _statusID: 1, isSameScreen: true })),
  ).toContainEqual({ type: '2', status: '1', page: '1' });
  expect(
    await askedAfter(() => nav.openTab('Transaksi', { transType: 4, subMenu: 2 })),
  ).toContainEqual({ type: '4', status: '2', page: '1' });
});

test('an order that has changed renders its own card alone', async () => {
  const { market, waitFor } = await open({ type: 3 });
  market.act.buyerPays('awaitingPayment');
  const rerendered = await rerendersOf(async () => {
    listOf(3).props.refreshControl.props.onRefresh();
    await settle(300);
  });
  expect(rerendered.filter((name) => name === 'OrderCard')).toHaveLength(1);
  await waitFor('Pembayaran Terverifikasi');
});

test('an order that newer ones have pushed onto the next page shows once', async () => {
  const { market } = await open();
  market.act.buyerOrders({ buyer: 'rina', items: { 'kemeja-batik': 1 } });
  await act(async () => listOf('').props.onEndReached());
  await settle(300);
  const { data } = listOf('').props as { data: TransactionOrder[] };
  const numbers = data.map(({ invoice_number }) => invoice_number);
  expect(numbers).toHaveLength(19);
  expect(new Set(numbers).size).toBe(19);
});

test('a buyer’s wish for another tax invoice leads to it, and only then the next notice shows', async () => {
  const { market, press, sees, waitFor, waitUntilGone } = await open({}, []);
  await waitFor('Permintaan Upload Ulang Faktur Pajak');
  expect(sees('Proses Pesanan Maks. 6x24 Jam')).toBe(false);
  await press('Cek Transaksi');
  await waitUntilGone('Permintaan Upload Ulang Faktur Pajak');
  await press('Saya Mengerti');
  await waitFor('Unggah Ulang Faktur Pajak');
  const seen = ['request_orders', 'sla_process_order'];
  expect(market.account().user.seller?.flagging).toEqual(expect.arrayContaining(seen));
});

test('a notice leads to its orders once, and again when it is pressed again', async () => {
  const { market, store, press, waitFor, waitUntilGone } = await open({}, ['sla_process_order']);
  const path = '/seller/profile/flagging';
  market.control.route({ method: 'PUT', path, refuse: 'Server sibuk' });
  const openTab = () => store.getState().transaction.selectedStatus.type_id;
  const follow = async () => {
    await waitFor('Permintaan Upload Ulang Faktur Pajak');
    await press('Cek Transaksi');
    await waitUntilGone('Permintaan Upload Ulang Faktur Pajak');
    expect(openTab()).toBe(4);
  };
  await follow();
  await press(/^Status Pesanan/);
  // As after each accepted order.
  await act(async () => store.dispatch(getTransactionSummary()));
  await settle(600);
  expect(openTab()).toBe(1);
  await follow();
});

test('new sellers are shown how an order is accepted, without accepting one', async () => {
  FEATURE_FLAG.WALKTHROUGH_NEW_USER = true;
  const { market, store, press, waitFor, waitUntilGone } = await open();
  await act(async () => store.dispatch(setIsNewUser(true)));
  await waitFor('Klik disini untuk menerima dan memproses pesanan baru.');
  await press('Selanjutnya');
  await waitFor('Klik disini untuk mengkonfirmasi proses pesanan.');
  await press('Selesai');
  await waitUntilGone('Terima Pesanan?');
  expect(market.order('newByQris').status_id).toBe(8);
  expect(market.account().user.seller?.flagging).toContain('new_order_trx');
  FEATURE_FLAG.WALKTHROUGH_NEW_USER = false;
});

test('an order whose acceptance was never confirmed shows as it is by now', async () => {
  const app = await openOrders();
  const { control } = app.market;
  const path = '/seller/fulfillment/orders/:invoice/process-seller';
  control.route({ method: 'POST', path, drop: 'after', times: 1 });
  const detail = '/seller/transaction/orders/:invoice';
  control.route({ method: 'GET', path: detail, drop: true });
  await app.pressOn('newByQris', 'Terima Pesanan');
  await app.press('Terima Pesanan');
  await app.waitFor(/mungkin sudah diterima/);
  await app.pressOn('newByQris', 'Kirim Pesanan');
});
