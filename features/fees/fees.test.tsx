/*
 * Drives the invoice list, its filter and sorting sheets and the invoice detail through the app,
 * against a market whose requests can be read back and whose answers can be replaced. Most tests
 * begin with `openFees`, which returns once an invoice number is on the screen. The paging test
 * leaves the screens out and dispatches the list action on a bare store, so that it decides itself
 * which requests overlap.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../core/navigation/navigation';
import { formatDate } from '../../foundation/dates';
import { wait } from '../../foundation/wait';
import type { SellerTrxFee } from '../../services/types/fee';
import { openApp } from '../../testing/openApp';
import { openStore } from '../../testing/openStore';
import { settle } from '../../testing/time';
import { getTransactionFeeList } from './actions';

/**
 * Serves both to route answers and to look up what was asked, so the two cannot drift apart.
 */
const PATH = '/seller/trx-fee';
const LIST = { method: 'GET', path: PATH };
const EMPTY = 'Biaya Transaksi Tidak Ditemukan.';

/**
 * The day goes into the timestamp as it is and so needs two digits: `invoice('2024-02', 27)` gives
 * 2024-02-27T09:00:00.000Z.
 */
const invoice = (month: string, day = 28): SellerTrxFee => ({
  created_at: `${month}-${day}T09:00:00.000Z`,
});
/**
 * Without a next page the paginator says that the list ends here. `page` stays 1 whatever page was
 * asked for.
 */
const pageOf = (rows: SellerTrxFee[], nextPage: number | null = null) => ({
  seller_trx_fee: rows,
  paginator: { hasNextPage: nextPage !== null, nextPage, page: 1 },
});

async function openFees() {
  const app = await openApp('transaction-fee', { signedIn: true });
  await app.waitFor(/^BTP-/);
  // A function, so that each call reads the latest request at that moment, not the one made on
  // opening.
  const query = () => app.market.control.requests(PATH).at(-1)?.query;
  return { ...app, query };
}

test('invoices are narrowed to a month and sorted; either can be taken back', async () => {
  const app = await openFees();
  await app.press('Filter periode');
  await app.press('Pilih Periode, Pilih Periode');
  await app.press('Februari');
  await app.press('Simpan');
  await settle(400);
  // A month alone is not enough: the year is still empty, and the form wants both.
  expect(screen.getByRole('button', { name: 'Terapkan' })).toBeDisabled();
  await app.press('Pilih Tahun, Pilih Tahun');
  // The wheel is not turned. An empty field opens at index 0, which is the present year, and that
  // is what gets saved.
  await app.press('Simpan');
  await settle(400);
  await app.press('Terapkan');
  await app.waitFor(EMPTY);
  // Februari stands at index 1 of the months and is sent as 2. No sorting was chosen, so its two
  // keys are missing.
  expect(app.query()).toEqual({ page: '1', period: '2', year: String(new Date().getFullYear()) });
  expect(screen.queryByRole('button', { name: 'Urutkan' })).toBeNull();

  await app.press('Filter periode');
  // The reopened sheet starts from the applied period, so the field's name now ends with the
  // month, not the placeholder.
  await app.press('Pilih Periode, Februari');
  expect(screen.getByRole('radio', { name: 'Februari' })).toBeChecked();
  await app.press('Simpan');
  await settle(400);
  await app.press('Hapus filter');
  await app.waitFor(/^BTP-/);
  // The second round presses the same sorting again, which takes it away and leaves only the page
  // in the query.
  for (const sorting of [{ sort: 'fee', sorttype: 'asc' }, {}]) {
    await settle(400);
    await app.press('Urutkan');
    await app.press('Nilai terkecil');
    await app.waitFor(/^BTP-/);
    expect(app.query()).toEqual({ page: '1', ...sorting });
  }
});

test('the years end with the present one, also in an app left open over New Year', async () => {
  const app = await openFees();
  // The clock moves after the app has opened, so a list of years made once at load would fail
  // here.
  jest.setSystemTime(new Date(new Date().getFullYear() + 1, 0, 1, 9));
  await app.press('Filter periode');
  await app.press('Pilih Tahun, Pilih Tahun');
  expect(screen.getAllByRole('radio')[0]).toHaveAccessibleName(String(new Date().getFullYear()));
});

test('a further page joins the months that are there; the newest search wins', async () => {
  // The 50 ms answer and the 10 ms wait further down have to overlap on the real clock.
  jest.useRealTimers();
  const { market, dispatch, state } = await openStore({ signedIn: true });
  const answer = (...page: Parameters<typeof pageOf>) =>
    market.control.route({ ...LIST, data: pageOf(...page) });
  // Reduces each month to its key and its number of invoices, enough to see both merging and
  // doubling.
  const months = () =>
    state().transactionFee.list.data.map(({ yearMonth, data }) => [yearMonth, data.length]);
  const load = (page: number, type?: 'RESET', period?: number) =>
    dispatch(getTransactionFeeList({ page, period }, type));

  answer([invoice('2024-03'), invoice('2024-02')], 2);
  await load(1, 'RESET');
  answer([invoice('2024-02', 27), invoice('2024-01')], 3);
  // Page 2 is asked for twice at once. February must end with 2 invoices, one from each page; 3
  // would mean that the page was added twice.
  await Promise.all([load(2), load(2)]);
  expect(months()).toEqual([
    ['2024-03', 1],
    ['2024-02', 2],
    ['2024-01', 1],
  ]);

  market.control.route({ ...LIST, data: pageOf([invoice('2019-01')]), delayMs: 50 });
  const slow = load(1, 'RESET');
  // Lets the first search meet the delayed route before `answer` replaces it. Its rows then come
  // in last and must not displace those of the second search.
  await wait(10);
  answer([invoice('2020-01')]);
  await Promise.all([slow, load(1, 'RESET', 1)]);
  expect(months()).toEqual([['2020-01', 1]]);
});

test('an invoice shows its orders and sums, and opens a tax invoice', async () => {
  const app = await openFees();
  // The stored list holds months, so `first` is a month's section, not an invoice.
  const [first] = app.store.getState().transactionFee.list.data;
  await app.press('Lihat Detail');
  await app.waitFor('Daftar Pembayaran');
  expect(app.sees(formatDate(first?.created_at, 'MMMM YYYY'))).toBe(true);
  // Two orders are shown until "Lihat Semua" unfolds the rest; their full number must then be
  // readable, too.
  expect(screen.getAllByText(/^VSO-/)).toHaveLength(2);
  await app.press('Lihat Semua');
  const orders = screen.getAllByText(/^VSO-/);
  expect(orders.length).toBeGreaterThan(2);
  expect(app.sees(String(orders.length))).toBe(true);
  await app.press('Tutup');
  await app.press('Faktur PPN');
  await app.press(/^FAKTURPPN-\d{4}-\d\d-\d\d$/);
  await app.waitForRoute('previewDocument');
  expect(app.route()?.params).toMatchObject({ link: expect.stringMatching(/faktur-ppn.*pdf$/) });
});

test('an invoice stays as it was left, also below another one', async () => {
  const app = await openFees();
  // Flattened across the months, because the second invoice may belong to another month than the
  // first.
  const [first, second] = app.store.getState().transactionFee.list.data.flatMap(({ data }) => data);
  await app.press('Lihat Detail');
  await app.press('Lihat Semua');
  const count = screen.getAllByText(/^VSO-/).length;
  // Puts the same screen on top of itself with another id. The unfolded orders of the lower one
  // must survive this.
  await act(async () => nav.push('transaction-fee-detail', { id: second?.invoice_number }));
  await app.waitFor(second?.invoice_number ?? '');
  await act(async () => nav.goBack());
  await app.waitFor(first?.invoice_number ?? '');
  expect(app.sees('Tutup')).toBe(true);
  expect(screen.getAllByText(/^VSO-/)).toHaveLength(count);
});

test('an invoice that fails to load can be asked for again, and may lack every field', async () => {
  const app = await openFees();
  const detail = { method: 'GET', path: `${PATH}/:id` };
  app.market.control.route({ ...detail, withoutData: true });
  // The refusal holds for one request only. The retry then gets the answer without data from the
  // route set above.
  app.market.control.route({ ...detail, refuse: 'Sedang dihitung', times: 1 });
  await app.press('Lihat Detail');
  await app.waitFor('Sedang dihitung');
  expect(app.sees('Faktur PPN')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('Jumlah Transaksi');
  // With no data the three sums fall back to zero instead of staying blank.
  expect(screen.getAllByText('Rp0')).toHaveLength(3);
  await app.press('Faktur PPN');
  await app.waitFor('Belum ada faktur PPN.');
});
