import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState, useSyncExternalStore } from 'react';
import { forgetLeft } from '../navigation/leftScreens';
import { screenCheck } from '../navigation/navigation';
import { nextStep } from '../navigation/waitingMoves';
import { makeSure, type Change } from './makeSure';
import type { Outcome } from './outcome';
import { useIsMounted } from './useIsMounted';

/**
 * `makeSure` for one view, with the busy flag of its button: it stays until the true end is known,
 * and while the screen waits for the next one. A view that has gone no longer waits for the change.
 *
 *     const { isBusy, change } = useChange();
 *     const outcome = await change({ about: `accept ${invoice}`, name, where, sendOnce, isDone });
 *     if (outcome.end === 'outdated' || outcome.isAway) return;
 */
export function useChange() {
  const [running, setRunning] = useState(0);
  const isMounted = useIsMounted();
  const screen = use(NavigationRouteContext)?.key;
  const isLeaving = useSyncExternalStore(nextStep.watch, () => nextStep.isAwaited(screen));

  async function change<Data, Before = undefined>(
    asked: Change<Data, Before>,
  ): Promise<Outcome<Data>> {
    const isAwaited = asked.isAwaited ?? screenCheck();
    setRunning((count) => count + 1);
    const outcome = await makeSure({
      ...asked,
      isAwaited: () => isMounted() && isAwaited(),
    }).finally(() => setRunning((count) => count - 1));
    if (outcome.ok && screen) forgetLeft(screen);
    return outcome;
  }
  return { isBusy: running > 0 || isLeaving, change };
}
