/*
 * Takes the chosen way of delivery and either sends the order at once or keeps the choice for the
 * payment sheet. Sending closes the sheet first and waits for the answer with none open; a failure
 * then opens the voucher or the failure sheet.
 */
import { analyticsShipSubs as log } from '../../../core/reporting/analytics';
import { useAppDispatch } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { hasFailed } from '../../../core/state/outcome';
import { isOwnCourier } from '../../../foundation/orderShipping';
import { wait } from '../../../foundation/wait';
import type { ScreenOfOrders } from '../flows.types';
import { PAUSE, type DeliveryType, type Flow } from './flow';
import { isVoucherGone, sendOrder } from './sendOrder';

/** How the courier gets the parcel. Then the order is sent, unless the seller pays the courier first. */
export function usePickupStep(flow: Flow, host: ScreenOfOrders) {
  const { state, from, leave, show } = flow;
  const dispatch = useAppDispatch();

  async function send(deliveryType: DeliveryType) {
    const { order, dataShippingSubs } = state.get();
    leave();
    const outcome = await dispatch(
      sendOrder(order, dataShippingSubs, deliveryType, {
        // If the seller opens a sheet or starts another order meanwhile, the answer is no longer
        // awaited here.
        isAwaited: () => state.get().sheet === undefined && flow.isWith(order),
        // A dialog that came any later than its answer might meet the next order's sheets.
        hasLeft: wait(PAUSE),
      }),
    );
    if (outcome.ok) host.reload(order);
    if (outcome.ok || outcome.end === 'outdated' || outcome.isAway) return;
    if (!hasFailed(outcome)) return tellFailure(outcome);
    state.set({ failure: outcome.message });
    show(isVoucherGone(outcome.cause) ? 'voucher' : 'failure');
  }

  // A function, since the flow goes from order to order while the hook stays mounted.
  const isTempo = () => state.get().order.payment_type === 'postpaid';
  return {
    onClose: from('pickup', () => {
      log(`m_ss_3_click_btn_${isTempo() ? 'x' : 'batal'}`);
      leave();
    }),
    onBack: from('pickup', () => {
      // Without a courier of the seller's choosing, `start` opened this sheet directly, so there
      // is no courier sheet to go back to.
      if (!isOwnCourier(state.get().order)) return leave();
      log('m_ss_3_click_btn_sebelumnya');
      leave('courier');
    }),
    onSubmit: from('pickup', (deliveryType: DeliveryType) => {
      // Only a postpaid order with an own courier goes on to payment; a postpaid one without it is
      // sent right here.
      if (!isTempo() || !isOwnCourier(state.get().order)) return void send(deliveryType);
      log('m_ss_3_click_btn_lanjutkan');
      // `pay` reads it from the state, while `send` gets it as an argument.
      state.set({ deliveryType });
      leave(() => {
        show('payment');
        log('m_ss_4_display_step_3');
      });
    }),
  };
}
