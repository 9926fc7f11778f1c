/*
 * Runs the cashier's home in the whole app against a simulated marketplace, and checks what the
 * seller sees together with the queries that were sent. `openHome` and `openReport` bring the app
 * to a common starting point; the tests then press, wait and compare the recorded requests by
 * their position. Because positions count from the first load, an extra or missing request shifts
 * the ones after it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { formatDate } from '../../../foundation/dates';
import { rupiah } from '../../../foundation/money';
import { openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';
import { handleAddProduct } from '../store/cart';

const SALES = '/seller/order-offline';
const REPORT = `${SALES}/download/csv`;

async function openHome() {
  const app = await openApp('vornaKasir', { signedIn: true });
  // With this row on screen the first load is over, so `queries()[0]` is that load in each test
  // that starts here.
  await app.waitFor('KASIR-0017');
  const queries = (path = SALES) => app.market.control.requests(path).map(({ query }) => query);
  /** In the sheet's fields, which name themselves with their text. */
  const choose = async (field: RegExp, choice: string) => {
    await app.press(field);
    await settle(500);
    await app.press(choice);
    await settle(500);
  };
  return { ...app, queries, choose };
}

const now = new Date();
/**
 * In January the month -1 rolls back to December of the year before. The 5th and 9th exist in each
 * month, and one press of "Bulan sebelumnya" reaches them.
 */
const lastMonth = (day: number) => new Date(now.getFullYear(), now.getMonth() - 1, day, 12);
const nameOf = (day: number) => formatDate(lastMonth(day), 'D MMMM YYYY');
/**
 * Two digits for the day here, as in 05, while `nameOf` gives the calendar's 5.
 */
const RANGE = `${formatDate(lastMonth(5), 'DD MMMM YYYY')} - ${formatDate(lastMonth(9), 'DD MMMM YYYY')}`;
/**
 * The blank at the end of both values is part of what is sent.
 */
const PERIOD = {
  start_date: formatDate(lastMonth(5), 'YYYY-MM-DD 00:01:00 '),
  end_date: formatDate(lastMonth(9), 'YYYY-MM-DD 23:59:00 '),
};

test('the home shows the last seven days page by page, and drops a sale that was begun', async () => {
  const { market, store, queries, sees, press, waitForRoute, waitFor } = await openHome();
  // A day below 1 rolls back as well: on 3 May, 3 - 7 = -4 gives 26 April.
  const start = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 7);
  const first = { page: '1', limit: '10', start_date: formatDate(start, 'YYYY-MM-DD 00:01:00') };
  expect(queries()).toEqual([{ ...first, end_date: expect.stringMatching(/ \d\d:\d\d:\d\d$/) }]);
  // The expected total covers 15 sales, though the first page asks for 10, so adding up the loaded
  // rows wouldn't do. Expired and cancelled sales don't count.
  const total = market
    .account()
    .sales.slice(0, 15)
    .filter(({ status_id }) => !['Expired', 'Dibatalkan'].includes(status_id))
    .reduce((sum, { price_total }) => sum + price_total, 0);
  expect(sees(rupiah(total))).toBe(true);

  const list = screen.getByText('KASIR-0017');
  await fireEvent(list, 'endReached');
  await settle(500);
  // The second page repeats the `end_date` of the first, so both are cut from the same period.
  expect(queries()[1]).toEqual({ ...queries()[0], page: '2' });

  await press('Tambah');
  await waitForRoute('pilihProduk');
  await act(async () => {
    // Begins a sale directly in the store; coming home has to empty it again.
    store.dispatch(handleAddProduct({ tipe: 'first', data: { product_id: 'a', quantity: 1 } }));
  });
  await press('Kembali');
  await waitForRoute('vornaKasir');
  await waitFor('KASIR-0017');
  expect(store.getState().vornaKasir.productSelected).toEqual([]);
  // Both pages again, as they were.
  expect(queries()).toHaveLength(4);
});

test('choices narrow the list once they are saved, and "Reset" takes them back', async () => {
  const { queries, sees, press, choose, waitFor, waitForRoute, waitUntilGone } = await openHome();
  await press('Filter');
  await choose(/^Status/, 'Expired');
  await press('Tutup');
  await settle(500);
  expect(queries()).toHaveLength(1);
  expect(sees('Reset')).toBe(false);

  await press('Filter');
  await choose(/^Metode Pembayaran/, 'Bayar di Tempat');
  await press('Simpan');
  await settle(500);
  await waitFor('Data tidak ditemukan');
  // The status comes from the first visit to the sheet, closed without saving: the choice was kept
  // and counts with this save.
  expect(queries()[1]).toMatchObject({ status: '15', payment_method: 'CASH', page: '1' });
  expect(['Expired', 'Cash'].every(sees)).toBe(true);
  // A sale may have been paid since.
  await press('Filter');
  await press('Simpan');
  await settle(500);
  expect(queries()[2]).toMatchObject({ status: '15', page: '1' });

  await press('Tambah');
  await waitForRoute('pilihProduk');
  await press('Kembali');
  await waitForRoute('vornaKasir');
  await settle(500);
  expect(queries()[3]).toMatchObject({ status: '15', page: '1' });
  expect(sees('Expired')).toBe(true);

  await press('Reset');
  await waitFor('KASIR-0017');
  await waitUntilGone('Reset');
  expect(queries()[4]).not.toHaveProperty('status');
});

test('a range counts from its first to its last day', async () => {
  const { queries, press, waitFor } = await openHome();
  await press('Filter');
  await press(/^Rentang Waktu/);
  await press('Bulan sebelumnya');
  await press(nameOf(5));
  // One day alone is a range, too.
  await press('Pilih');
  await press('Simpan');
  await settle(500);
  // The first ten characters are the date, so one day runs from 00:01 to 23:59 of itself.
  const day = PERIOD.start_date.slice(0, 10);
  expect(queries()[1]).toMatchObject({
    start_date: PERIOD.start_date,
    end_date: `${day} 23:59:00 `,
  });
  await press('Filter');
  await press(/^Rentang Waktu/);
  // The calendar has to open at the month of the range already chosen, as nothing turns it back
  // here. The two taps replace the single day.
  await press(nameOf(5));
  await press(nameOf(9));
  await press('Pilih');
  await press('Simpan');
  await waitFor(RANGE);
  await settle(500);
  expect(queries()[2]).toMatchObject(PERIOD);
});

test.each([
  ['refused', { refuse: 'Sedang diperbaiki', code: 202 }, 'Sedang diperbaiki'],
  ['cut off', { drop: true as const }, /^Yah.. Koneksi Anda terputus/],
])('a list that is %s says so, and loads when asked again', async (_, how, text) => {
  // Starts on another page, so that the faulty answer is in place before the home sends its first
  // request.
  const app = await openApp('help', { signedIn: true });
  // `times: 1` spoils one answer, so the retry gets through; the delay leaves time to look at the
  // page while it loads.
  app.market.control.route({ method: 'GET', path: SALES, delayMs: 500, ...how, times: 1 });
  await app.open('vornaKasir');
  await app.waitFor('Total Transaksi');
  // An unknown total must not read as zero, neither while loading nor after the failure.
  expect(app.sees('Rp0')).toBe(false);
  await app.waitFor(text);
  expect(app.sees('Rp0')).toBe(false);
  await app.press('Coba Lagi');
  await app.waitFor('KASIR-0017');
});

async function openReport() {
  const app = await openHome();
  const download = async () => {
    await app.press('Download');
    await settle(1000);
  };
  await app.press('Download laporan');
  expect(screen.getByRole('button', { name: 'Download' })).toBeDisabled();
  await app.press(/^Rentang Waktu/);
  await settle(500);
  await app.press('Bulan sebelumnya');
  await app.press(nameOf(5));
  await app.press(nameOf(9));
  await app.press('Pilih');
  await settle(500);
  return { ...app, download };
}

describe('a report', () => {
  test('is asked for by its own name of QRIS, and saved as it is', async () => {
    const { saved } = openDevice();
    const { queries, choose, download, waitFor, press, sees } = await openReport();
    await choose(/^Metode Pembayaran/, 'QRIS');
    await download();
    await waitFor('Export Berhasil');
    expect(queries(REPORT)).toEqual([{ ...PERIOD, payment_method: 'QREN' }]);
    expect(saved.map(({ name }) => name)).toEqual([
      expect.stringMatching(/^\d+-laporan-kasir\.csv$/),
    ]);
    await press('Tutup');
    await settle(500);
    await press('Download laporan');
    await settle(500);
    expect(sees(RANGE)).toBe(false);
  });

  // The marketplace's own words show in the first case; the other four fall back to the general
  // text.
  test.each([
    ['refused', { refuse: 'Laporan terlalu besar', code: 202 }, 'Laporan terlalu besar'],
    ['refused without a word', { refuse: '' }, 'File gagal diunduh.'],
    ['cut off', { drop: true as const }, 'File gagal diunduh.'],
    ['answered without a file', { withoutData: true }, 'File gagal diunduh.'],
    [
      'answered with a file that is gone',
      { data: 'files.umkm.example/x.csv' },
      'File gagal diunduh.',
    ],
  ])('that is %s has failed', async (_, how, text) => {
    openDevice();
    const { market, download, waitFor, sees, press } = await openReport();
    market.control.route({ method: 'GET', path: REPORT, ...how });
    await download();
    await waitFor('Export Gagal');
    expect(sees(text)).toBe(true);
    await press('Coba Lagi');
    // After a failure the sheet comes back with the range still chosen.
    await waitFor(RANGE);
  });
});

test('fields that the marketplace leaves empty break no page', async () => {
  const { market, sees, press, waitFor, waitForRoute } = await openHome();
  const sale = { invoice_number: 'INV-1', order_number: 'KASIR-KOSONG', product: null };
  const orders = { list_product: [{ ...sale, payment_info: null }], filter_date: null };
  market.control.route({ method: 'GET', path: SALES, data: { orders } });
  market.control.route({ method: 'GET', path: `${SALES}/*`, withoutData: true });
  // The home has loaded already; leaving and returning makes it ask again and get the sparse
  // answer.
  await press('Tambah');
  await waitForRoute('pilihProduk');
  await press('Kembali');
  await waitFor('KASIR-KOSONG');
  await press('Lihat Detail');
  await waitForRoute('detailTransactionKasir');
  await settle(300);
  expect(sees(/undefined|NaN|gagal/)).toBe(false);
});
