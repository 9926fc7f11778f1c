export { wait } from '../platform/timing/wait';

/** Calls back after a pause. What it returns prevents that, as the cleanup of an effect. */
export function after(ms: number, callback: () => void) {
  const timer = setTimeout(callback, ms);
  return () => clearTimeout(timer);
}
