/*
 * Shows one sale in a dialog and connects its buttons to the payment code, a repeat of the sale
 * and its finishing. The parent owns `sale`: `onChange(undefined)` closes the dialog, and a
 * changed sale updates it. The lines come from the store, loaded by the effect.
 */
import { useEffect } from 'react';
import { ModalDetailKasir } from '../../../components/cashier/ModalDetailKasir';
import { paymentOf } from '../../../components/cashier/sale';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { OfflineOrder } from '../../../services/types/offline';
import { entriesOf } from '../cart';
import { selectLinesOf } from '../selectors';
import { ulangiTransaksi } from '../store/cart';
import { getDetailOrderOffline } from '../store/orders';
import { useFinishSale } from '../useFinishSale';

type SaleSheetProps = {
  /** Open while there is one. */
  sale: OfflineOrder | undefined;
  onChange: (sale: OfflineOrder | undefined) => void;
  /** The list no longer shows what is true. */
  onFinished: () => void;
};

/** A sale over the list, with what there is to do next. */
export function SaleSheet({ sale, onChange, onFinished }: SaleSheetProps) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { invoice_number, price_total } = sale ?? {};
  const { isBusy, finish } = useFinishSale(invoice_number, price_total);
  const lines = useAppSelector(selectLinesOf(invoice_number));
  // Depends on the number alone, so the new status that `confirm` sets doesn't load the lines
  // again.
  useEffect(() => {
    if (invoice_number) void dispatch(getDetailOrderOffline(invoice_number));
  }, [invoice_number, dispatch]);
  const close = () => onChange(undefined);

  const showCode = () => {
    close();
    // `sale` is still this render's value, although `close` has just cleared it at the parent.
    if (sale) nav.navigate('payment-qr', paymentOf(sale));
  };
  const repeat = () => {
    // Until the lines are loaded there is nothing to put into the cart.
    if (!lines) return;
    dispatch(ulangiTransaksi(entriesOf(lines)));
    close();
    nav.navigate('konfirmasi');
  };
  async function confirm() {
    // Stops on `undefined` as well as on `false`, so the status and the list change after a
    // success alone.
    if (!(await finish())) return;
    onChange({ ...sale, status_id: 'Selesai' });
    onFinished();
  }
  return (
    <ModalDetailKasir
      visible={sale !== undefined}
      onClose={close}
      data={sale}
      detailProduct={lines}
      handleQR={showCode}
      ulangiTransaksi={repeat}
      handleConfirmation={() => void confirm()}
      isLoading={isBusy}
    />
  );
}
