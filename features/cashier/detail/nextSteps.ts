import { isCash } from '../../../components/cashier/sale';
import { toDate } from '../../../foundation/dates';
import type { OfflineOrder } from '../../../services/types/offline';

const CANCEL_WITHIN = 7 * 3_600_000;

/** What a sale's page offers: cash ends there by hand, a code waits to be paid. */
export function nextStepsOf(sale: OfflineOrder, now: number) {
  const { status_id, order_date } = sale;
  const isWaiting = status_id === 'Menunggu Pembayaran';
  // A phone's clock may be behind the server's.
  const age = Math.abs(now - (toDate(order_date)?.getTime() ?? Number.NaN));
  return {
    canCancel: isCash(sale) && (isWaiting || status_id === 'Selesai') && age < CANCEL_WITHIN,
    canFinish: isCash(sale) && isWaiting,
    showsCode: !isCash(sale) && isWaiting,
    hasReceipt: status_id === 'Selesai' || status_id === 'Pembayaran Terverifikasi',
  };
}
