/*
 * Runs the report flow through the whole app against a simulated market, from the orders tab to
 * the saved file. The first test follows a report until it is ready and checks the file's name and
 * bytes. The second has the server refuse once, and later points a report at a file that can't be
 * loaded. Both begin with the same helper, which opens the sheet at last month's calendar.
 */
import { act } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { formatDate } from '../../../foundation/dates';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import { openDevice } from '../../../testing/device';
import { openApp } from '../../../testing/openApp';

const EXPORT = '/seller/export/orders';

/** The calendar on the tab of bills, in the month before this one. */
async function open(chip?: number) {
  // Last month is used so that every pressed day lies before today, whatever the date on which the
  // tests run.
  const app = await openApp('help', { signedIn: true, seen: ORDER_NOTICES });
  await act(async () => nav.openTab('Transaksi', { type: 2, _statusID: chip }));
  await app.press('Lainnya');
  await app.press(/^Download Laporan/);
  await app.waitFor('Pilih');
  await app.press('Bulan sebelumnya');
  return { ...app, pressDay: (day: number) => app.press(lastMonth(day)) };
}

/**
 * In January the month becomes -1, which Date turns into December of the year before.
 */
function lastMonth(day: number) {
  const now = new Date();
  return formatDate(new Date(now.getFullYear(), now.getMonth() - 1, day), 'D MMMM YYYY');
}

// The days 1 and 28 exist in every month. Paging forth and back between the two presses checks
// that the first day survives a change of month.
test('a report of at most 30 days is asked for, and saved as it is once it is ready', async () => {
  const { saved } = openDevice();
  const { market, press, pressDay, waitFor, sees, waitForRoute } = await open();
  expect(sees('Laporan hanya berisi pesanan di tab “Tagihan”.')).toBe(true);
  await pressDay(1);
  await press('Bulan berikutnya');
  await press('Bulan sebelumnya');
  await pressDay(28);
  await press('28 Hari Terpilih');
  await waitFor('Diproses');
  // Without a chip the status has to be null, while the type still names the tab.
  const [{ body } = {}] = market.control.requests(EXPORT);
  expect(body).toMatchObject({ keyword: '', type: 2, status: null });

  await market.act.reportIsReady();
  await press('Lihat Semua');
  await waitForRoute('export-history');
  await waitFor('Berhasil');
  // The history is expected to hold a failed report besides the ready one.
  expect(sees('Tidak Berhasil')).toBe(true);
  await press(/^Download Export_Daftar_Transaksi_/);
  await waitFor(/^Download Berhasil/);
  const [{ name, file } = { name: '', file: new Blob() }] = saved;
  expect(name).toMatch(/^Export_Daftar_Transaksi_\d{4}-\d\d-\d\d_\d\d-\d\d-\d\d_\d+\.csv$/);
  // Written in UTF-16: read as another text it would have lost its first bytes.
  expect([...new Uint8Array(await file.arrayBuffer()).slice(0, 2)]).toEqual([0xff, 0xfe]);
});

test('a refused report says why and keeps the days; a file that is gone is no success', async () => {
  const { saved } = openDevice();
  const { market, press, pressDay, waitFor, waitForRoute, sees } = await open(1);
  const chosen = 'di tab “Tagihan” dengan status “Pesanan Diterima”.';
  await waitFor(`Laporan hanya berisi pesanan ${chosen}`);
  // Refuses a single time, so the same button can succeed on the next press.
  market.control.route({ method: 'POST', path: EXPORT, refuse: 'Laporan sedang penuh', times: 1 });
  await pressDay(5);
  // The same day pressed twice makes a range of one day. The later press on "1 Hari Terpilih"
  // finds its button only if the refusal left that range alone.
  await pressDay(5);
  await press('1 Hari Terpilih');
  await waitFor('Laporan sedang penuh');
  await press('1 Hari Terpilih');
  await waitFor('Diproses');

  // The last request is the accepted one; the refused one came before it.
  const { start_date, end_date, status } = market.control.requests(EXPORT).at(-1)?.body ?? {};
  // The moments are turned back into local time, so the check holds in any time zone.
  const days = [start_date, end_date].map((moment) => formatDate(String(moment), 'D HH:mm'));
  expect([...days, status]).toEqual(['5 00:00', '5 23:59', 1]);
  const report = market.account().reports[0];
  Object.assign(report ?? {}, {
    status_name: 'Selesai',
    file_path: 'files.umkm.example/files/x.csv',
  });
  await press('Lihat Semua');
  await waitForRoute('export-history');
  await press(/^Download Export_Daftar_Transaksi_/);
  await waitFor('File tidak dapat dimuat.');
  // Neither a success notice nor a saved file may be left behind by the failed download.
  expect([sees(/^Download Berhasil/), saved]).toEqual([false, []]);
});
