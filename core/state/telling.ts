import type { Thunk } from './appState';
import type { Outcome } from './send';

export type Done = (isDone: boolean) => void;

/** Tells `onDone` how the request ended. */
export function telling(request: Thunk<Promise<Outcome>>, onDone?: Done): Thunk<Promise<void>> {
  return async (dispatch) => {
    const { ok } = await dispatch(request);
    onDone?.(ok);
  };
}
