import type { Thunk } from '../../../core/state/appState';
import { oneAtATime, type Subject } from '../../../core/state/oneAtATime';
import type { RefusalCheck } from '../../../core/state/refusals';
import { ask, type Outcome, type SendActions } from '../../../core/state/send';
import { getErrorMessage, getRefusal } from '../../../foundation/errors';
import type { Answer } from '../../../services/http/api';
import type { ApiResponse } from '../../../services/http/reply';

export type SetBusy = (isBusy: boolean) => void;

type Request<Data, Payload> = {
  actions: SendActions<Payload, string | undefined>;
  call: () => Answer<Data>;
  /** What it is about, for which it runs once at a time. */
  once: Subject;
  refused: RefusalCheck;
  /**
   * The store gets the marketplace's refusals, and its words alone; left out, it gets only requests
   * that went wrong, with any text.
   */
  keepsRefusals?: boolean;
  /** Called before the success action is dispatched; gives its payload. */
  onSuccess: (reply: ApiResponse<Data>) => Payload;
  /** Called with false at the very end, whatever came before. */
  setBusy?: SetBusy;
};

/** Whether the request itself went wrong: a refusal is an answer. */
export const wentWrong = (outcome: Outcome) => !outcome.ok && outcome.cause instanceof Error;

/** Runs a request that a screen follows by callbacks; `send` knows the store alone. */
export function sendWithCallbacks<Data, Payload>(
  request: Request<Data, Payload>,
): Thunk<Promise<Outcome<Data>>> {
  const { actions, call, once, refused, keepsRefusals = false, onSuccess, setBusy } = request;
  return async (dispatch) => {
    try {
      return await oneAtATime(actions.start().type, once, async () => {
        dispatch(actions.start());
        const outcome = await ask(call, refused);
        if (outcome.end === 'outdated') return outcome;
        if (outcome.ok) {
          dispatch(actions.success(onSuccess(outcome.reply)));
        } else if (keepsRefusals) {
          dispatch(actions.failure(getRefusal(outcome.cause).message));
        } else if (wentWrong(outcome)) {
          dispatch(actions.failure(getErrorMessage(outcome.cause)));
        }
        return outcome;
      });
    } finally {
      // Also where a screen that was left still waits for the same: this one would wait for ever.
      setBusy?.(false);
    }
  };
}
