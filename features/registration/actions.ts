/*
 * The actions and calls for registering, for checking a mailed link and for activating the account
 * behind it. The three calls go through `send` with the same test for refusal and the same shape
 * of failure, and differ in what they keep of the reply. Registering also reports its result to
 * analytics. The link that opened the app is kept by a plain action without a request.
 */
import { createAction } from '@reduxjs/toolkit';
import { analyticsTrack } from '../../core/reporting/analytics';
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { lacksSuccess } from '../../core/state/refusals';
import { recordActions, requestActions } from '../../core/state/requestActions';
import { send, type Outcome } from '../../core/state/send';
import { RESET } from '../../core/state/sharedActions';
import type { ApiResponse } from '../../services/http/reply';
import { REGISTER as SERVICE, type RegistrationBody } from '../../services/register';
import type { ActivationCheck, Registration } from '../../services/types/user';

export const REGISTER = requestActions<Registration>()('REGISTER');
export const SET_INITIAL_URL = createAction<{ url?: string }>('SET_INITIAL_URL');

export const ACCOUNT_ACTIVATION_STATUS = recordActions<{ message?: string }>()(
  'ACTIVATION_ACCOUNT',
);
export const CHECK_ACCOUNT_ACTIVATION_STATUS = recordActions<{ data?: ActivationCheck }>()(
  'CHECK_ACTIVATION_ACCOUNT',
);

export const resetDefault = RESET;
export const accountActivationResetStatus = ACCOUNT_ACTIVATION_STATUS.reset;
export const checkAccountActivationResetStatus = CHECK_ACCOUNT_ACTIVATION_STATUS.reset;

/** Keeps a link that arrived before anybody was signed in; '' forgets it. */
export const setInitialUrl = (url?: string) => SET_INITIAL_URL({ url });

type Refused = { response?: { data?: { errors?: unknown } } };

/**
 * `errors` is null when no reply came at all, as with a lost connection. If there was a reply, it
 * is whatever that held, possibly undefined, so the two cases can be told apart.
 */
function failure(message: string, cause: unknown) {
  const reply = (cause as Refused | undefined)?.response?.data;
  return { message, errors: reply ? reply.errors : null };
}

export function registerUser(body: RegistrationBody): Thunk<Promise<Outcome<Registration>>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(REGISTER, () => SERVICE.register(body), {
        refused: lacksSuccess,
        // A reply without data still counts as a success and becomes an empty registration.
        success: (reply: ApiResponse<Registration>) => reply.data ?? {},
        failure,
        once: body.email,
      }),
    );
    // An outdated outcome is returned before the tracking, so it is counted neither as a success
    // nor as a failure.
    if (outcome.end === 'outdated') return outcome;
    analyticsTrack('Registration_Seller', {
      Platform: 'Mobile',
      status: outcome.ok ? 'Success' : 'Failed',
      error_message: outcome.ok ? 'success' : outcome.message,
      method: body.auth_provider ? 'Google' : 'Manual',
    });
    // The caller gets the outcome as well, and can act on it without reading the state.
    return outcome;
  };
}

/**
 * Shared by all checks of a link, because a guard made anew for each call could not know of an
 * earlier one. Each check begins its own turn here.
 */
const checks = loadGuard();

/** Asks whose link this is and whether the account is active already. */
export const checkAccountActivationUser = (body: { token: string }) =>
  send(CHECK_ACCOUNT_ACTIVATION_STATUS, () => SERVICE.checkActivation(body), {
    refused: lacksSuccess,
    success: ({ data }) => ({ data }),
    failure,
    isLatest: checks.begin(),
  });

/** `token` is that of the mailed link. */
export const accountActivationUser = (token: string, body: { email?: string; password: string }) =>
  send(ACCOUNT_ACTIVATION_STATUS, () => SERVICE.activate(token, body), {
    refused: lacksSuccess,
    // Just the message is kept, and it stays undefined when the reply has no `meta`.
    success: ({ meta }: ApiResponse) => ({ message: meta?.message }),
    failure,
    once: token,
  });
