/*
 * Ties the buttons of the sending sheets to one shared flow, which carries the order and the
 * choices from sheet to sheet. The usual path runs from promotion to courier to pickup, and for
 * some orders on to payment; a missing voucher leads back to the courier. Choosing to deliver by
 * oneself leaves the sheets for the waybill form.
 */
import type { ShipsubsChoice } from '../../../components/shipping/choice';
import { useNav } from '../../../core/navigation/navigation';
import { analyticsShipSubs as log } from '../../../core/reporting/analytics';
import { getProfile, useUserFlagging } from '../../../core/session/profile';
import { useAppDispatch } from '../../../core/state/appState';
import { infoShipping } from '../../../foundation/outsideLinks';
import { updateSellerFlagging } from '../actions';
import type { ScreenOfOrders } from '../flows.types';
import type { Flow } from './flow';
import { usePaymentStep } from './usePaymentStep';
import { usePickupStep } from './usePickupStep';

/**
 * `useSending` checks the same flag to decide whether the promotion comes first, so the two
 * strings must stay equal.
 */
const INFO_SEEN = 'ss_modal_info';

/** What the buttons of each sheet do. */
export function useSendingSteps(flow: Flow, host: ScreenOfOrders) {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const { checkFlag } = useUserFlagging();
  const { state, from, leave } = flow;
  return {
    promotion: {
      onClose: from('promotion', () => {
        log('m_ss_1_click_btn_x');
        leave();
      }),
      onPressInfoVorna: from('promotion', () => {
        log('m_ss_1_click_button_lihatinfolengkap');
        leave(infoShipping);
      }),
      onPress: from('promotion', () => {
        const loadProfile = () => void dispatch(getProfile());
        // Not awaited: the courier sheet follows without waiting for the flag to be stored.
        void dispatch(updateSellerFlagging({ flagging: INFO_SEEN }, loadProfile));
        log('m_ss_1_click_button_oksayamengerti');
        // Logged here because this press opens the courier sheet; when the promotion is skipped,
        // `chooseCourier` logs it.
        log('m_ss_2_display_popup_2');
        leave('courier');
      }),
    },
    courier: {
      onClose: from('courier', () => {
        log('m_ss_2_click_btn_x');
        leave();
      }),
      onBack: from('courier', () => {
        log('m_ss_2_click_btn_batal');
        // With the flag set, back closes the sheets; otherwise it returns to the promotion.
        leave(checkFlag(INFO_SEEN) ? undefined : 'promotion');
      }),
      onSubmit: from('courier', (choice: ShipsubsChoice, shippingCost: number) => {
        const { order } = state.get();
        state.set({ shippingCost });
        // Returns before the choice is stored, as the form sends the order itself and needs only
        // the order and a way to reload.
        if (choice.service_type_code === 'self') {
          leave(() => nav.navigate('formAwb', { detail: order, callback: host.reload }));
          return;
        }
        // Must be in the state before the pickup sheet opens, since both sending and paying build
        // their request from it.
        state.set({ dataShippingSubs: choice });
        leave(() => {
          const isTempo = order.payment_type === 'postpaid';
          log(isTempo ? 'm_ss_3_display_step_2' : 'm_ss_3_display_popup_3');
          flow.openPickup(host);
        });
      }),
    },
    pickup: usePickupStep(flow, host),
    payment: usePaymentStep(flow, host),
    voucher: {
      onButtonPress: from('voucher', () => leave('courier')),
      onBackdropPress: from('voucher', () => leave()),
    },
    closeFailure: from('failure', () => {
      leave();
      // What the screen still shows may be why: the next press would fail the same way.
      host.reload();
    }),
  };
}
