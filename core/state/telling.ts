import type { Thunk } from './appState';
import type { Outcome } from './send';

export type Done = (isDone: boolean) => void;

/** Tells `onDone` how the request ended, unless it is outdated. */
export function telling<Data>(
  request: Thunk<Promise<Outcome<Data>>>,
  onDone?: Done,
): Thunk<Promise<Outcome<Data>>> {
  return async (dispatch) => {
    const outcome = await dispatch(request);
    if (!outcome.isOutdated) onDone?.(outcome.ok);
    return outcome;
  };
}
