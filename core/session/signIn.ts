import { getErrorMessage } from '../../foundation/errors';
import type { Answer } from '../../services/http/client';
import { LOGIN } from '../../services/login';
import { LOGOUT } from '../../services/logout';
import type { AuthPayload } from '../../services/types/user';
import { analyticsTrack } from '../reporting/analytics';
import type { Dispatch, Thunk } from '../state/appState';
import { LOGIN_STATE } from './actions';
import { changeStatusModal, fetchWhitelistServices, setLogoutSuccess } from './profile';

type Field = string | { value?: unknown };
type Credentials = { email: Field; password: Field };
type OnDone = (isSignedIn: boolean) => void;
type Method = 'Manual' | 'Google';

const textOf = (field: Field) => String(typeof field === 'string' ? field : (field.value ?? ''));

export const setLogoutUser = LOGIN_STATE.LOGOUT_SUCCESS;
export const resetLoginState = LOGIN_STATE.RESET;
export const setModalSLAStatus = LOGIN_STATE.MODAL_SLA;
export const setModalSLAStatusNewUser = LOGIN_STATE.MODAL_SLA_NEW_USER;

function track(method: Method, failure?: string) {
  analyticsTrack('Login_Seller', {
    Platform: 'Mobile',
    status: failure === undefined ? 'Success' : 'Failed',
    error_message: failure || 'success',
    method,
  });
}

/** Sends one sign-in and ends its loading whatever comes back. */
async function signIn(
  dispatch: Dispatch,
  method: Method,
  call: () => Answer<AuthPayload>,
  onSuccess: (auth: AuthPayload) => void,
  failedRequest: (error: unknown) => string,
): Promise<boolean> {
  dispatch(LOGIN_STATE.DEFAULT());
  let auth: AuthPayload;
  try {
    const { data: reply } = await call();
    if (reply.meta?.code !== 200 || !reply.data?.token) {
      // Without a token even a success is none, and its message would say otherwise.
      const message = getErrorMessage(reply.meta?.code === 200 ? undefined : reply);
      dispatch(LOGIN_STATE.FAILURE(message));
      track(method, message);
      return false;
    }
    auth = reply.data;
  } catch (error) {
    dispatch(LOGIN_STATE.FAILURE(failedRequest(error)));
    track(method, getErrorMessage(error));
    return false;
  }
  onSuccess(auth);
  track(method);
  return true;
}

/** Signs in by e-mail. The password goes into this request and is kept nowhere. */
export function loginUser(form: Credentials, onDone?: OnDone): Thunk<Promise<void>> {
  return async (dispatch) => {
    const body = { email: textOf(form.email), password: textOf(form.password) };
    const isSignedIn = await signIn(
      dispatch,
      'Manual',
      () => LOGIN.login(body),
      (auth) => {
        dispatch(LOGIN_STATE.SUCCESS(auth));
        dispatch(setModalSLAStatusNewUser(true));
        void dispatch(fetchWhitelistServices('revamp_services_whitelist'));
      },
      getErrorMessage,
    );
    onDone?.(isSignedIn);
  };
}

export function loginByGoogle(body: { id_token: string }, onDone?: OnDone): Thunk<Promise<void>> {
  return async (dispatch) => {
    const isSignedIn = await signIn(
      dispatch,
      'Google',
      () => LOGIN.loginByGoogle(body),
      (auth) => {
        dispatch(setModalSLAStatusNewUser(true));
        dispatch(LOGIN_STATE.SUCCESS(auth));
      },
      () => 'Email belum terdaftar',
    );
    onDone?.(isSignedIn);
  };
}

/** Signs out on this phone only. */
export function logoutUser(): Thunk {
  return (dispatch, getState) => {
    const token = getState().login.authToken;
    dispatch(LOGIN_STATE.LOGOUT());
    setTimeout(() => {
      // Somebody may have signed in again meanwhile.
      const now = getState().login.authToken;
      if (now && now !== token) return;
      dispatch(setModalSLAStatusNewUser(false));
      dispatch(LOGIN_STATE.LOGOUT_SUCCESS());
    }, 500);
  };
}

/** The steps with which a screen ends the session, 200 ms after it was asked. */
function endSession(): Thunk {
  return (dispatch) => {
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
    try {
      const { data: reply } = await LOGOUT.logoutSession(token);
      if (reply.meta?.code === 200) dispatch(endSession());
      else dispatch(LOGIN_STATE.LOGOUT_SESSION_FAILURE(getErrorMessage(reply)));
    } catch (error) {
      dispatch(LOGIN_STATE.LOGOUT_SESSION_FAILURE(getErrorMessage(error)));
    }
  };
}
