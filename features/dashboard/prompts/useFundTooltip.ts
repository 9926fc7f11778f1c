import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { FEATURE_FLAG } from '../../../core/flags/featureFlag';
import { isIntroduced } from '../../../core/session/introductions';
import { VAR_STORAGE } from '../../../foundation/deviceStorage';
import { after } from '../../../foundation/wait';

const SETTLE_MS = 2000;
const SCROLL_MS = 1000;

/**
 * Points at the fund disbursement once the seller knows the income balance. `menuTop` is where the
 * page scrolls to: while what lies above it still grows, the time starts over.
 */
export function useFundTooltip(
  hasFundAccess: boolean,
  menuTop: number,
  scrollTo: (top: number) => void,
) {
  const [target, setTarget] = useState<number>();
  const [isShown, setShown] = useState(false);
  const [isOver, setOver] = useState(false);
  // The seller learns of the balance on another page: each return decides again.
  const isFocused = useIsFocused();
  const isDecided = isShown || isOver;
  const isPossible = FEATURE_FLAG.FUND_DISBURSEMENT && hasFundAccess && isFocused && !isDecided;

  useEffect(() => {
    if (!isPossible) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isCurrent = true;
    const decide = async () => {
      const knowsBalance = await isIntroduced(VAR_STORAGE.INCOME_BALANCE);
      const isDone = await isIntroduced(VAR_STORAGE.FUND);
      if (!isCurrent || !knowsBalance || isDone) return;
      timer = setTimeout(() => setTarget(menuTop), SETTLE_MS);
    };
    void decide();
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isPossible, menuTop]);

  const mayShow = usePromptQueue(target !== undefined && !isOver);
  const bringUp = useEffectEvent(scrollTo);
  useEffect(() => {
    if (!mayShow || target === undefined) return undefined;
    bringUp(target);
    return after(SCROLL_MS, () => setShown(true));
  }, [mayShow, target]);

  return { isVisible: mayShow && isShown, close: () => setOver(true) };
}
