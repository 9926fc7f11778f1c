import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useOnLeave } from '../../core/navigation/useOnFocus';
import { useAppDispatch } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { isServerSilent, readable } from '../../foundation/errors';
import { showSnackbar } from '../../foundation/notices';
import { showAlert } from '../../platform/alert';
import type { OfflineOrderRequest } from '../../services/types/offline';
import { clearSold } from './store/cart';
import { createOrderOffline } from './store/sale';

const CREATED = 'Order berhasil dibuat';
const STORED = 'Penjualan sudah tersimpan di "Daftar Transaksi"';
const MAYBE_STORED =
  'Penjualan ini mungkin sudah tersimpan. Periksa "Daftar Transaksi" sebelum mencoba lagi.';
/** Whoever tries again at once may sell twice. */
const unsure = (text: string) => `${text}\n\n${MAYBE_STORED}`.trim();

type Payment = {
  isCash: boolean;
  /** The cash received; 0 is the exact amount. */
  receive?: number;
};

/** Stores a sale, empties the cart and shows the payment; whatever fails leaves the seller where he is. */
export function useCreateSale() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);
  const [guard] = useState(loadGuard);
  useOnLeave(guard.end);

  async function create(sale: OfflineOrderRequest, payment: Payment) {
    const turn = guard.beginMore();
    if (!turn) return;
    let isMovingOn = false;
    setBusy(true);
    const outcome = await dispatch(
      createOrderOffline(
        sale,
        (message = '', { data }) => {
          if (message !== CREATED || !data) return showAlert(unsure(message));
          dispatch(clearSold(sale.product_items));
          isMovingOn = turn();
          // Whoever has left, as a browser's own buttons let him, isn't taken away from elsewhere.
          if (!isMovingOn) return showSnackbar({ text: STORED, duration: 'long' });
          const { price_total: total_payment, ...order } = data;
          // In this screen's place: on the way back it would offer to store the sale again.
          nav.replace('payment-qr', { ...order, ...payment, total_payment, isVornaKasir: true });
        },
        // Until the payment shows there is nothing left to press here.
        (busy) => setBusy(busy || isMovingOn),
      ),
    );
    turn();
    if (outcome.ok || outcome.isOutdated) return;
    const text = readable(outcome.message);
    showAlert(isServerSilent(outcome.cause) ? unsure(text) : text);
  }

  return { isBusy, create };
}
