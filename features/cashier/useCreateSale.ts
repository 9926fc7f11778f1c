import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { useChange } from '../../core/state/useChange';
import { readable } from '../../foundation/errors';
import { rupiah } from '../../foundation/money';
import { showAlert } from '../../platform/views/alert';
import type { OfflineOrderRequest } from '../../services/types/offline';
import { saleChanges } from './saleChanges';
import { clearSold } from './store/cart';
import { CREATED, findSale, knownSales } from './store/lookUps';
import { createOrderOffline } from './store/sale';

export const SALES_LIST = 'Periksa "Daftar Transaksi"';
const MAYBE_STORED = `Penjualan ini mungkin sudah tersimpan. ${SALES_LIST} sebelum mencoba lagi.`;

type Payment = {
  isCash: boolean;
  /** The cash received; 0 is the exact amount. */
  receive?: number;
};

/** Stores a sale, empties the cart and shows the payment; whatever fails leaves the seller where he is. */
export function useCreateSale() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { isBusy, change } = useChange();
  const [isMovingOn, setMovingOn] = useState(false);
  const lastSeen = useAppSelector(
    ({ konfirmasi, vornaKasir }) =>
      `${konfirmasi.invoice_number} ${vornaKasir.list_product?.[0]?.invoice_number}`,
  );

  /** `total` is what the buyer pays. */
  async function create(sale: OfflineOrderRequest, payment: Payment, total: number) {
    const outcome = await change({
      // Another cart is the next customer; so is the same one, once the list has shown this sale.
      about: `sale after ${lastSeen}: ${JSON.stringify(sale)}`,
      name: `Penjualan ${rupiah(total)}`,
      done: 'tersimpan di "Daftar Transaksi"',
      where: 'Periksa dulu',
      before: knownSales,
      sendOnce: () => dispatch(createOrderOffline(sale)),
      find: (before) => dispatch(findSale({ sale, total }, before)),
    });
    if (outcome.end === 'outdated') return;
    if (!outcome.ok) {
      if (!outcome.isAway) showAlert(readable(outcome.message));
      return;
    }
    const { meta: { message = '' } = {}, data } = outcome.reply;
    // Whoever tries again at once may sell twice.
    if (message !== CREATED || !data) return showAlert(`${message}\n\n${MAYBE_STORED}`.trim());
    dispatch(clearSold(sale.product_items));
    // Whoever has left, as a browser's own buttons let him, isn't taken away from elsewhere.
    if (outcome.isAway) return saleChanges.notify();
    // Until the payment shows there is nothing left to press here.
    setMovingOn(true);
    const { invoice_number, payment_info, price_total: total_payment } = data;
    const order = { invoice_number, payment_info, total_payment };
    // In this screen's place: on the way back it would offer to store the sale again.
    nav.replace('payment-qr', { ...order, ...payment, isVornaKasir: true });
  }

  return { isBusy: isBusy || isMovingOn, create };
}
