import { formatDate } from './formatDate';

/** The statuses that the server's numbers mean. */
export const statusArr: readonly { id: number; name: string; slug: string }[] = [
  { id: 1, name: 'Pesanan Dibuat', slug: 'created' },
  { id: 2, name: 'Menunggu Persetujuan', slug: 'waiting-approval' },
  { id: 3, name: 'Disetujui', slug: 'approved' },
  { id: 4, name: 'Ditolak', slug: 'rejected' },
  { id: 5, name: 'Diproses Penjual', slug: 'processed' },
  { id: 6, name: 'Dikirim', slug: 'sent' },
  { id: 7, name: 'Diterima', slug: 'received' },
  { id: 8, name: 'Dibayar', slug: 'paid' },
  { id: 9, name: 'Dibatalkan', slug: 'canceled' },
  { id: 10, name: 'Ditolak Penjual', slug: 'rejected-by-vendor' },
  { id: 11, name: 'Selesai', slug: 'done' },
  { id: 12, name: 'Revisi', slug: 'revised' },
  { id: 13, name: 'Menunggu Pembayaran Kartu Kredit', slug: 'cc-pending-settlement' },
  { id: 14, name: 'Menunggu Pembayaran Payment Code', slug: 'payment-code-pending' },
  { id: 15, name: 'Expired', slug: 'expired' },
  { id: 16, name: 'Komplain', slug: 'complaint' },
  { id: 17, name: 'Komplain Selesai', slug: 'complain-resolved' },
  { id: 18, name: 'Tagihan Dikirim', slug: 'charged' },
  { id: 19, name: 'Tagihan Diterima', slug: 'charge-accepted' },
  { id: 20, name: 'Selesai', slug: 'payment-processed' },
  { id: 21, name: 'Pembayaran Terverifikasi', slug: 'payment-verified' },
  { id: 22, name: 'Permintaan Penerimaan', slug: 'request-receive' },
  { id: 23, name: 'Menunggu Pembayaran', slug: 'prepaid-pending-payment' },
  { id: 24, name: 'Menunggu Pembayaran', slug: 'postpaid-pending-payment' },
  { id: 25, name: 'Dibayar', slug: 'postpaid-paid' },
  { id: 26, name: 'Waktu Pembayaran Habis', slug: 'payment-expired' },
  { id: 27, name: 'Refund', slug: 'refund' },
  { id: 28, name: 'Refund Selesai', slug: 'refunded' },
  { id: 29, name: 'Tagihan Ditolak', slug: 'charge-rejected' },
  { id: 30, name: 'Permintaan Perubahan', slug: 'change-requested' },
  { id: 31, name: 'Perubahan Diterima', slug: 'change-approved' },
  { id: 32, name: 'Perubahan Ditolak', slug: 'change-rejected' },
];

/** The statuses that the app tells apart. */
export const STEP = {
  APPROVED: 3,
  PAID_AHEAD: 8,
  IN_PROCESS: 5,
  SENT: 6,
  RECEIVED: 7,
  REJECTED: 10,
  DONE: 11,
  EXPIRED: 15,
  BILLED: 18,
  BILL_ACCEPTED: 19,
  SETTLED: 20,
  PAID: 21,
  AWAITS_PAYMENT: 24,
  BILL_REFUSED: 29,
  CHANGE_ASKED: 30,
  CHANGE_ACCEPTED: 31,
  CHANGE_REFUSED: 32,
  CANCELED_BY_SYSTEM: 34,
  TAX_INVOICE_ASKED: 35,
  WAITS_FOR_PICKUP: 36,
  READY: 37,
  ON_THE_WAY: 38,
  WORK_CHECKED: 43,
  /** The marketplace gives it no name: the seller waits, and may add the tax invoice. */
  UNNAMED: 47,
};
export const NEW_ORDER: readonly number[] = [STEP.APPROVED, STEP.PAID_AHEAD];

/** Payment methods whose money takes longer to arrive. */
export const CODE_QRIS_CARD_EWALLET: readonly string[] = [
  'QRIS',
  'QR_CODE',
  'CARD',
  'GPN',
  'link_aja_wco',
  'DANA',
  'OVO',
  'LINKAJA',
];

/** Paid orders from before this day have a service-fee invoice. */
export const MONETIZATION_RELEASE_DATE = '2023-05-10';

export type StatusRecord = { id?: number; name?: string };

/** What the status texts read of an order. */
export type OrderWithStatus = {
  status?: StatusRecord | null;
  due_at?: string | null;
  updatedAt?: string | null;
};

/** The order's own status, or the one of its payout when the detail shows that. */
export function shownStatus(order: OrderWithStatus, payout?: StatusRecord | null): StatusRecord {
  return (payout?.id ? payout : order.status) ?? {};
}

const LABELS: Readonly<Record<number, string>> = {
  3: 'Pesanan Baru',
  5: 'Diproses',
  6: 'Dikirim',
  7: 'Pesanan Diterima',
  8: 'Pesanan Baru',
  9: 'Dibatalkan Pembeli',
  10: 'Pesanan Ditolak',
  11: 'Selesai',
  18: 'Penagihan ke Pembeli',
  20: 'Selesai',
  21: 'Pembayaran Terverifikasi',
  24: 'Menunggu Pembayaran',
  29: 'Tagihan Ditolak',
  30: 'Permintaan Perubahan',
  31: 'Perubahan Diterima',
  32: 'Perubahan Ditolak',
  34: 'Dibatalkan Otomatis',
  35: 'Permintaan Ulang Faktur Pajak',
  36: 'Menunggu Diambil',
  37: 'Siap Dikirim',
  38: 'Dalam Pengiriman',
  43: 'Diperiksa Pembeli',
};

export function getDetailStatusName(order: OrderWithStatus, payout?: StatusRecord | null): string {
  const { id = 0, name = '' } = shownStatus(order, payout);
  return LABELS[id] ?? name;
}

const SENTENCES: Readonly<Record<number, string>> = {
  3: 'Segera proses pesanan ini!',
  7: 'Pesanan diterima pembeli, unggah faktur pajak untuk melengkapi berkas penagihan. Anda tidak perlu klik kirim tagihan lagi, ',
  8: 'Segera proses pesanan ini!',
  9: 'Pesanan dibatalkan oleh pembeli',
  18: 'Silakan menunggu persetujuan atas penagihan Anda. Pembeli akan melakukan proses pembayaran setelah penagihan disetujui.',
  20: 'Pesanan telah selesai',
  21: 'Pembeli sudah melakukan pembayaran tagihan dan telah terverifikasi',
  34: 'Pesanan dibatalkan otomatis',
  36: 'Pesanan menunggu diambil oleh pembeli.',
  43: 'Pekerjaan sedang diperiksa buyer, silahkan ingatkan buyer untuk konfirmasi',
  61: 'Saldo sudah masuk ke menu Saldo Pendapatan dan sudah bisa di cairkan, segera cairkan saldo pendapatan Anda',
  62: 'Dana sedang diproses untuk langsung dicairkan ke rekening penjual.',
  63: 'Saldo Anda gagal masuk ke menu Saldo Pendapatan. Hubungi CS untuk selengkapnya. Alasan gagal: “Terjadi kesalahan teknis”',
  64: 'Saldo gagal dicairkan ke rekening Anda dan sudah dikembalikan ke Saldo Pendapatan. Alasan gagal: “Terjadi kesalahan teknis”',
};

/** The sentence that explains the status; `rejection` holds the reason of a refusal. */
export function getStatusName(
  order: OrderWithStatus,
  payout?: StatusRecord | null,
  rejection?: { notes?: string | null } | null,
): string {
  const { id = 0, name = '' } = shownStatus(order, payout);
  if (id === STEP.REJECTED) return `Alasan ditolak: “${rejection?.notes ?? ''}”`;
  if (id === STEP.TAX_INVOICE_ASKED) return `Alasan : "${rejection?.notes ?? '-'}"`;
  if (id === STEP.AWAITS_PAYMENT) {
    const day = formatDate(order.due_at, 'DD MMMM YYYY') || '-';
    const time = formatDate(order.updatedAt, ' HH:mm');
    return `Pembeli akan melakukan pembayaran selambatnya ${day}, ${time}. Anda dapat menggunakan fitur Chat untuk menanyakan status penagihan.`;
  }
  return SENTENCES[id] ?? name;
}

export function textStatus(id: number): string | undefined {
  return { 3: 'Pesanan Baru', 4: 'Ditolak', 5: 'Diproses' }[id];
}
