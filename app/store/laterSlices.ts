import type { Middleware, Reducer, UnknownAction } from '@reduxjs/toolkit';
import { LOGIN_STATE } from '../../core/session/actions';

type Slices = Record<string, Reducer>;

let current: ((slices: Slices) => void) | undefined;

/** Adds the slices to the app's store, unless it has them. */
export const addSlices = (slices: Slices) => current?.(slices);

/**
 * Lets a store begin without some of its slices. What has happened until they come is played to
 * them, so that their state is the one that they would have had from the beginning.
 */
export function laterSlices(replaceReducer: (more: Slices) => void) {
  let past: UnknownAction[] | undefined = [];
  current = (slices) => {
    if (!past) return;
    const caughtUp = (reduce: Reducer): Reducer => {
      return (state = past?.reduce(reduce, undefined), action) => reduce(state, action);
    };
    const entries = Object.entries(slices).map(([key, reduce]) => [key, caughtUp(reduce)]);
    replaceReducer(Object.fromEntries(entries) as Slices);
    past = undefined;
  };
  const remember: Middleware = () => (next) => (action) => {
    // A new session begins with fresh slices.
    if (past && LOGIN_STATE.SUCCESS.match(action)) past = [];
    past?.push(action as UnknownAction);
    return next(action);
  };
  return remember;
}
