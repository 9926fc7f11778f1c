import { createAction } from '@reduxjs/toolkit';
import type { Thunk } from '../../core/state/appState';
import { lacksCode200 } from '../../core/state/refusals';
import { requestActions } from '../../core/state/requestActions';
import { failureText, send, type Outcome } from '../../core/state/send';
import { RESET } from '../../core/state/sharedActions';
import { FORGOT } from '../../services/forgot';

export const FORGOT_PASSWORD = {
  ...requestActions<unknown, string>()('FORGOT'),
  default: createAction('FORGOT_DEFAULT'),
};

/** Its start is the shared "RESET", which clears the flags of many slices. */
export const RESET_PASSWORD = {
  start: RESET,
  success: createAction('RESET_SUCCESS'),
  failure: createAction<string>('RESET_FAILURE'),
  default: createAction('RESET_DEFAULT'),
};

/** Asks for the e-mail whose link sets a new password. */
export function forgotPassword(body: { email: string }): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(FORGOT_PASSWORD, () => FORGOT.forgot(body), {
        once: body.email,
        refused: lacksCode200,
        success: (reply) => reply.data ?? null,
        failure: failureText,
      }),
    );
    // The text of a failure stays; the flags don't outlive the request.
    if (outcome.end !== 'outdated') dispatch(FORGOT_PASSWORD.default());
    return outcome;
  };
}

/** Sets the new password. `tokens` is the token of the mailed link. */
export function resetPassword(order: { payload: string; tokens: string }): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(RESET_PASSWORD, () => FORGOT.reset({ token: order.tokens, password: order.payload }), {
        once: true,
        refused: ({ code }) => code !== 201,
        success: () => null,
        failure: (message: string) => message,
      }),
    );
    if (outcome.ok) dispatch(RESET_PASSWORD.default());
    return outcome;
  };
}

export const resetPasswordState = RESET;
