import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from './appState';

/**
 * Runs `onTrigger` for each new value of a slice's `trigger`. Two dispatches in one turn are drawn
 * once, so an effect on the selected value would miss the first (a save followed at once by a
 * reload); the store's own subscription sees both.
 */
export function useTrigger(
  select: (state: AppState) => string | null | undefined,
  onTrigger: (trigger: string) => void,
) {
  const store = useStore<AppState>();
  const read = useEffectEvent(select);
  const report = useEffectEvent(onTrigger);
  useEffect(() => {
    let last = read(store.getState());
    return store.subscribe(() => {
      const trigger = read(store.getState());
      if (trigger === last) return;
      last = trigger;
      if (trigger) report(trigger);
    });
  }, [store]);
}
