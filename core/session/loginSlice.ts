/*
 * Keeps the bearer token and the status of sign-in and sign-out requests. Success stores the
 * token, and either kind of completed sign-out empties it, which `watchSignOut` notices in order
 * to run its steps.
 */
import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { AuthPayload } from '../../services/types/user';
import { DONE, FAILED, IDLE, LOADING } from '../state/requestState';
import { LOGIN_STATE } from './actions';

const initial = {
  ...IDLE,
  errors: [] as unknown[],
  message: '',
  auth: null as AuthPayload | null,
  /** The bearer token; '' when signed out. It decides which screens exist. */
  authToken: '',
  isModalSLA: false,
  isModalSLANewUser: false,
};

export type LoginState = typeof initial;

declare module '../state/appState' {
  interface AppState {
    login: LoginState;
  }
}

export const loginReducer = createReducer(initial, (on) => {
  // A payload without a token gives '', which counts as signed out.
  on.addCase(LOGIN_STATE.SUCCESS, (s, a) => ({
    ...s,
    ...DONE,
    auth: a.payload,
    authToken: a.payload?.token ?? '',
  }));
  // Clears the status and message only; the token stays, so the session goes on.
  on.addCase(LOGIN_STATE.RESET, (s) => ({ ...s, ...IDLE, message: '' }));
  on.addCase(LOGIN_STATE.MODAL_SLA, (s, a) => ({ ...s, isModalSLA: a.payload }));
  on.addCase(LOGIN_STATE.MODAL_SLA_NEW_USER, (s, a) => ({ ...s, isModalSLANewUser: a.payload }));
  // Redux Toolkit wants matchers after the cases. The token is untouched while a sign-out is still
  // under way.
  on.addMatcher(
    isAnyOf(LOGIN_STATE.DEFAULT, LOGIN_STATE.LOGOUT, LOGIN_STATE.LOGOUT_SESSION),
    (s) => ({ ...s, ...LOADING }),
  );
  on.addMatcher(
    isAnyOf(LOGIN_STATE.FAILURE, LOGIN_STATE.LOGOUT_FAILURE, LOGIN_STATE.LOGOUT_SESSION_FAILURE),
    (s, a) => ({ ...s, ...FAILED, message: a.payload }),
  );
  on.addMatcher(isAnyOf(LOGIN_STATE.LOGOUT_SUCCESS, LOGIN_STATE.LOGOUT_SESSION_SUCCESS), (s) => ({
    ...s,
    ...DONE,
    auth: null,
    authToken: '',
  }));
});
