import { usePostPaymentShipment } from '../../../components/shipping/requests';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsShipSubs as log } from '../../../core/reporting/analytics';
import { isServerSilent, setErrorMessage } from '../../../foundation/errors';
import type { ShipmentPaymentMethod } from '../../../services/types/shipping';
import { tell } from '../tell';
import type { Flow } from './flow';
import { courierBody, isVoucherGone } from './sendOrder';
import type { SendingHost } from './types';

/** The last sheet of an order on credit: the seller pays the courier first. */
export function usePaymentStep(flow: Flow, host: SendingHost) {
  const nav = useNav();
  const { postPaymentShipment, postPaymentShipmentService } = usePostPaymentShipment();
  const { state, from, leave, show } = flow;

  async function pay({ productCode, productType }: ShipmentPaymentMethod) {
    const { order, dataShippingSubs, deliveryType } = state.get();
    const { invoice_number = '' } = order;
    const body = {
      ...courierBody(dataShippingSubs, deliveryType),
      payment_method_code: productCode,
      payment_method_type: productType,
    };
    const failure = await postPaymentShipmentService(invoice_number, body).then(
      ({ data }) => (isVoucherGone(data) ? data : undefined),
      (cause: unknown) => cause,
    );
    const now = state.get();
    if (failure !== undefined) {
      tell(setErrorMessage(failure));
      if (isServerSilent(failure)) host.reload();
      const isThere = now.sheet === 'payment' && now.order === order;
      if (isThere && isVoucherGone(failure)) leave(() => show('voucher'));
      return;
    }
    host.reload();
    // The seller may be busy with another order by now; this one offers its payment in its place.
    if (now.order.invoice_number !== invoice_number) return;
    leave(() => {
      log('m_ss_5_display_step_4');
      nav.navigate('payment-confirmation', { invoice_number });
    });
  }

  return {
    isLoading: postPaymentShipment.isLoading,
    onClose: from('payment', () => {
      log('m_ss_4_click_btn_x');
      leave();
    }),
    onBack: from('payment', () => leave(() => show('pickup'))),
    onSubmit: from('payment', (method: ShipmentPaymentMethod) => void pay(method)),
  };
}
