import { analyticsLog } from '../../../../core/reporting/analytics';
import { formatDate } from '../../../../foundation/dates';

const EVENTS: Readonly<Record<string, string>> = {
  'Pesanan Masuk Terbaru': 'transaksi_filter_pesanan_masuk_terbaru',
  'Pesanan Masuk Terlama': 'transaksi_filter_pesanan_masuk_terlama',
  'Perubahan Status Terbaru': 'transaksi_filter_ubah_status_terbaru',
  'Perubahan Status Terlama': 'transaksi_filter_ubah_status_terlama',
  'Nominal Terbesar': 'transaksi_filter_nominal_terbesar',
  'Nominal Terkecil': 'transaksi_filter_nominal_terkecil',
  Langsung: 'filter_transaksi_pembayaran_langsung',
  'Semua Produk': 'filter_transaksi_produk_semua',
  Barang: 'filter_transaksi_produk_barang',
  Jasa: 'filter_transaksi_produk_jasa',
  'PosAja!': 'transaksi_filter_pengiriman_pos_aja',
  'Kurir Pribadi': 'transaksi_filter_pengiriman_kurir_pribadi',
};

/** An option of the filter was pressed; some have no event. */
export function logOption(title: string) {
  if (EVENTS[title]) analyticsLog(EVENTS[title]);
}

export function logRange(start: Date, end: Date) {
  const days = [start, end].map((day) => formatDate(day, 'DD_MM_YYYY'));
  analyticsLog(`transaksi_filter_${days.join('_')}`);
}
