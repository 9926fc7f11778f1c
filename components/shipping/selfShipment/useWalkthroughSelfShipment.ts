import { useEffect, useEffectEvent, useState } from 'react';
import { useUserFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { TOURS, type TipPlace, type TourName } from './tours';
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
  useEffect(() => {
    const timer = setTimeout(() => startTourOf(stepperActive), DELAY);
    return () => clearTimeout(timer);
  }, [stepperActive]);

  return {
    start,
    isAt: ([tour, step]: TipPlace) => tour === current && step === steps[tour],
    onNext() {
      if (!current) return;
      const next = (steps[current] ?? 0) + 1;
      const isDone = next > TOURS[current].tips.length;
      if (isDone) end.finish(TOURS[current].flag);
      setSteps({ ...steps, [current]: isDone ? 0 : next });
    },
    onSkip() {
      if (!current) return;
      end.skip(TOURS[current].counter, TOURS[current].flag);
      setSteps(Object.fromEntries(Object.keys(steps).map((tour) => [tour, 0])));
    },
  };
}

export type SelfShipmentTours = ReturnType<typeof useWalkthroughSelfShipment>;
