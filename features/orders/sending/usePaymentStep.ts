/*
 * Pays the courier for the order that the shared flow holds, then either opens the payment
 * confirmation or says what went wrong. The order and the courier choice come from the flow's
 * state, where earlier sheets put them, and the method comes from the press. A voucher that is
 * gone leads to its own sheet instead of leaving the seller at the payment.
 */
import { useOrderChange } from '../../../components/orders/useOrderChange';
import { usePostPaymentShipment } from '../../../components/shipping/requests';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsShipSubs as log } from '../../../core/reporting/analytics';
import { refusal } from '../../../core/state/outcome';
import type { ApiResponse } from '../../../services/http/reply';
import type { ShipmentPaymentBody, ShipmentPaymentMethod } from '../../../services/types/shipping';
import type { ScreenOfOrders } from '../flows.types';
import { showMessage } from '../showMessage';
import type { Flow } from './flow';
import { courierBody, isVoucherGone } from './sendOrder';

/** The last sheet of an order on credit: the seller pays the courier first. */
export function usePaymentStep(flow: Flow, host: ScreenOfOrders) {
  const { state, from, leave } = flow;
  const nav = useNav();
  const { postPaymentShipmentSend } = usePostPaymentShipment();
  const payment = useOrderChange();

  async function send(invoice: string, body: ShipmentPaymentBody) {
    const outcome = await postPaymentShipmentSend(invoice, body);
    // It may read as a success.
    const data = outcome.ok && outcome.reply.data;
    // Turned into a refusal, so that `pay` takes its failure path; as a success it would open the
    // confirmation. Failed outcomes and replies without data pass through unchanged.
    return data && isVoucherGone(data) ? refusal(data as ApiResponse) : outcome;
  }

  async function pay({ productCode, productType }: ShipmentPaymentMethod) {
    // Read once, before the request: by the time the answer comes the state may hold another
    // order, and the reload and the confirmation must still concern this one.
    const { order, dataShippingSubs, deliveryType } = state.get();
    const { invoice_number = '' } = order;
    const body = {
      ...courierBody(dataShippingSubs, deliveryType),
      payment_method_code: productCode,
      payment_method_type: productType,
    };
    const outcome = await payment.change({
      order,
      about: 'pay courier',
      part: 'Pembayaran kurir',
      done: 'dibuat',
      entered: body,
      sendOnce: () => send(invoice_number, body),
      isDone: ({ shipment }) => shipment?.is_inprogress_payment_shipping_seller === true,
      // The seller may be busy with another order by now; this one offers its payment in its place.
      isAwaited: () => flow.isWith(order),
    });
    if (outcome.ok) host.reload(order);
    if (outcome.end === 'outdated' || outcome.isAway) return;
    if (outcome.ok) {
      leave(() => {
        log('m_ss_5_display_step_4');
        nav.navigate('payment-confirmation', { invoice_number });
      });
      return;
    }
    showMessage(outcome.message);
    // Read anew after the request. The message is shown in any case, but the voucher sheet
    // replaces the payment sheet only if that is still open.
    const isThere = state.get().sheet === 'payment';
    if (isThere && isVoucherGone(outcome.cause)) leave('voucher');
  }

  return {
    isLoading: payment.state.isLoading,
    onClose: from('payment', () => {
      log('m_ss_4_click_btn_x');
      leave();
    }),
    onBack: from('payment', () => leave('pickup')),
    onSubmit: from('payment', (method: ShipmentPaymentMethod) => void pay(method)),
  };
}
