/*
 * Keeps the request status of a sign-out: loading, then done, then idle after `RESET_STATUS`. Each
 * case replaces the whole state by a constant, so nothing earlier remains.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { DONE, IDLE, LOADING, type FetchStatus } from '../state/requestState';
import { LOGOUT, LOGOUT_SUCCESS } from '../state/sharedActions';

declare module '../state/appState' {
  interface AppState {
    homeReducer: FetchStatus;
  }
}

export const RESET_STATUS = createAction('RESET_STATUS');

export const homeReducer = createReducer(IDLE, (on) => {
  on.addCase(LOGOUT, () => LOADING);
  on.addCase(LOGOUT_SUCCESS, () => DONE);
  on.addCase(RESET_STATUS, () => IDLE);
});
