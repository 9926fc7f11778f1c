import { useSyncExternalStore } from 'react';
import { appState } from '../../platform/app/appState';

const startOfDay = () => new Date().setHours(0, 0, 0, 0);

/** Calls back at midnight and when the app is looked at again: behind other apps timers are paused. */
function watchDay(changed: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const plan = () => {
    timer = setTimeout(tick, new Date().setHours(24, 0, 0, 0) - Date.now());
  };
  const tick = () => {
    clearTimeout(timer);
    changed();
    plan();
  };
  const leave = appState.onChange((activity) => activity === 'active' && tick());
  plan();
  return () => {
    clearTimeout(timer);
    leave();
  };
}

/** When today began, in milliseconds: for texts such as "Hari ini", which are old the next day. */
export const useToday = () => useSyncExternalStore(watchDay, startOfDay);
