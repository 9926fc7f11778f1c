import { toDate, type Moment } from './formatDate';
import { twoDigits } from './numbers';

/** "49:05:07": the hours have no upper bound. */
export function hoursMinutesSeconds(seconds: number): string {
  const minutes = Math.floor(seconds / 60);
  return [Math.floor(minutes / 60), minutes % 60, seconds % 60].map(twoDigits).join(':');
}

/** Begun seconds until the deadline, 0 once it is reached or when there is none. */
export function secondsUntil(deadline: Moment): number {
  const left = (toDate(deadline)?.getTime() ?? 0) - Date.now();
  return Math.max(0, Math.ceil(left / 1000));
}

/** "49:00:00": the hours have no upper bound. */
export function calculateHoursRemaining(deadline: Moment): string {
  return hoursMinutesSeconds(secondsUntil(deadline));
}

/** "01:05" for 65 seconds. */
export function formatTimer(seconds: number): string {
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

export function msToTime(milliseconds: number): string {
  return hoursMinutesSeconds(milliseconds > 0 ? Math.floor(milliseconds / 1000) : 0);
}

/** Calls `func` once after `time` milliseconds; it can't be stopped. */
export function timeout({ time, func }: { time: number; func: () => void }) {
  setTimeout(() => func(), time);
}
