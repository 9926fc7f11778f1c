/*
 * Defines the Redux actions through which the session's state changes. A request has an action for
 * its start, its success and its failure, which the reducers turn into loading, done and failed.
 * Sign-out and reset come from the shared actions, so that slices can answer them without
 * importing from here.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AuthPayload, UserData } from '../../services/types/user';
import { LOGOUT, LOGOUT_SUCCESS, RESET } from '../state/sharedActions';

export type WalkthroughValue = number | boolean;

/** The actions of the signed-in user's record. Their names are texts that other slices answer too. */
export const dispatcher = {
  changeCount: createAction<number>('CHANGE_COUNT'),
  saveToDraft: createAction<Record<string, unknown>>('SAVE_LOCAL'),
  setLoginStatus: createAction<unknown>('LOGIN_STATUS'),
  setCompleteData: createAction<boolean>('COMPLETE_DATA'),
  profile: createAction('GET_PROFILE_DEFAULT'),
  profileSuccess: createAction<UserData | undefined>('GET_PROFILE_SUCCESS'),
  profileFailure: createAction<{ message?: string; errors?: unknown } | undefined>(
    'GET_PROFILE_FAILURE',
  ),
  getProfileReset: createAction('GET_PROFILE_RESET'),
  // The stored state of older versions knows this name, spelt so.
  changeStatusModal: createAction<boolean>('CHAGE_STATUS_MODAL'),
  approvalSeen: createAction('APPROVAL_SEEN'),
  setWalkthroughCore: createAction<{ key?: string; value?: WalkthroughValue }>(
    'SET_WALKTHROUGH_CORE',
  ),
  setIsNewUser: createAction<boolean>('SET_IS_NEW_USER'),
  getWhitelist: createAction('SERVICES_WHITELIST'),
  getWhitelistSuccess: createAction<string[]>('SERVICES_WHITELIST_SUCCESS'),
  getWhitelistFailure: createAction<string>('SERVICES_WHITELIST_FAILURE'),
  logoutSuccess: LOGOUT_SUCCESS,
};

/**
 * `LOGOUT_SUCCESS` is the same creator as `dispatcher.logoutSuccess`. One dispatch therefore
 * resets the core state, empties the token in the login state and sets the home state to done.
 */
export const LOGIN_STATE = {
  DEFAULT: createAction('LOGIN'),
  SUCCESS: createAction<AuthPayload>('LOGIN_SUCCESS'),
  FAILURE: createAction<string>('LOGIN_FAILURE'),
  LOGOUT,
  LOGOUT_SUCCESS,
  LOGOUT_FAILURE: createAction<string>('LOGOUT_FAILURE'),
  LOGOUT_SESSION: createAction('LOGOUT_SESSION'),
  LOGOUT_SESSION_SUCCESS: createAction('LOGOUT_SESSION_SUCCESS'),
  LOGOUT_SESSION_FAILURE: createAction<string>('LOGOUT_SESSION_FAILURE'),
  RESET,
  MODAL_SLA: createAction<boolean>('MODAL_SLA'),
  MODAL_SLA_NEW_USER: createAction<boolean>('MODAL_SLA_NEW_USER'),
};

/**
 * The reducer writes `value` under `key` as it comes, so this type is what keeps other fields out
 * of the state.
 */
export const SET_INFO_USER_DATA = createAction<{ key: keyof InfoUserState; value: boolean }>(
  'SET_INFO_USER_DATA',
);

/** Notices about the seller's account that several screens show. */
export type InfoUserState = {
  /**
   * The four marks are independent: `{ key: 'hasPostpaid', value: true }` leaves the other three
   * as they were.
   */
  hasPostpaid: boolean;
  hasRejectedDocument: boolean;
  hasProcessDocument: boolean;
  hasSuspendUser: boolean;
};
