import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FEATURE_FLAG } from '../../core/flags/featureFlag';
import { isIntroduced, keepIntroduced } from '../../core/session/introductions';
import { VAR_STORAGE } from '../../foundation/deviceStorage';
import { after } from '../../foundation/wait';
import { walkthroughData } from './walkthroughData';

/** The time that the tabs need to change. */
const WAY = 500;

/** Explains the tabs one after the other, once for each seller. Beranda has shown the first step. */
export function useFundWalkthrough(tabCount: number, turnTo: (index: number) => void) {
  const isFocused = useIsFocused();
  const [step, setStep] = useState(-1);
  const [shown, setShown] = useState(-1);
  const last = Math.min(tabCount, walkthroughData.length) - 1;

  useEffect(() => {
    if (!FEATURE_FLAG.WALKTHROUGH_FUND_DISBURSEMENT) return undefined;
    let isCurrent = true;
    const begin = async () => {
      const isDone = await isIntroduced(VAR_STORAGE.FUND);
      if (isCurrent && !isDone) setStep(0);
    };
    void begin();
    return () => {
      isCurrent = false;
    };
  }, []);

  useEffect(() => after(WAY, () => setShown(step)), [step]);

  return {
    /** The tab whose bubble shows; -1 is none. It would cover another screen, too. */
    visibleWalkthrough: isFocused && step === shown ? step : -1,
    last,
    onNextWalkthrough(index: number) {
      turnTo(index + 1);
      setStep(index + 1);
    },
    onDoneWalkthrough() {
      setStep(-1);
      void keepIntroduced(VAR_STORAGE.FUND);
    },
  };
}
