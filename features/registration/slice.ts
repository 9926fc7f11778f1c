/*
 * Holds the state of a registration, of an account's activation and of the check of its link. The
 * request cases lay a status such as LOADING or FAILED over the old state, so whatever a case
 * doesn't name survives it. The check has a nested record, whose cases recordCases adds.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import {
  DONE,
  FAILED,
  IDLE,
  idleRecord,
  LOADING,
  type FetchStatus,
  type RequestRecord,
} from '../../core/state/requestState';
import { RESET } from '../../core/state/sharedActions';
import type { ActivationCheck, Registration } from '../../services/types/user';
import {
  ACCOUNT_ACTIVATION_STATUS as ACTIVATION,
  CHECK_ACCOUNT_ACTIVATION_STATUS as CHECK,
  REGISTER,
  SET_INITIAL_URL,
} from './actions';

export type RegisterState = FetchStatus & {
  message: string | null;
  token: string;
  initialUrl: string;
  data?: Registration;
};

export type AccountActivationState = FetchStatus & {
  errors: unknown;
  message: string;
  checkActivation: RequestRecord<ActivationCheck>;
};

/**
 * Adds the two keys to the type of the app's state. This affects types alone; the reducers have to
 * be mounted under the same names.
 */
declare module '../../core/state/appState' {
  interface AppState {
    register: RegisterState;
    accountActivation: AccountActivationState;
  }
}

const noRegistration: RegisterState = { ...IDLE, message: null, token: '', initialUrl: '' };

export const registerReducer = createReducer(noRegistration, (on) => {
  on.addCase(REGISTER.start, (s) => ({ ...s, ...LOADING }));
  on.addCase(REGISTER.success, (s, { payload }) => ({
    ...s,
    ...DONE,
    data: payload,
    message: payload.message ?? null,
    token: payload.activation_token ?? '',
  }));
  // The data and token of an earlier success stay, so isError has to be looked at before them.
  on.addCase(REGISTER.failure, (s, a) => ({ ...s, ...FAILED, message: a.payload.message ?? '' }));
  // The token and the initial URL outlive a reset; the status and the message don't.
  on.addCase(RESET, (s) => ({ ...s, ...IDLE, message: null }));
  on.addCase(SET_INITIAL_URL, (s, a) => ({ ...s, initialUrl: a.payload.url ?? '' }));
});

const noActivation: AccountActivationState = {
  ...IDLE,
  errors: [],
  message: '',
  checkActivation: idleRecord<ActivationCheck>({}),
};

export const accountActivationReducer = createReducer(noActivation, (on) => {
  on.addCase(ACTIVATION.start, (s) => ({ ...s, ...LOADING }));
  on.addCase(ACTIVATION.success, (s) => ({ ...s, ...DONE }));
  on.addCase(ACTIVATION.failure, (s, { payload }) => ({
    ...s,
    ...FAILED,
    message: payload.message ?? '',
    errors: payload.errors,
  }));
  // Clears the status only: message and errors keep their last values.
  on.addCase(ACTIVATION.reset, (s) => ({ ...s, ...IDLE }));
  // A reply without data is stored as {}, so readers can ask for account.email without a guard.
  recordCases(on, CHECK, (s) => s.checkActivation, { read: ({ data }) => ({ data: data ?? {} }) });
});
