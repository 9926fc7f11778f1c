import type { AppState } from '../../core/state/appState';
import { formatWithZone, type Moment } from '../../foundation/dates';
import type { OfflineOrder, OfflinePaymentInfo } from '../../services/types/offline';

// What a sale over the counter implies, for its row, its sheet and its screens.

export const isCash = ({ payment_method }: Pick<OfflineOrder, 'payment_method'>) =>
  payment_method === 'CASH';

/** "5 Januari 2024, 09:05 WIB". Without a date it is now. */
export const saleTime = (date: Moment = new Date()) => formatWithZone(date, 'D MMMM YYYY, HH:mm');

/** How a sale is paid, whether it came as a record or as JSON text; an empty record without it. */
export function paymentInfoOf(info: OfflineOrder['payment_info']): OfflinePaymentInfo {
  if (typeof info !== 'string') return info ?? {};
  try {
    const read: unknown = JSON.parse(info);
    return read !== null && typeof read === 'object' ? read : {};
  } catch {
    return {};
  }
}

/** What the payment screen is given to show an unpaid code again. */
export const paymentOf = ({ invoice_number, payment_info, price_total }: OfflineOrder) => ({
  isCash: false,
  invoice_number,
  payment_info,
  total_payment: price_total,
});

/** The lines of this sale: nothing until they are loaded, whichever other sale came before. */
export const selectLinesOf =
  (invoice_number: string | undefined) =>
  ({ vornaKasir: { detailTransaction, detailProduct } }: AppState) =>
    invoice_number !== undefined && detailTransaction?.invoice_number === invoice_number
      ? detailProduct
      : undefined;
