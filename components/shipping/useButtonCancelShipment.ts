/*
 * Runs the cancelling of a shipment as a chain of sheets: menu, confirmation, then success or
 * error. `cancel` sends the change and returns its outcome, and the handlers around it decide
 * which sheet follows. Nearly every move between sheets goes through `goOn`, which leaves time for
 * one to go before the next arrives.
 */
import { useState } from 'react';
import { tellFailure } from '../../core/state/makeSure';
import { hasFailed, reasonOr } from '../../core/state/outcome';
import { STEP } from '../../foundation/orderStatus';
import { wait } from '../../foundation/wait';
import { isAt } from '../orders/doneChecks';
import { useOrderChange } from '../orders/useOrderChange';
import { useCancelShippingSubscription } from './requests';

export type CancelShipmentProps = {
  invoiceNumber?: string;
  /** What messages that come late call the order. */
  orderName?: string;
  /** Opens the choice of a new courier. */
  onSelectCourier?: () => void;
  /** Loads the order again. */
  onFulfilled?: () => void;
};

/** The one sheet that shows. */
type Shown = 'menu' | 'confirm' | 'success' | 'error';

/** One sheet has left before the next comes. */
const BETWEEN = 350;

/**
 * The status that an order has to be back at for the cancelling to count as done.
 */
const isAccepted = isAt(STEP.IN_PROCESS);

export function useButtonCancelShipment(props: CancelShipmentProps) {
  const { invoiceNumber, orderName, onSelectCourier, onFulfilled } = props;
  // A single value instead of a flag per sheet, so two can't be open together. Undefined means
  // that none is.
  const [shown, setShown] = useState<Shown>();
  const [reason, setReason] = useState('');
  const { cancelShippingSubscriptionSend } = useCancelShippingSubscription();
  const { state, change } = useOrderChange();

  const close = () => setShown(undefined);
  // Closes, waits 350 ms, then runs `next`. Without a `next` it just closes.
  const goOn = async (next: (() => void) | undefined) => {
    close();
    await wait(BETWEEN);
    next?.();
  };
  // Opens no error sheet itself, because a first try and a retry report a failure differently.
  const cancel = async () => {
    const order = { invoice_number: invoiceNumber, sales_order_number: orderName };
    const outcome = await change({
      order,
      about: 'cancel shipment',
      part: 'Pengiriman',
      done: 'dibatalkan',
      sendOnce: () => cancelShippingSubscriptionSend(invoiceNumber),
      from: [STEP.WAITS_FOR_PICKUP, STEP.READY],
      // It waits for another courier, and for no payment.
      isDone: (now) =>
        isAccepted(now, order) && !now.shipment?.is_inprogress_payment_shipping_seller,
    });
    // Set before the error sheet opens, so the sheet has its text from the start.
    if (!outcome.ok) setReason(reasonOr(outcome, 'Silakan coba beberapa saat lagi.'));
    if (outcome.isAway) close();
    // When the outcome is away, the order is loaded again at once. Otherwise the success sheet
    // comes first, and the reload waits for one of the handlers below.
    if (outcome.ok) await (outcome.isAway ? onFulfilled?.() : goOn(() => setShown('success')));
    return outcome;
  };

  return {
    shown,
    /** Why it failed. */
    reason,
    isLoading: state.isLoading,
    open: setShown,
    close,
    askAfterMenu: () => goOn(() => setShown('confirm')),
    // A failure that `hasFailed` recognises gets the error sheet with a way to retry. The outcomes
    // left after that close the sheet and are told through `tellFailure`.
    async handleCancelShipment() {
      const outcome = await cancel();
      if (outcome.ok || outcome.isAway || outcome.end === 'outdated') return;
      if (hasFailed(outcome)) return goOn(() => setShown('error'));
      close();
      tellFailure(outcome);
    },
    // The error sheet is already open here, so the outcome goes to `tellFailure` and doesn't open
    // it a second time.
    onTryModalError: async () => tellFailure(await cancel()),
    // Two waits in a row: the choice of a courier opens about 350 ms after the press, and the
    // order loads about 350 ms later, once that sheet has had time to arrive.
    async handleSelectCourier() {
      await goOn(onSelectCourier);
      await wait(BETWEEN);
      onFulfilled?.();
    },
    closeAndReload: () => goOn(onFulfilled),
  };
}
