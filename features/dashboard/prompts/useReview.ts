import { useEffect, useEffectEvent, useState } from 'react';
import { usePromptQueue } from '../../../components/presenter/promptQueue';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { noop } from '../../../foundation/values';
import { after } from '../../../foundation/wait';
import { appReview } from '../../../platform/app/appReview';
import { os } from '../../../platform/app/os';
import { useHasAgreed } from './useSettledTerms';

const SETTLE_MS = 3000;

/** Asks for a rating in the app's store a while after the page first shows, then calls `next`. */
export function useReview(next: () => void) {
  const [stage, setStage] = useState<'waiting' | 'asking' | 'over'>('waiting');
  const hasNpwp = useAppSelector((state) => Boolean(selectSeller(state)?.npwp));
  const status = useAppSelector((state) => selectSeller(state)?.status ?? 0);
  const isReady = useHasAgreed() && hasNpwp;
  // The terms load again with every visit of the page: that mustn't restart the time.
  const [hasBegun, setHasBegun] = useState(false);
  if (isReady && !hasBegun) setHasBegun(true);

  useEffect(() => (hasBegun ? after(SETTLE_MS, () => setStage('asking')) : undefined), [hasBegun]);

  const ask = useEffectEvent(async () => {
    const isInTrade = status === SELLER_STATUS.IN_REVIEW || status === SELLER_STATUS.APPROVED;
    if (os === 'android' && isInTrade && (await appReview.isAvailable())) await appReview.request();
  });
  const end = useEffectEvent(() => {
    setStage('over');
    next();
  });
  const mayShow = usePromptQueue(stage === 'asking');
  useEffect(() => {
    if (!mayShow) return undefined;
    let isHere = true;
    const review = async () => {
      // However the dialog ends, the seller goes on.
      await ask().catch(noop);
      if (isHere) end();
    };
    void review();
    return () => {
      isHere = false;
    };
  }, [mayShow]);
}
