import type { ShipsubsChoice } from '../../../components/shipping/choice';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsShipSubs } from '../../../core/reporting/analytics';
import { getProfile, useUserFlagging } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { hasFailed } from '../../../core/state/outcome';
import { isOwnCourier } from '../../../foundation/orderShipping';
import { infoShipping } from '../../../foundation/outsideLinks';
import { updateSellerFlagging } from '../actions';
import type { Flow } from './flow';
import { isVoucherGone, sendOrder } from './sendOrder';
import type { DeliveryType, SendingHost } from './types';
import { usePaymentStep } from './usePaymentStep';

const log = analyticsShipSubs;

/** What the buttons of each sheet do. */
export function useSendingSteps(flow: Flow, host: SendingHost) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { state, from, leave, show } = flow;
  const isTempo = () => state.get().order.payment_type === 'postpaid';
  const showCourier = () => show('courier');

  const promotion = {
    onClose: from('promotion', () => {
      log('m_ss_1_click_btn_x');
      leave();
    }),
    onPressInfoVorna: from('promotion', () => {
      log('m_ss_1_click_button_lihatinfolengkap');
      leave(infoShipping);
    }),
    onPress: from('promotion', () => {
      const flagging = 'ss_modal_info';
      void dispatch(updateSellerFlagging({ flagging }, () => void dispatch(getProfile())));
      log('m_ss_1_click_button_oksayamengerti');
      log('m_ss_2_display_popup_2');
      leave(showCourier);
    }),
  };

  const courier = {
    onClose: from('courier', () => {
      log('m_ss_2_click_btn_x');
      leave();
    }),
    onBack: from('courier', () => {
      log('m_ss_2_click_btn_batal');
      leave(checkFlag('ss_modal_info') ? undefined : () => show('promotion'));
    }),
    onSubmit: from('courier', (choice: ShipsubsChoice, shippingCost: number) => {
      const { order } = state.get();
      state.set({ shippingCost });
      if (choice.service_type_code === 'self') {
        leave(() => nav.navigate('formAwb', { detail: order, callback: host.reload }));
        return;
      }
      state.set({ dataShippingSubs: choice });
      leave(() => {
        log(isTempo() ? 'm_ss_3_display_step_2' : 'm_ss_3_display_popup_3');
        flow.openPickup(host);
      });
    }),
  };

  async function send(deliveryType: DeliveryType) {
    const { order, dataShippingSubs } = state.get();
    // Until the answer is there nothing else can be sent, and the seller sees why.
    show('busy');
    const isWaiting = () => state.get().sheet === 'busy' && state.get().order === order;
    const request = sendOrder(order, dataShippingSubs, deliveryType, isWaiting);
    const outcome = await dispatch(request);
    if (isWaiting()) show(undefined);
    if (outcome.ok || outcome.isUnsure) host.reload();
    if (outcome.ok || outcome.end === 'outdated' || outcome.isAway) return;
    if (!hasFailed(outcome)) return tellFailure(outcome);
    if (isVoucherGone(outcome.cause)) return show('voucher');
    state.set({ failure: outcome.message });
    leave(() => show('failure'));
  }

  const pickup = {
    onClose: from('pickup', () => {
      log(`m_ss_3_click_btn_${isTempo() ? 'x' : 'batal'}`);
      leave();
    }),
    onBack: from('pickup', () => {
      if (!isOwnCourier(state.get().order)) return leave();
      log('m_ss_3_click_btn_sebelumnya');
      leave(showCourier);
    }),
    onSubmit: from('pickup', (deliveryType: DeliveryType) => {
      if (!isTempo() || !isOwnCourier(state.get().order)) return void send(deliveryType);
      log('m_ss_3_click_btn_lanjutkan');
      state.set({ deliveryType });
      leave(() => {
        show('payment');
        log('m_ss_4_display_step_3');
      });
    }),
  };

  return {
    promotion,
    courier,
    pickup,
    payment: usePaymentStep(flow, host),
    voucher: {
      onButtonPress: from('voucher', () => leave(showCourier)),
      onBackdropPress: from('voucher', () => leave()),
    },
    closeFailure: from('failure', () => leave()),
  };
}
