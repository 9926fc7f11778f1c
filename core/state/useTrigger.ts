import { use, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { ScreenActivity } from '../navigation/screenActivity';
import type { AppState } from './appState';

/**
 * Runs `onTrigger` for each new value of a slice's `trigger`. Two dispatches at once are rendered
 * once, so an effect on the selected value would miss the first (a save followed at once by a
 * reload); the store's own subscription sees both. A screen that lies deep gets the last one when
 * it is near the top again.
 */
export function useTrigger(
  select: (state: AppState) => string | null | undefined,
  onTrigger: (trigger: string) => void,
) {
  const store = useStore<AppState>();
  const activity = use(ScreenActivity);
  const read = useEffectEvent(select);
  const report = useEffectEvent(onTrigger);
  useEffect(() => {
    let last = read(store.getState());
    const look = () => {
      if (activity.isAsleep()) return;
      const trigger = read(store.getState());
      if (trigger === last) return;
      last = trigger;
      if (trigger) report(trigger);
    };
    const stops = [store.subscribe(look), activity.onWake(look)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [store, activity]);
}
