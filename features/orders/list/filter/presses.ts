import { analyticsLog } from '../../../../core/reporting/analytics';
import type { FilterOption } from '../../../../foundation/constants/orders';
import { formatDate, toDate, type Moment } from '../../../../foundation/dates';
import { ticks, toggle } from './ticks';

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
function logOption(title: string) {
  if (EVENTS[title]) analyticsLog(EVENTS[title]);
}

/** What the presses in the filter change. Nothing is filtered until the seller confirms it. */
export function pressSort(title: string) {
  ticks.set({ sort: ticks.get().sort === title ? undefined : title });
  logOption(title);
}

export function pressCourier(title: string) {
  const { courier } = ticks.get();
  const others = courier.filter((other) => other !== title);
  ticks.set({ courier: others.length < courier.length ? others : [...others, title] });
  logOption(title);
}

export const pressOneOf =
  (kind: 'payment' | 'product', options: readonly FilterOption[]) => (title: string) => {
    ticks.set({ [kind]: toggle(options, ticks.get()[kind], title) });
    logOption(title);
  };

export function setRange(first: Moment, last: Moment) {
  const [start, end] = [toDate(first), toDate(last)];
  ticks.set({ start, end });
  if (!start) return;
  const days = [start, end ?? start].map((day) => formatDate(day, 'DD_MM_YYYY'));
  analyticsLog(`transaksi_filter_${days.join('_')}`);
}
