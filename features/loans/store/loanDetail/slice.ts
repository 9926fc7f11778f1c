import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { LoanDetailState } from '../../types';
import { FINANCE_LOAN_DETAIL as DETAIL, FINANCE_LOAN_REPAY as REPAY } from './actionTypes';

declare module '../../../../core/state/appState' {
  interface AppState {
    loanDetail: LoanDetailState;
  }
}

const IDLE = { isLoadingSummary: false, isSuccessSummary: false, isErrorSummary: false };
const DONE = { ...IDLE, isSuccessSummary: true };

/** Loading from the start, so that a screen that comes before its request shows no empty loan. */
const initial: LoanDetailState = { ...IDLE, isLoadingSummary: true, messageSummary: '' };

export const loanDetailReducer = createReducer(initial, (on) => {
  on.addCase(DETAIL.success, (state, { payload }) => ({ ...state, ...DONE, summary: payload }));
  on.addCase(REPAY.success, (state, { payload }) => ({ ...state, ...DONE, repayment: payload }));
  on.addCase(DETAIL.reset, () => ({ ...IDLE, messageSummary: '' }));
  on.addMatcher(isAnyOf(DETAIL.start, REPAY.start), (state) => {
    Object.assign(state, IDLE, { isLoadingSummary: true });
  });
  on.addMatcher(isAnyOf(DETAIL.failure, REPAY.failure), (state, { payload }) => {
    Object.assign(state, IDLE, { isErrorSummary: true, messageSummary: payload });
  });
});
