/*
 * Joins a sale's summary card to its detail modal and keeps whether the modal is open. The sale
 * comes from the caller, but its product lines come from the app state, looked up by invoice
 * number.
 */
import { useState } from 'react';
import { nav } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import type { OfflineOrder } from '../../services/types/offline';
import { ModalDetailKasir } from '../cashier/ModalDetailKasir';
import { SaleCard } from '../cashier/SaleCard';
import { paymentOf, selectLinesOf } from '../cashier/sale';

/** A sale over the counter with its detail, which shows the lines once somebody has loaded them. */
export function CardOffline({ data = {} }: { data?: OfflineOrder }) {
  const lines = useAppSelector(selectLinesOf(data.invoice_number));
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <SaleCard sale={data} onDetail={() => setOpen(true)} />
      <ModalDetailKasir
        visible={isOpen}
        onClose={() => setOpen(false)}
        data={data}
        detailProduct={lines}
        handleQR={() => {
          // Navigating doesn't reset `isOpen`, so without this the modal would stay open for as
          // long as the card is mounted.
          setOpen(false);
          nav.navigate('payment-qr', paymentOf(data));
        }}
      />
    </>
  );
}
