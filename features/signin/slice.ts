/*
 * Holds two request records in the store, one for asking for a password reset and one for setting
 * the new password. Both begin from the same idle record, and their actions move them through
 * start, success, failure and back to idle.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { DONE, FAILED, IDLE, idleRecord, type RequestRecord } from '../../core/state/requestState';
import { FORGOT_PASSWORD, RESET_PASSWORD } from './actions';

/**
 * Declaration merging adds both keys to AppState, so selectors elsewhere can read them with types.
 */
declare module '../../core/state/appState' {
  interface AppState {
    forgotReducer: RequestRecord<unknown>;
    resetReducer: RequestRecord<unknown>;
  }
}

const initial = idleRecord<unknown>(null);

export const forgotReducer = createReducer(initial, (on) => {
  recordCases(on, FORGOT_PASSWORD, (s) => s, { read: (data) => ({ data }) });
  on.addCase(FORGOT_PASSWORD.default, (s) => ({ ...s, ...IDLE }));
});

export const resetReducer = createReducer(initial, (on) => {
  on.addCase(RESET_PASSWORD.start, (s) => ({ ...s, ...IDLE }));
  on.addCase(RESET_PASSWORD.success, (s) => ({ ...s, ...DONE, data: null }));
  on.addCase(RESET_PASSWORD.failure, (s, a) => ({ ...s, ...FAILED, message: a.payload }));
  // Blanks the message too, so an earlier failure's text doesn't outlive the reset.
  on.addCase(RESET_PASSWORD.default, (s) => ({ ...s, ...IDLE, message: '' }));
});
