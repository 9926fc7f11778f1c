import { noop } from '../../foundation/values';
import type { AppStore } from '../state/storeReference';

const steps = new Set<() => unknown>();

/**
 * Runs `step` whenever a session ends, whatever ended it: the seller, a 401, a new password. For
 * listeners to stop and keys to forget. Returns the function that takes it back.
 */
export function onSignOut(step: () => unknown) {
  steps.add(step);
  return () => {
    steps.delete(step);
  };
}

/** To be called once for the store. */
export function watchSignOut(store: AppStore) {
  let token = store.getState().login.authToken;
  store.subscribe(() => {
    const before = token;
    token = store.getState().login.authToken;
    if (!before || before === token) return;
    // One that fails must not keep the others from running.
    for (const step of steps) void Promise.resolve().then(step).catch(noop);
  });
}
