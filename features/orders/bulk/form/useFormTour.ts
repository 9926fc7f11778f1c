import { useState } from 'react';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { walkthroughConfig, type BulkType } from '../texts';
import { useBulkTours } from '../useBulkTours';
import type { Selection } from './useSelection';

type Step = 'choice' | 'all' | 'filter' | 'submit';

const STEPS: Record<BulkType, readonly Step[]> = {
  'accept-order': ['choice', 'all', 'submit'],
  'sent-order': ['all', 'filter', 'submit'],
};
const FILTER = {
  title: 'Filter Kurir',
  description: 'Ganti kurir untuk melihat pesanan dengan kurir lainnya.',
};

/** Who asks for it when the screen opens. */
const ASKED = { 'accept-order': 1, 'sent-order': 2 };

type FormTour = {
  type: BulkType;
  /** The screen's own parameter. */
  asked: number | undefined;
  selection: Selection;
  loaded: readonly string[];
};

/** The second half of a bulk walkthrough. It chooses orders to show how, and sends nothing. */
export function useFormTour({ type, asked, selection, loaded }: FormTour) {
  const tours = useBulkTours();
  const [step, setStep] = useState<Step>();
  const isSending = type === 'sent-order';
  const isOn = isSending
    ? FEATURE_FLAG.WALKTHROUGH_SENT_ORDER
    : FEATURE_FLAG.WALKTHROUGH_ACCEPT_ORDER;

  const goOn = () => {
    const next = STEPS[type][STEPS[type].findIndex((one) => one === step) + 1];
    if (next === 'all') selection.addAll(loaded);
    if (next) return setStep(next);
    setStep(undefined);
    selection.clear();
    tours.finish(type);
  };
  return {
    /** May begin with each page of orders: sending needs several to show. */
    begin(orders: readonly string[]) {
      const isWanted = asked === ASKED[type] && isOn && tours.isNew(type) && !step;
      if (!isWanted || orders.length <= (isSending ? 1 : 0)) return;
      if (isSending) selection.addAll(orders);
      setStep(STEPS[type][0]);
    },
    /** The properties of the bubble around the control of this step. */
    at(one: Step) {
      const index = STEPS[type].indexOf(one);
      const isLast = index === STEPS[type].length - 1;
      return {
        ...(one === 'filter' ? FILTER : walkthroughConfig[type][one]),
        visible: step === one,
        first: index === 0,
        currentStep: index + 1,
        maxStep: STEPS[type].length,
        end: isLast && isSending,
        titleClose: isLast ? 'Tutup' : undefined,
        onNext: goOn,
        onDone: goOn,
        onSkip: isLast
          ? undefined
          : () => {
              setStep(undefined);
              tours.skip(type);
            },
      };
    },
  };
}

export type Tour = ReturnType<typeof useFormTour>;
