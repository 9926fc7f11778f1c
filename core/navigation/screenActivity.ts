import { createContext } from 'react';

/** Whether a screen lies too deep to act. React pauses its drawing, but not its subscriptions. */
export function screenActivity() {
  let isAsleep = false;
  const listeners = new Set<() => void>();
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
  };
}

export const ScreenActivity = createContext(screenActivity());
