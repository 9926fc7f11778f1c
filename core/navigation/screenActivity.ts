import { createContext } from 'react';
import { listeners } from '../../platform/listeners';

/** Whether a screen lies too deep to act. React pauses its rendering, but not its subscriptions. */
export function screenActivity() {
  let isAsleep = false;
  let openSheets = 0;
  const wakers = listeners();
  const sheetWatchers = listeners();

  const countSheet = (change: 1 | -1) => {
    openSheets += change;
    sheetWatchers.notify();
  };
  return {
    isAsleep: () => isAsleep,
    setAsleep(next: boolean) {
      if (next === isAsleep) return;
      isAsleep = next;
      if (!next) wakers.notify();
    },
    onWake: wakers.add,

    /** An open sheet lies over every screen: the one that it belongs to must still answer it. */
    addSheet() {
      countSheet(1);
      return () => countSheet(-1);
    },
    hasSheet: () => openSheets > 0,
    watchSheets: sheetWatchers.add,
  };
}

export const ScreenActivity = createContext(screenActivity());
