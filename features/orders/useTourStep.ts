import { useState } from 'react';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { useUserFlagging } from '../../core/session/profile';
import { useTourEnd } from '../../core/session/useTourEnd';
import { useAppSelector } from '../../core/state/appState';

type Tour = {
  /** Remembers that the seller has seen it, or skipped it twice. */
  seen: string;
  counter: string;
};

const AFTER_HINT = 250;

/** A step of a walkthrough for new sellers, once for each time that its screen opens. */
export function useTourStep({ seen, counter }: Tour) {
  const { checkFlag } = useUserFlagging();
  const { skip } = useTourEnd();
  const isNewUser = useAppSelector(({ core }) => core.isNewUser && !core.isLoading);
  const [hasEnded, setEnded] = useState(false);
  return {
    visible: FEATURE_FLAG.WALKTHROUGH_NEW_USER && isNewUser && !hasEnded && !checkFlag(seen),
    onSkip() {
      setEnded(true);
      skip(counter, seen);
    },
    goOn(next: () => void) {
      setEnded(true);
      setTimeout(next, AFTER_HINT);
    },
  };
}
