export { statusErrorTrx, statusSuccessTrx } from '../orderSteps';

/** A choice in the order list's filters; choosing it adds `param` to the list's query. */
export type FilterOption = {
  key?: string;
  title: string;
  param: Readonly<Record<string, string | number>>;
  active: boolean;
};

function option(title: string, param: FilterOption['param']): FilterOption {
  return { title, param, active: false };
}

export const paymentTypeTrx: readonly FilterOption[] = [
  option('Semua Pembayaran', { payment_type: 'prepaid,postpaid' }),
  option('Langsung', { payment_type: 'prepaid' }),
  option('Tempo', { payment_type: 'postpaid' }),
];

export const productTypeTrx: readonly FilterOption[] = [
  option('Semua Produk', { product_type: '1,2,3' }),
  option('Barang', { product_type: 1 }),
  option('Jasa', { product_type: 2 }),
];

export const sequenceArrTrx: readonly FilterOption[] = [
  option('Pesanan Masuk Terbaru', { create_filter: 'DESC' }),
  option('Pesanan Masuk Terlama', { create_filter: 'ASC' }),
  option('Perubahan Status Terbaru', { update_filter: 'DESC' }),
  option('Perubahan Status Terlama', { update_filter: 'ASC' }),
  option('Nominal Terbesar', { price_filter: 'DESC' }),
  option('Nominal Terkecil', { price_filter: 'ASC' }),
];

/** The two couriers that every store has beside its own list. */
export const courierActive: readonly FilterOption[] = [
  { key: 'kurir_pribadi', ...option('Kurir Pribadi', { shipping_agency_name: 'Kurir Pribadi' }) },
  {
    key: 'ambil_ditempat',
    ...option('Ambil Ditempat', { shipping_agency_name: 'Ambil Ditempat' }),
  },
];

type FilterWords = { key: string; value?: Readonly<Record<string, string>> };

/** The words of the filter's analytics events. Without `value` the query's value is the word. */
export const filterAnalyticsKey: Readonly<Record<string, FilterWords>> = {
  payment_type: { key: 'pembayaran', value: { postpaid: 'tempo', prepaid: 'langsung' } },
  product_type: { key: 'produk', value: { 1: 'barang', 2: 'jasa', 3: 'semua' } },
  shipping_agency_name: { key: 'pengiriman' },
  create_filter: { key: 'pesanan_masuk', value: { DESC: 'terbaru', ASC: 'terlama' } },
  update_filter: { key: 'ubah_status', value: { DESC: 'terbaru', ASC: 'terlama' } },
  price_filter: { key: 'nominal', value: { DESC: 'terbesar', ASC: 'terkecil' } },
};

/** Why a seller rejects an order; the last one lets the seller write the reason. */
export const rejectReason: readonly { value: string; label: string }[] = [
  'Stok Habis',
  'Harga Barang/Ongkos Kirim Salah',
  'Varian Tidak Tersedia',
  'Kendala Kurir',
  'Permintaan Pembeli',
  'Keperluan Mendadak',
  'Tidak setuju dikenakan biaya metode pembayaran KKI / CC',
  'Alasan Lainnya',
].map((text) => ({ value: text, label: text }));

/** The shipping agencies that mean the seller's own courier. */
export const self_shipment: readonly string[] = ['self', 'kurir pribadi', 'Kurir Pribadi'];

/** The choice of an order status that leaves none out. */
export const DEFAULT_STATUS = { status_id: 0, type_id: 0, name: 'Semua Status' } as const;
