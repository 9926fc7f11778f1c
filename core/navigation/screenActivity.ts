import { createContext } from 'react';

/** Whether a screen lies too deep to act. React pauses its drawing, but not its subscriptions. */
export function screenActivity() {
  let isAsleep = false;
  let openSheets = 0;
  const listeners = new Set<() => void>();
  const watchers = new Set<() => void>();

  const countSheet = (change: 1 | -1) => {
    openSheets += change;
    for (const changed of watchers) changed();
  };
  return {
    isAsleep: () => isAsleep,
    setAsleep(next: boolean) {
      if (next === isAsleep) return;
      isAsleep = next;
      if (!next) for (const wake of listeners) wake();
    },
    onWake(wake: () => void) {
      listeners.add(wake);
      return () => {
        listeners.delete(wake);
      };
    },

    /** An open sheet lies over every screen: the one that it belongs to must still answer it. */
    addSheet() {
      countSheet(1);
      return () => countSheet(-1);
    },
    hasSheet: () => openSheets > 0,
    watchSheets(changed: () => void) {
      watchers.add(changed);
      return () => {
        watchers.delete(changed);
      };
    },
  };
}

export const ScreenActivity = createContext(screenActivity());
