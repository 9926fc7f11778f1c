/*
 * Works out whether the first walkthrough hint shows, and what ends it. Skipping is reported to
 * the tour, going on just leads to the next step.
 */
import { useState } from 'react';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useUserFlagging } from '../../../../core/session/profile';
import { useTourEnd } from '../../../../core/session/useTourEnd';
import { useAppSelector } from '../../../../core/state/appState';

const SEEN = 'new_order_trx_detail';
const AFTER_HINT = 250;

/** The first step of the new-order walkthrough, once for each time that the order is opened. */
export function useAcceptHint(onNext: () => void) {
  const { checkFlag } = useUserFlagging();
  const { skip } = useTourEnd();
  const isNewUser = useAppSelector(({ core }) => core.isNewUser && !core.isLoading);
  // Hides the hint at once, without waiting for the stored flag, and starts anew with the next
  // mount.
  const [hasEnded, setEnded] = useState(false);
  return {
    visible: FEATURE_FLAG.WALKTHROUGH_NEW_USER && isNewUser && !hasEnded && !checkFlag(SEEN),
    onSkip() {
      setEnded(true);
      skip('countNewOrderTrxDetailSkipped', SEEN);
    },
    onNext() {
      setEnded(true);
      // Leaves the hint 250 ms to go before the next step comes up.
      setTimeout(onNext, AFTER_HINT);
    },
  };
}
