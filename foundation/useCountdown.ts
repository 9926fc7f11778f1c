import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { appState } from '../platform/app/appState';
import { secondsUntil } from './countdowns';
import { toDate, type Moment } from './formatDate';

/** Calls back with each new second until the deadline, and when the app is looked at again. */
function watchSeconds(deadline: number, changed: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const plan = () => {
    const left = deadline - Date.now();
    if (left > 0) timer = setTimeout(tick, left % 1000 || 1000);
  };
  const tick = () => {
    clearTimeout(timer);
    changed();
    plan();
  };
  // Behind other apps the timer is paused.
  const leave = appState.onChange((activity) => activity === 'active' && tick());
  plan();
  return () => {
    clearTimeout(timer);
    leave();
  };
}

/**
 * The seconds left until a deadline. `onEnd` is called once for each deadline, also for one that
 * has passed already. It renders its component again every second: show it through `Countdown`.
 */
export function useCountdown(deadline: Moment, onEnd?: () => void): number {
  const time = toDate(deadline)?.getTime() ?? 0;
  const seconds = useSyncExternalStore(
    (changed) => watchSeconds(time, changed),
    () => secondsUntil(time),
  );
  const hasEnded = time > 0 && seconds === 0;
  const tellEnd = useEffectEvent((_deadline: number) => onEnd?.());
  useEffect(() => {
    if (hasEnded) tellEnd(time);
  }, [hasEnded, time]);
  return seconds;
}
