import { appState } from '../platform/app/appState';

/**
 * Calls back each time `untilNext` milliseconds have passed, as long as there are any, and when the app
 * is looked at again: behind other apps timers are paused. Returns the call that stops it.
 */
export function watchClock(untilNext: () => number, changed: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const plan = () => {
    const left = untilNext();
    if (left > 0) timer = setTimeout(tick, left);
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
