import { isOwnCourier } from '../../../foundation/orderShipping';
import { STEP } from '../../../foundation/orderStatus';
import type { TransactionOrder } from '../../../services/types/order';

type Hint = { flag: string; title?: string; description?: string };

/**
 * What is explained once about an order's way to its buyer; the flag says that the seller knows.
 */
export const HINTS = {
  /** By an outside courier, in a dialog; the others point at a part of the order detail. */
  carried: { flag: 'dlvr_stat_info' },
  proof: {
    flag: 's_dlvr_proof_hint',
    title: 'Informasi Perubahan Status',
    description: 'Upload Bukti Pengiriman agar berubah menjadi status Dalam Pengiriman.',
  },
  courier: {
    flag: 's_courier_hint',
    title: 'Informasi Kurir',
    description: 'Informasi Kurir dapat dilihat pada section ini.',
  },
  receipt: {
    flag: 's_receipt_hint',
    title: 'Informasi Bukti Penerimaan',
    description: 'Upload Bukti Penerimaan dengan klik tombol dibawah.',
  },
  receiptDocument: {
    flag: 's_receipt_doc_hint',
    title: 'Informasi Bukti Penerimaan',
    description: 'Info Bukti Penerimaan dapat dilihat di bagian section dokumen ini.',
  },
} satisfies Record<string, Hint>;

export type HintName = keyof typeof HINTS;

/** Those that the order gives reason for, in their order. */
export function hintsOf(order: TransactionOrder): HintName[] {
  const isOwn = isOwnCourier(order);
  if (order.status?.id === STEP.READY) return [isOwn ? 'proof' : 'carried'];
  if (order.status?.id !== STEP.ON_THE_WAY || !isOwn) return [];
  const receipt = order.files?.delivery_received ? 'receiptDocument' : 'receipt';
  return order.self_shipment_info?.sent?.name ? ['courier', receipt] : [receipt];
}
