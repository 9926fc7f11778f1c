import { changeOrder } from '../../../components/orders/changeOrder';
import type { ShipsubsChoice } from '../../../components/shipping/choice';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { analyticsLog } from '../../../core/reporting/analytics';
import type { Thunk } from '../../../core/state/appState';
import type { Outcome } from '../../../core/state/send';
import { getErrStatusCode, getRefusalCode } from '../../../foundation/errors';
import { isCollected } from '../../../foundation/orderShipping';
import { STEP } from '../../../foundation/orderStatus';
import { hasMembers } from '../../../foundation/values';
import type { ApiResponse } from '../../../services/http/reply';
import type { TransactionOrder } from '../../../services/types/order';
import type { SubscriptionSending } from '../../../services/types/shipment';
import { putSendOrder, putSendOrderShippingSubs, resetTrasactionAction } from '../actions';
import { showMessage } from '../showMessage';
import type { DeliveryType } from './flow';

/** The chosen courier and service, as an order is sent or paid with them. */
export const courierBody = (
  choice: ShipsubsChoice,
  seller_delivery_type: DeliveryType,
): SubscriptionSending => ({
  seller_delivery_type,
  courier_code: choice.courier_code,
  courier_name: choice.courier_name,
  courier_service_code: choice.courier_service_code,
  courier_service_name: choice.courier_service_name,
  transportation_type: '',
});

/** By whichever courier: an order that may have been sent with one isn't sent with another. */
export const SENDING = {
  about: 'send',
  part: 'Pengiriman',
  done: 'diatur',
  from: [STEP.IN_PROCESS],
};

type Sheets = {
  isAwaited?: () => boolean;
  /** The end shows no sooner: it may be a dialog. */
  hasLeft?: Promise<unknown>;
};

/** Hands the order to the chosen courier, without one to the buyer's, and says when that is done. */
export function sendOrder(
  order: TransactionOrder,
  choice: ShipsubsChoice,
  seller_delivery_type: DeliveryType,
  { isAwaited, hasLeft }: Sheets = {},
): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const isSubscription = hasMembers(choice);
    if (isSubscription) analyticsLog('m_ss_4_click_btn_kirim');
    const { invoice_number = '' } = order;
    const request = isSubscription
      ? putSendOrderShippingSubs(invoice_number, courierBody(choice, seller_delivery_type))
      : putSendOrder(invoice_number, { seller_delivery_type });
    analyticsLog('detail_transaksi_konfirmasi_kirim');
    const outcome = await changeOrder({
      ...SENDING,
      order,
      entered: [choice, seller_delivery_type],
      sendOnce: async () => {
        const answer = await dispatch(request);
        await hasLeft;
        return answer;
      },
      isAwaited,
    });
    if (outcome.end === 'outdated') return outcome;
    if (outcome.ok && !outcome.isAway)
      showMessage(outcome.reply.meta?.message ?? 'Success', successText(order));
    dispatch(resetTrasactionAction());
    return outcome;
  };
}

function successText(order: TransactionOrder) {
  if (isCollected(order)) return 'Pesanan siap diambil pembeli.';
  return FEATURE_FLAG.SIMPLIFY_SHIPSUBS
    ? 'Berhasil memilih kurir untuk pengiriman pesanan Anda'
    : 'Pengiriman telah diatur.';
}

const VOUCHER_GONE = 900;

/** Whether a failure says that the promotion's vouchers are used up, wherever its code is. */
export function isVoucherGone(failure: unknown): boolean {
  const { meta } = (failure ?? {}) as ApiResponse;
  const codes = [meta?.code, getRefusalCode(failure), getErrStatusCode(failure)];
  return codes.some((code) => Number(code) === VOUCHER_GONE);
}
