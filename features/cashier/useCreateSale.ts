import { useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { isServerSilent, readable } from '../../foundation/errors';
import { showAlert } from '../../platform/alert';
import type { OfflineOrderRequest } from '../../services/types/offline';
import { deleteProductSelected } from './store/cart';
import { createOrderOffline } from './store/sale';

const CREATED = 'Order berhasil dibuat';
const MAYBE_STORED =
  'Penjualan ini mungkin sudah tersimpan. Periksa "Daftar Transaksi" sebelum mencoba lagi.';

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

  async function create(sale: OfflineOrderRequest, payment: Payment) {
    const turn = guard.beginMore();
    if (!turn) return;
    let isStored = false;
    setBusy(true);
    const outcome = await dispatch(
      createOrderOffline(
        sale,
        (message = '', { data }) => {
          if (message !== CREATED || !data) return showAlert(message);
          isStored = true;
          dispatch(deleteProductSelected());
          const { price_total: total_payment, ...order } = data;
          // In this screen's place: on the way back it would offer to store the sale again.
          nav.replace('payment-qr', { ...order, ...payment, total_payment, isVornaKasir: true });
        },
        // Until the payment shows there is nothing left to press here.
        (busy) => setBusy(busy || isStored),
      ),
    );
    turn();
    if (outcome.ok || outcome.isOutdated) return;
    const text = readable(outcome.message);
    showAlert(isServerSilent(outcome.cause) ? `${text}\n\n${MAYBE_STORED}` : text);
  }

  return { isBusy, create };
}
