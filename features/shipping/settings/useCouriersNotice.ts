/*
 * Opens a notice one second after couriers are known to be down and the app has finished loading,
 * unless the seller's mark says it was seen. Closing hides it at once and hands the mark to
 * `finish`.
 */
import { useEffect, useState } from 'react';
import { useUserFlagging } from '../../../core/session/profile';
import { useTourEnd } from '../../../core/session/useTourEnd';
import { useAppSelector } from '../../../core/state/appState';
import { after } from '../../../foundation/wait';

const FLAG = 'info_disabled_biteship';

/** The notice that couriers can't be used for now, until the seller has seen it once. */
export function useCouriersNotice(areDown: boolean) {
  const isLoading = useAppSelector((state) => state.core.isLoading);
  const { checkFlag } = useUserFlagging();
  const { finish } = useTourEnd();
  const [state, setState] = useState<'waiting' | 'open' | 'closed'>('waiting');
  // 'closed' keeps the notice from coming due again while the mark isn't in the profile yet.
  const isDue = areDown && !isLoading && !checkFlag(FLAG) && state === 'waiting';
  useEffect(() => (isDue ? after(1000, () => setState('open')) : undefined), [isDue]);
  return {
    isOpen: areDown && state === 'open',
    close() {
      setState('closed');
      finish(FLAG);
    },
  };
}
