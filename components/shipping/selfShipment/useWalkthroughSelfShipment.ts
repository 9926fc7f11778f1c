import { useEffect, useEffectEvent, useState } from 'react';
import { useUserFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { after } from '../../../foundation/wait';
import { TOURS, type TourName } from './tours';
import type { StepKey } from './useModalSelfShipment';

const TOUR_OF: Record<StepKey, TourName> = {
  'sent-method': 'method',
  'self-shipment': 'self',
  'third-party': 'courierName',
};

/** The sheet has come to rest. */
const DELAY = 350;

const ORDER = Object.keys(TOURS) as TourName[];

/** The tips of the example's steps. A tour starts at most once while the sheet is open. */
export function useWalkthroughSelfShipment(stepperActive: StepKey) {
  const { checkFlag } = useUserFlagging();
  const end = useTourEnd();
  /** The tip at which each tour is; 0 once it has ended. */
  const [steps, setSteps] = useState<Partial<Record<TourName, number>>>({});
  const current = ORDER.find((tour) => steps[tour]);

  const start = (tour: TourName) => {
    if (checkFlag(TOURS[tour].flag)) return;
    setSteps((now) => (now[tour] === undefined ? { ...now, [tour]: 1 } : now));
  };
  const startTourOf = useEffectEvent((step: StepKey) => start(TOUR_OF[step]));
  useEffect(() => after(DELAY, () => startTourOf(stepperActive)), [stepperActive]);

  function bubble() {
    if (!current) return undefined;
    const { flag, counter, tips } = TOURS[current];
    const step = steps[current] ?? 0;
    const tip = tips[step - 1];
    if (!tip) return undefined;
    const isLast = step === tips.length;
    const goOn = () => {
      if (isLast) end.finish(flag);
      setSteps({ ...steps, [current]: isLast ? 0 : step + 1 });
    };
    if (tips.length === 1) return { ...tip, onClose: goOn };
    const skip = () => {
      end.skip(counter, flag);
      setSteps(Object.fromEntries(Object.keys(steps).map((tour) => [tour, 0])));
    };
    return {
      ...tip,
      currentStep: step,
      maxStep: tips.length,
      // The choice of a method ends with a choice, not with "Selesai".
      end: isLast && current !== 'method',
      onSkip: isLast ? undefined : skip,
      onNext: goOn,
      onDone: goOn,
    };
  }
  return { start, bubble: bubble() };
}
