import { useSyncExternalStore } from 'react';
import { watchClock } from '../../foundation/watchClock';

const startOfDay = () => new Date().setHours(0, 0, 0, 0);
const untilMidnight = () => new Date().setHours(24, 0, 0, 0) - Date.now();
const watchDay = (changed: () => void) => watchClock(untilMidnight, changed);

/** When today began, in milliseconds: for texts such as "Hari ini", which are old the next day. */
export const useToday = () => useSyncExternalStore(watchDay, startOfDay);
