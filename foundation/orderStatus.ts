import { formatDate } from './formatDate';
import { statusArr, stepName } from './orderSteps';

export { statusArr };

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
};

/** The order's own status, or the one of its payout when the detail shows that. */
export function shownStatus(order: OrderWithStatus, payout?: StatusRecord | null): StatusRecord {
  return (payout?.id ? payout : order.status) ?? {};
}

export const getDetailStatusName = (order: OrderWithStatus, payout?: StatusRecord | null): string =>
  stepName('heading', shownStatus(order, payout));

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
    // A day alone is meant as a whole.
    const pattern = order.due_at?.includes(':') ? 'DD MMMM YYYY,  HH:mm' : 'DD MMMM YYYY';
    const until = formatDate(order.due_at, pattern) || '-';
    return `Pembeli akan melakukan pembayaran selambatnya ${until}. Anda dapat menggunakan fitur Chat untuk menanyakan status penagihan.`;
  }
  return SENTENCES[id] ?? name;
}

export const textStatus = (id: number): string | undefined =>
  id >= 3 && id <= 5 ? stepName('card', statusArr[id - 1]) : undefined;
