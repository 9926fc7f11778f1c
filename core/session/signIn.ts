/*
 * Signs a seller in, by e-mail or through Google, and out, on this phone or at the server first.
 * Both sign-ins go through `signIn`, which sends the request, raises the modal for new users,
 * reports the attempt and calls back; after that each sees to the kept password strength. A
 * sign-out at the server goes on to `endSession` and from there to `logoutUser`. These two work
 * with timers, so the state still holds the session when they return.
 */
import { getErrorMessage, isRequestError } from '../../foundation/errors';
import { CHAT } from '../../services/chat';
import type { Answer } from '../../services/http/api';
import { LOGIN } from '../../services/login';
import { LOGOUT } from '../../services/logout';
import type { AuthPayload } from '../../services/types/user';
import { analyticsTrack } from '../reporting/analytics';
import type { Thunk } from '../state/appState';
import type { Failure } from '../state/outcome';
import { lacksCode200 } from '../state/refusals';
import { ask, failureText, send, type Outcome } from '../state/send';
import { LOGIN_STATE } from './actions';
import { forgetStrength, keepStrength } from './passwordStrength';
import { changeStatusModal, fetchWhitelistServices, setLogoutSuccess } from './profile';

type Field = string | { value?: unknown };
type Credentials = { email: Field; password: Field };
type OnDone = (isSignedIn: boolean) => void;
type Method = 'Manual' | 'Google';

/**
 * A field whose value is null or undefined gives an empty text, not the word "undefined".
 */
const textOf = (field: Field) => String(typeof field === 'string' ? field : (field.value ?? ''));

export const beginSignOut = LOGIN_STATE.LOGOUT;
export const setLogoutUser = LOGIN_STATE.LOGOUT_SUCCESS;
export const resetLoginState = LOGIN_STATE.RESET;
export const setModalSLAStatus = LOGIN_STATE.MODAL_SLA;
export const setModalSLAStatusNewUser = LOGIN_STATE.MODAL_SLA_NEW_USER;

/**
 * Leaving out `failure` is what marks a success.
 */
function track(method: Method, failure?: string) {
  analyticsTrack('Login_Seller', {
    Platform: 'Mobile',
    status: failure === undefined ? 'Success' : 'Failed',
    error_message: failure || 'success',
    method,
  });
}

const SIGN_IN = {
  start: LOGIN_STATE.DEFAULT,
  success: LOGIN_STATE.SUCCESS,
  failure: LOGIN_STATE.FAILURE,
};

function signIn(
  method: Method,
  call: () => Answer<AuthPayload>,
  failure: (message: string, cause: unknown, end: Failure['end']) => string,
  onDone?: OnDone,
): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      send(SIGN_IN, call, {
        once: true,
        refused: lacksCode200,
        // A reply without a token is no sign-in, even with code 200: undefined turns it into a
        // failure.
        success: ({ data }) => (data?.token ? data : undefined),
        failure,
      }),
    );
    // The session changed while the request ran, so this attempt is neither reported nor called
    // back: `onDone` may never run.
    if (outcome.end === 'outdated') return outcome;
    if (outcome.ok) dispatch(setModalSLAStatusNewUser(true));
    // The report gets the text of the cause, not the one shown to the seller. An unknown Google
    // address shows "Email belum terdaftar" but is reported with the error's own message.
    track(method, outcome.ok ? undefined : getErrorMessage(outcome.cause));
    onDone?.(outcome.ok);
    return outcome;
  };
}

/** Signs in by e-mail. The password goes into this request and is kept nowhere. */
export function loginUser(form: Credentials, onDone?: OnDone): Thunk<Promise<void>> {
  return async (dispatch) => {
    // Read once before sending, so the password judged afterwards is the one that was sent, even
    // if the form has changed since.
    const body = { email: textOf(form.email), password: textOf(form.password) };
    const { ok } = await dispatch(signIn('Manual', () => LOGIN.login(body), failureText, onDone));
    if (!ok) return;
    // Only after a success, so that a mistyped password is never the one judged. Neither this nor
    // the whitelist holds up the caller.
    void keepStrength(body.password);
    void dispatch(fetchWhitelistServices('revamp_services_whitelist'));
  };
}

export function loginByGoogle(
  body: { id_token: string },
  onDone?: OnDone,
): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const outcome = await dispatch(
      signIn('Google', () => LOGIN.loginByGoogle(body), googleFailure, onDone),
    );
    if (outcome.ok) void forgetStrength();
    return outcome;
  };
}

/** A failed request means an unknown address, but only if the marketplace looked at it. */
const googleFailure = (message: string, cause: unknown, end: Failure['end']) =>
  isRequestError(cause) && end === 'refused'
    ? 'Email belum terdaftar'
    : failureText(message, cause);

/** Signs out on this phone only. */
export function logoutUser(): Thunk {
  return (dispatch, getState) => {
    // Kept for the timer below, which compares it with the token of that moment.
    const token = getState().login.authToken;
    // Else buyers would go on seeing the company online. Only now is the token still there.
    if (token) void ask(() => CHAT.setPresence('see-you'));
    dispatch(LOGIN_STATE.LOGOUT());
    setTimeout(() => {
      // Somebody may have signed in again meanwhile.
      const now = getState().login.authToken;
      // With "A" at the start and "B" now, a new session has begun and stays. The same token, or
      // none, goes on to be cleared.
      if (now && now !== token) return;
      dispatch(setModalSLAStatusNewUser(false));
      dispatch(LOGIN_STATE.LOGOUT_SUCCESS());
    }, 500);
  };
}

/** The steps with which a screen ends the session, 200 ms after it was asked. */
export function endSession(): Thunk {
  return (dispatch) => {
    // The 500 ms of `logoutUser` come on top: the modal changes after 200 ms, while LOGOUT_SUCCESS
    // follows after about 700.
    setTimeout(() => {
      dispatch(logoutUser());
      dispatch(changeStatusModal(true));
      dispatch(setLogoutSuccess());
    }, 200);
  };
}

/** Signs out at the server, then on this phone. */
export function logoutSession(token: string): Thunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(LOGIN_STATE.LOGOUT_SESSION());
    // An outdated outcome does nothing below: the session it was meant for is already over.
    const outcome = await ask(() => LOGOUT.logoutSession(token), lacksCode200);
    if (outcome.ok) dispatch(endSession());
    else if (outcome.end !== 'outdated') {
      // The token stays in the state, so the seller remains signed in and can try again.
      dispatch(LOGIN_STATE.LOGOUT_SESSION_FAILURE(outcome.message));
    }
  };
}
