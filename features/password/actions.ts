/*
 * Defines the requests that change a password and delete an account, with the actions that report
 * them. The passwords travel inside the service calls, and both requests are marked `once`.
 */
import type { Thunk } from '../../core/state/appState';
import { lacksSuccess } from '../../core/state/refusals';
import { recordActions, requestActions } from '../../core/state/requestActions';
import { REPLY_OR_FAILURE, send, TEXT_ONLY, type Outcome } from '../../core/state/send';
import { RESET } from '../../core/state/sharedActions';
import type { ApiResponse } from '../../services/http/reply';
import { PROFILE } from '../../services/profile';
import { USER } from '../../services/user';

export const PUT_CHANGE_PASSWORD = requestActions<string, string>()('PUT_CHANGE_PASSWORD');

export const DELETE_ACCOUNT = recordActions<ApiResponse>()('DELETE_ACCOUNT');

/**
 * Taken from the service function's second parameter, so the two can't drift apart.
 */
type PasswordChange = Parameters<typeof PROFILE.putChangePassword>[1];

/** Sets a new password. No action carries one. */
export const putChangePassword = (token: string | undefined, body: PasswordChange) =>
  send(PUT_CHANGE_PASSWORD, () => PROFILE.putChangePassword(token, body), {
    ...TEXT_ONLY,
    once: true,
  });

/**
 * This is the shared reset action, so other reducers that handle it respond as well.
 */
export const reset = RESET;

/** Deletes the account of the seller who is signed in. */
export function deleteAccountUser(password: string): Thunk<Promise<Outcome>> {
  return (dispatch, getState) => {
    // Read when the thunk is dispatched, not when it is created; without a session it is
    // undefined.
    const token = getState().core.auth?.token;
    return dispatch(
      send(DELETE_ACCOUNT, () => USER.deleteAccountUser(password, token), {
        ...REPLY_OR_FAILURE,
        once: true,
        refused: lacksSuccess,
      }),
    );
  };
}

export const deleteAccountUserReset = DELETE_ACCOUNT.reset;
