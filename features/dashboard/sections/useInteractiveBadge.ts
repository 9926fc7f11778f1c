import { useEffect, useRef, useState } from 'react';
import { useNav } from '../../../core/navigation/navigation';
import { retrieveData, storeData, VAR_STORAGE } from '../../../foundation/deviceStorage';

const LEAVE_MS = 500;

/** The first of the two steps that introduce the income balance; the second is on its own screen. */
export function useInteractiveBadge() {
  const nav = useNav();
  const [showTooltip, setTooltip] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // It waits for the answer: whoever has seen the step must not see it flash up each time.
    const introduce = async () =>
      setTooltip((await retrieveData(VAR_STORAGE.INCOME_BALANCE)) !== 'true');
    void introduce();
    return () => clearTimeout(leaving.current);
  }, []);

  const goToIncomeBalance = () => {
    setTooltip(false);
    void storeData(VAR_STORAGE.INCOME_BALANCE, 'true');
    // Two sheets can't change places in one moment: the bubble fades out first.
    leaving.current = setTimeout(
      () => nav.navigate('income-balance-detail', { openTooltip: true }),
      LEAVE_MS,
    );
  };
  return { showTooltip, goToIncomeBalance };
}
