import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type {
  InvoiceLoanDetail,
  LoanRepayment,
  PoLoanDetail,
} from '../../../../services/types/loanDetail';
import type { Id } from '../../../../services/types/shared';
import { FINANCE_LOAN_DETAIL as DETAIL, FINANCE_LOAN_REPAY as REPAY } from './actionTypes';

const IDLE = { isLoadingSummary: false, isSuccessSummary: false, isErrorSummary: false };
const DONE = { ...IDLE, isSuccessSummary: true };

const initial = {
  ...IDLE,
  // From the start, so that a screen that comes before its request shows no empty loan.
  isLoadingSummary: true,
  messageSummary: '',
  /** The invoice number of the order whose loan this is. */
  invoice: undefined as Id | undefined,
  summary: undefined as InvoiceLoanDetail | PoLoanDetail | undefined,
  /** What would have to be paid back today. */
  repayment: undefined as LoanRepayment | undefined,
};

declare module '../../../../core/state/appState' {
  interface AppState {
    loanDetail: typeof initial;
  }
}

export const loanDetailReducer = createReducer(initial, (on) => {
  on.addCase(DETAIL.success, (state, { payload }) => ({ ...state, ...DONE, summary: payload }));
  on.addCase(REPAY.success, (state, { payload }) => ({ ...state, ...DONE, repayment: payload }));
  on.addCase(DETAIL.reset, (_state, { payload: invoice }) => ({
    ...initial,
    isLoadingSummary: false,
    invoice,
  }));
  on.addMatcher(isAnyOf(DETAIL.start, REPAY.start), (state) => {
    Object.assign(state, IDLE, { isLoadingSummary: true });
  });
  on.addMatcher(isAnyOf(DETAIL.failure, REPAY.failure), (state, { payload }) => {
    Object.assign(state, IDLE, { isErrorSummary: true, messageSummary: payload });
  });
});
