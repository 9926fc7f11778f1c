import type { Thunk } from './appState';
import type { Outcome } from './send';

export type Done = (isDone: boolean) => void;

const isDone = ({ ok }: Outcome) => ok;

/**
 * Gives a request's outcome to its caller and, unless there is nothing to tell, also to a callback:
 * whether it was done, or what `read` makes of the outcome.
 *
 *     withCallback(request, onDone);
 *     withCallback(request, onEnd, (outcome) => (outcome.ok ? 'success' : outcome.message));
 */
export function withCallback<Data>(
  request: Thunk<Promise<Outcome<Data>>>,
  onDone?: Done,
): Thunk<Promise<Outcome<Data>>>;
export function withCallback<Data, Result>(
  request: Thunk<Promise<Outcome<Data>>>,
  onEnd: ((result: Result) => void) | undefined,
  read: (outcome: Outcome<Data>) => Result,
): Thunk<Promise<Outcome<Data>>>;
export function withCallback<Data>(
  request: Thunk<Promise<Outcome<Data>>>,
  onEnd?: (result: never) => void,
  read: (outcome: Outcome<Data>) => unknown = isDone,
): Thunk<Promise<Outcome<Data>>> {
  return async (dispatch) => {
    const outcome = await dispatch(request);
    if (outcome.end !== 'outdated') onEnd?.(read(outcome) as never);
    return outcome;
  };
}
