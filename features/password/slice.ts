/*
 * Keeps the progress of a password change and of an account deletion in two separate reducers.
 * Each state is itself the record that the shared helpers fill, hence the selectors that return it
 * unchanged.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { idleRecord, type RequestRecord } from '../../core/state/requestState';
import { RESET } from '../../core/state/sharedActions';
import { IDLE_TRIGGER, triggerCases, type TriggerRecord } from '../../core/state/triggerRecord';
import { DELETE_ACCOUNT, PUT_CHANGE_PASSWORD } from './actions';

declare module '../../core/state/appState' {
  interface AppState {
    changePassword: TriggerRecord;
    deleteAccount: RequestRecord<unknown>;
  }
}

export const changePasswordReducer = createReducer(IDLE_TRIGGER, (on) => {
  triggerCases(on, (state) => state, [PUT_CHANGE_PASSWORD]);
  // Returning the idle record replaces the whole state, whatever the last attempt left.
  on.addCase(RESET, () => IDLE_TRIGGER);
});

export const deleteAccountReducer = createReducer(idleRecord<unknown>(null), (on) => {
  // Keeps just `data` from the reply.
  recordCases(on, DELETE_ACCOUNT, (state) => state, { read: ({ data }) => ({ data }) });
});
