/** Name and slug of every order status. */
const STATUSES: Record<number, readonly [name: string, slug: string]> = {
  1: ['Pesanan Dibuat', 'created'],
  3: ['Disetujui', 'approved'],
  5: ['Diproses Penjual', 'processed'],
  6: ['Dikirim', 'sent'],
  7: ['Diterima', 'received'],
  8: ['Dibayar', 'paid'],
  9: ['Dibatalkan', 'canceled'],
  10: ['Ditolak Penjual', 'rejected-by-vendor'],
  11: ['Selesai', 'done'],
  18: ['Tagihan Dikirim', 'charged'],
  20: ['Selesai', 'payment-processed'],
  21: ['Pembayaran Terverifikasi', 'payment-verified'],
  23: ['Menunggu Pembayaran', 'prepaid-pending-payment'],
  24: ['Menunggu Pembayaran', 'postpaid-pending-payment'],
  29: ['Tagihan Ditolak', 'charge-rejected'],
  30: ['Permintaan Perubahan', 'change-requested'],
  31: ['Perubahan Diterima', 'change-approved'],
  32: ['Perubahan Ditolak', 'change-rejected'],
  34: ['Dibatalkan Otomatis', 'canceled-automatic'],
  35: ['Permintaan Ulang Faktur Pajak', 'tax-invoice-requested'],
  36: ['Menunggu Diambil', 'waiting-pickup'],
  37: ['Siap Dikirim', 'ready-sent'],
  38: ['Dalam Pengiriman', 'on-sent'],
  43: ['Diperiksa Pembeli', 'checked-by-buyer'],
};

export function statusOf(id: number) {
  const [name, slug] = STATUSES[id] ?? [`Status ${id}`, `status-${id}`];
  return { id, name, slug };
}

/** How long a new order waits for the seller's answer, and an accepted one for its courier. */
export const ANSWER_DAYS = 4;
export const SHIPPING_DAYS = 6;

/** The tabs of the order list; a tab's id is also its place. Each chip gathers some statuses. */
export const TABS: { name: string; chips: { name: string; statuses: number[] }[] }[] = [
  {
    name: 'Status Pesanan',
    chips: [
      { name: 'Pesanan Baru', statuses: [3, 8] },
      { name: 'Perlu Dikirim', statuses: [5] },
      { name: 'Siap Dikirim', statuses: [36, 37] },
      { name: 'Dalam Pengiriman', statuses: [6, 38, 43] },
    ],
  },
  {
    name: 'Tagihan',
    chips: [
      { name: 'Pesanan Diterima', statuses: [7, 31, 32] },
      { name: 'Tagihan Dikirim', statuses: [18] },
      { name: 'Tagihan Ditolak', statuses: [29] },
    ],
  },
  {
    name: 'Pembayaran',
    chips: [
      { name: 'Menunggu Pembayaran', statuses: [23, 24] },
      { name: 'Pembayaran Terverifikasi', statuses: [21] },
    ],
  },
  {
    name: 'Perubahan',
    chips: [
      { name: 'Permintaan Perubahan', statuses: [30] },
      { name: 'Permintaan Ulang Faktur Pajak', statuses: [35] },
    ],
  },
  {
    name: 'Dibatalkan',
    chips: [
      { name: 'Dibatalkan Pembeli', statuses: [9] },
      { name: 'Ditolak Penjual', statuses: [10] },
      { name: 'Dibatalkan Otomatis', statuses: [34] },
    ],
  },
  { name: 'Selesai', chips: [{ name: 'Selesai', statuses: [11, 20] }] },
];

/** What became of an order's income. */
export const FUNDS = {
  61: 'Saldo Masuk',
  62: 'Proses Pencairan',
  63: 'Gagal Masuk Saldo Pendapatan',
  64: 'Gagal Dicairkan',
  65: 'Selesai',
} as const;

export type Fund = keyof typeof FUNDS;

/** The same as a step in an order's history. */
export const fundStatusOf = (id: Fund) => ({ id, name: FUNDS[id], slug: `fund-${id}` });
