/*
 * Stores the licence check as a request record, which the licence step reads to know whether the
 * check is running or answered.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { idleRecord, type RequestRecord } from '../../core/state/requestState';
import { POST_CHECK_NIB_STATUS } from './actionTypes';

type CompleteProfileState = { checkNib: RequestRecord<Record<string, unknown>> };

declare module '../../core/state/appState' {
  interface AppState {
    completeProfile: CompleteProfileState;
  }
}

const initial: CompleteProfileState = { checkNib: idleRecord({}) };

export const completeProfileReducer = createReducer(initial, (on) => {
  // A reply without data is stored as an empty object, not as undefined.
  recordCases(on, POST_CHECK_NIB_STATUS, (state) => state.checkNib, {
    read: ({ data = {} }) => ({ data }),
  });
});
