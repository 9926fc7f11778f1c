/*
 * Checks the names and the order of the reports that searches, filter choices and opened orders
 * leave behind.
 */
import { reports } from '../../../platform/reporting/reports';
import { openStore } from '../../../testing/openStore';
import { logOrderQuery, setAnalyticsLogByStatus } from './analytics';

test('what orders are searched and filtered by is logged in words', async () => {
  await openStore();
  // Empties the shared array in place, so that just the calls below are compared.
  reports.length = 0;
  logOrderQuery('vso-12', [
    { title: 'Semua Pembayaran', param: { payment_type: 'prepaid,postpaid' } },
    { title: 'Barang', param: { product_type: 1 } },
    { title: 'Shipment', param: { shipping_agency_name: 'Kilat,Pos' } },
    { param: { date_start: '2026-08-01 00:00:00 ' } },
    { param: { date_end: '2026-08-09 23:59:59 ' } },
  ]);
  // Adds no report, for SEARCHED has no "inv" and there are no choices. Status 6 below has no name
  // in OPENED either.
  logOrderQuery('INV-1', []);
  setAnalyticsLogByStatus(8);
  setAnalyticsLogByStatus(6);
  expect(reports.map(({ name }) => name)).toEqual([
    'search_pesanan_so',
    'transaksi_filter_pembayaran_semua',
    'transaksi_filter_produk_barang',
    'transaksi_filter_pengiriman_kilat',
    'transaksi_filter_pengiriman_pos',
    'transaksi_filter_tanggal',
    'detail_transaksi_pesanan_baru',
  ]);
  // The two dates come from separate choices that paramsOf has merged; 2026-08-01 is logged as
  // 010826.
  expect(reports[5]?.data).toMatchObject({ start_date: '010826', end_date: '090826' });
});
