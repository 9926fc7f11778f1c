import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { secondsUntil } from './countdowns';
import { toDate, type Moment } from './formatDate';
import { watchClock } from './watchClock';

/** Until the next second begins; 0 once the deadline has passed. */
function untilNextSecond(deadline: number) {
  const left = deadline - Date.now();
  return left > 0 ? left % 1000 || 1000 : 0;
}

/**
 * The seconds left until a deadline. `onEnd` is called once for each deadline, also for one that
 * has passed already. It renders its component again every second: show it through `Countdown`.
 */
export function useCountdown(deadline: Moment, onEnd?: () => void): number {
  const time = toDate(deadline)?.getTime() ?? 0;
  const seconds = useSyncExternalStore(
    (changed) => watchClock(() => untilNextSecond(time), changed),
    () => secondsUntil(time),
  );
  const hasEnded = time > 0 && seconds === 0;
  const tellEnd = useEffectEvent((_deadline: number) => onEnd?.());
  useEffect(() => {
    if (hasEnded) tellEnd(time);
  }, [hasEnded, time]);
  return seconds;
}
