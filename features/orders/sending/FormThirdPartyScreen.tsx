/*
 * Runs the pickup sheet as a screen of its own, taking the order from the transaction state and
 * sending it without a subscription courier, so sendOrder uses the buyer's.
 */
import { useState } from 'react';
import { NO_CHOICE } from '../../../components/shipping/choice';
import { useNav } from '../../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { tellFailure } from '../../../core/state/makeSure';
import { FormThirdParty } from './FormThirdParty';
import type { DeliveryType } from './flow';
import { sendOrder } from './sendOrder';

/** The pick-up sheet by itself, for the order that was looked at last. */
export function FormThirdPartyScreen() {
  const nav = useNav();
  const dispatch = useAppDispatch();
  const order = useAppSelector((state) => state.transaction.detailTransaction.data);
  const [isOpen, setOpen] = useState(true);
  // Serves the back button, closing and sending alike, so each of them leaves the screen.
  const close = () => {
    setOpen(false);
    nav.goBack();
  };
  async function send(deliveryType: DeliveryType) {
    // Leaves before the request starts; the outcome is therefore reported after the sheet has been
    // closed.
    close();
    const outcome = await dispatch(sendOrder(order, NO_CHOICE, deliveryType));
    tellFailure(outcome);
  }
  return (
    <FormThirdParty
      open={isOpen}
      detail={order}
      dataShippingSubs={NO_CHOICE}
      isTempo={order.payment_type === 'postpaid'}
      shippingCost={0}
      onBack={close}
      onClose={close}
      onSubmit={(deliveryType) => void send(deliveryType)}
    />
  );
}
