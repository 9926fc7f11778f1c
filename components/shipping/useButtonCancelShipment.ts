import { useState } from 'react';
import { setErrorMessage } from '../../foundation/errors';
import { showSnackbar } from '../../foundation/notices';
import { wait } from '../../foundation/wait';
import { useCancelShippingSubscription } from './requests';

export type CancelShipmentProps = {
  invoiceNumber?: string;
  /** Opens the choice of a new courier. */
  onSelectCourier?: () => void;
  /** Loads the order anew. */
  onFulfilled?: () => void;
};

/** The one sheet that shows. */
type Shown = 'menu' | 'confirm' | 'success' | 'error';

/** One sheet has left before the next comes. */
const BETWEEN = 350;

export function useButtonCancelShipment(props: CancelShipmentProps) {
  const { invoiceNumber, onSelectCourier, onFulfilled } = props;
  const [shown, setShown] = useState<Shown>();
  const { cancelShippingSubscription, cancelShippingSubscriptionService } =
    useCancelShippingSubscription();

  const close = () => setShown(undefined);
  const goOn = async (next: (() => void) | undefined) => {
    close();
    await wait(BETWEEN);
    next?.();
  };

  return {
    shown,
    isLoading: cancelShippingSubscription.isLoading,
    open: setShown,
    close,
    askAfterMenu: () => goOn(() => setShown('confirm')),
    async handleCancelShipment() {
      const isCanceled = await cancelShippingSubscriptionService(invoiceNumber).then(
        () => true,
        () => false,
      );
      await goOn(() => setShown(isCanceled ? 'success' : 'error'));
    },
    async onTryModalError() {
      try {
        await cancelShippingSubscriptionService(invoiceNumber);
      } catch (error) {
        showSnackbar({ text: setErrorMessage(error) });
        return;
      }
      await goOn(() => setShown('success'));
    },
    async handleSelectCourier() {
      await goOn(onSelectCourier);
      await wait(BETWEEN);
      onFulfilled?.();
    },
    /** Also after a failure: only the answer may have been lost. */
    closeAndReload: () => goOn(onFulfilled),
  };
}
