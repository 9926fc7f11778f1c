import { createContext } from 'react';
import { listeners } from '../../platform/listeners';

/** The open sheets of a screen. They lie over every screen: their own must still answer them. */
export function screenSheets() {
  let count = 0;
  const watchers = listeners();
  const change = (by: 1 | -1) => {
    count += by;
    watchers.notify();
  };
  return {
    /** Returns the call that takes it back. */
    add() {
      change(1);
      return () => change(-1);
    },
    isAnyOpen: () => count > 0,
    watch: watchers.add,
  };
}

export const ScreenSheets = createContext(screenSheets());
