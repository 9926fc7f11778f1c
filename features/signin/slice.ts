import { createReducer } from '@reduxjs/toolkit';
import {
  DONE,
  FAILED,
  IDLE,
  idleRecord,
  LOADING,
  type RequestRecord,
} from '../../core/state/requestState';
import { FORGOT_PASSWORD, RESET_PASSWORD } from './actions';

declare module '../../core/state/appState' {
  interface AppState {
    forgotReducer: RequestRecord<unknown>;
    resetReducer: RequestRecord<unknown>;
  }
}

const initial = idleRecord<unknown>(null);

export const forgotReducer = createReducer(initial, (on) => {
  on.addCase(FORGOT_PASSWORD.start, (s) => ({ ...s, ...LOADING }));
  on.addCase(FORGOT_PASSWORD.success, (s, a) => ({ ...s, ...DONE, data: a.payload }));
  on.addCase(FORGOT_PASSWORD.default, (s) => ({ ...s, ...IDLE }));
  on.addCase(FORGOT_PASSWORD.failure, (s, a) => ({ ...s, ...FAILED, message: a.payload }));
});

export const resetReducer = createReducer(initial, (on) => {
  on.addCase(RESET_PASSWORD.start, (s) => ({ ...s, ...IDLE }));
  on.addCase(RESET_PASSWORD.success, (s) => ({ ...s, ...DONE, data: null }));
  on.addCase(RESET_PASSWORD.failure, (s, a) => ({ ...s, ...FAILED, message: a.payload }));
  on.addCase(RESET_PASSWORD.default, (s) => ({ ...s, ...IDLE, message: '' }));
});
