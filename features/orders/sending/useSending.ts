import { useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { useOnLeave } from '../../../core/navigation/useOnFocus';
import { analyticsLog, analyticsShipSubs } from '../../../core/reporting/analytics';
import { useUserFlagging } from '../../../core/session/profile';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { showSnackbar } from '../../../foundation/notices';
import { isOwnCourier } from '../../../foundation/orderShipping';
import type { TransactionOrder } from '../../../services/types/order';
import type { ScreenOfOrders } from '../flows.types';
import { createFlow } from './flow';

const PRESSED = 'm_ss_0_click_btn_kirim_pesanan';

/**
 * Sends the orders of one screen, each once and with the courier chosen for it:
 *
 *     const sending = useSending({ name: 'list', reload: list.reload });
 *     <ButtonMain title="Kirim Pesanan" onPress={() => sending.start(order)} />
 *     <SendingSheets {...sending.sheets} />
 */
export function useSending(host: ScreenOfOrders) {
  const nav = useNav();
  const hasAddress = useAppSelector((state) => Boolean(selectSeller(state)?.address));
  const { checkFlag } = useUserFlagging();
  const [flow] = useState(createFlow);
  const isList = host.name === 'list';
  const logPress = () => analyticsLog(`${host.name}_transaksi_kirim_pesanan`);

  // What the sheets have begun ends there.
  useOnLeave(() => flow.begin({}));

  /** "Pilih Kurir Baru", after a shipment was cancelled. */
  function chooseCourier(order: TransactionOrder) {
    const isKnown = checkFlag('ss_modal_info');
    flow.begin(order);
    flow.show(isKnown ? 'courier' : 'promotion');
    const display = isKnown ? 'm_ss_2_display_popup_2' : 'm_ss_1_display_popup_1';
    // The list reports the press before the sheet that it opens, the detail after it.
    (isList ? [PRESSED, display] : [display, PRESSED]).forEach(analyticsShipSubs);
    if (isList) logPress();
  }

  /** "Kirim Pesanan": from the seller's address to the courier. Not for service orders. */
  function start(order: TransactionOrder) {
    const { invoice_number, shipment } = order;
    if (!hasAddress) {
      showSnackbar({ text: 'Alamat lengkap lokasi usaha Anda wajib diisi', duration: 'long' });
      nav.navigate('complete-data-company');
    } else if (!isOwnCourier(order)) {
      flow.begin(order);
      flow.openPickup(host);
      logPress();
    } else if (shipment?.is_inprogress_payment_shipping_seller) {
      nav.navigate('payment-confirmation', { invoice_number, from: host.name });
      if (isList) logPress();
    } else {
      chooseCourier(order);
    }
  }

  return { start, chooseCourier, sheets: { flow, host } };
}
