/*
 * Folds the actions of five requests into one flat record, `loanApply`. A start lays LOADING over
 * the shared flags, a success or failure lays DONE or FAILED, and the result goes into a field of
 * the request's own. For simulations and PO detail, a reset stores the invoice number beside the
 * emptied result. The thunks compare that number with the invoice they are asked for and dispatch
 * the reset before the start when the two differ.
 */
import { createReducer } from '@reduxjs/toolkit';
import { DONE, FAILED, IDLE, LOADING } from '../../../../core/state/requestState';
import type { Financer, LoanSimulation, PoFinancingDetail } from '../../../../services/types/loan';
import * as APPLY from './actionTypes';

/** What the seller's way to a lender needs. Its requests share one set of flags. */
const initial = {
  ...IDLE,
  type: '' as '' | 'GET' | 'POST',
  isLoadingMore: false,
  message: '',
  /** A lender's application page. */
  loanUrl: '',
  /** Turns over with each accepted application. */
  isSuccessApply: false,
  data: [] as Financer[],
  simulationData: [] as LoanSimulation[],
  /** The invoice number that `simulationData` is for. */
  simulationOrder: undefined as string | undefined,
  detailPo: {} as PoFinancingDetail,
  /** The invoice number of the order that `detailPo` is about. */
  detailOrder: undefined as string | undefined,
  dataApply: {} as Record<string, unknown>,
};

declare module '../../../../core/state/appState' {
  interface AppState {
    loanApply: typeof initial;
  }
}

/**
 * Covers the flags and the message only, so each reset names the result fields that it empties
 * besides.
 */
const CLEARED = { ...IDLE, message: '' };

/**
 * Writes into the draft that `createReducer` hands out, from left to right, so a later record wins
 * over the flags before it.
 */
const put = (state: typeof initial, ...changes: Partial<typeof initial>[]) => {
  Object.assign(state, ...changes);
};

/** The requests share one set of flags: the one that started or ended last decides them. */
export const loanApplyReducer = createReducer(initial, (on) => {
  // The old address goes at the start, not at the reply, so that the page of a lender chosen
  // before can't be taken for the new one.
  on.addCase(APPLY.FINANCE_LOAN_APPLY.start, (state) =>
    put(state, LOADING, { type: 'POST', loanUrl: '', message: '' }),
  );
  on.addCase(APPLY.FINANCE_LOAN_APPLY.success, (state, { payload }) =>
    put(state, DONE, { loanUrl: payload }),
  );
  // The payload is the text itself here, not a record with a `message`, so this failure can't join
  // the loop at the end.
  on.addCase(APPLY.FINANCE_LOAN_APPLY.failure, (state, { payload }) =>
    put(state, FAILED, { message: payload }),
  );
  on.addCase(APPLY.FINANCE_LOAN_APPLY.reset, (state) => put(state, CLEARED, { loanUrl: '' }));

  on.addCase(APPLY.LIST_FINANCE_LOAN_APPLY.start, (state) => put(state, LOADING, { type: 'GET' }));
  on.addCase(APPLY.LIST_FINANCE_LOAN_APPLY.success, (state, { payload }) =>
    put(state, DONE, { data: payload.data }),
  );
  on.addCase(APPLY.LIST_FINANCE_LOAN_APPLY.reset, (state) => put(state, CLEARED, { data: [] }));

  on.addCase(APPLY.SIMULATION_LOAN_APPLY.start, (state) => put(state, LOADING, { type: 'GET' }));
  on.addCase(APPLY.SIMULATION_LOAN_APPLY.success, (state, { payload }) =>
    put(state, DONE, { simulationData: payload.data }),
  );
  // Figures and invoice number change in one step, so new figures never stand beside the number of
  // the order before.
  on.addCase(APPLY.SIMULATION_LOAN_APPLY.reset, (state, { payload }) =>
    put(state, CLEARED, { simulationData: [], simulationOrder: payload }),
  );

  on.addCase(APPLY.DETAIL_PO_FINANCING.start, (state) => put(state, LOADING, { message: '' }));
  // `poFinanceApplyLoan` dispatches this too, with the status 'pending_buyer'. `detailOrder` stays
  // as it is, so whoever dispatches it must have checked that the detail is about the same order.
  on.addCase(APPLY.DETAIL_PO_FINANCING.success, (state, { payload }) =>
    put(state, DONE, { detailPo: payload }),
  );
  on.addCase(APPLY.DETAIL_PO_FINANCING.reset, (state, { payload }) =>
    put(state, CLEARED, { detailPo: {}, detailOrder: payload }),
  );

  on.addCase(APPLY.APPLY_PO_FINANCING.start, (state) => put(state, LOADING, { message: '' }));
  on.addCase(APPLY.APPLY_PO_FINANCING.success, (state, { payload }) =>
    put(state, DONE, { dataApply: payload }),
  );
  // CLEARED would also put `isSuccess` back, so the value is read first and laid over it again.
  // The payload becomes `isSuccessApply` as it is; turning it over is up to the dispatcher.
  on.addCase(APPLY.APPLY_PO_FINANCING.reset, (state, { payload }) => {
    const { isSuccess } = state;
    Object.assign(state, CLEARED, { isSuccess, isSuccessApply: payload, dataApply: {} });
  });

  // These four carry their text in `payload.message`. Results that are already held stay in place
  // after a failure.
  for (const { failure } of [
    APPLY.LIST_FINANCE_LOAN_APPLY,
    APPLY.SIMULATION_LOAN_APPLY,
    APPLY.DETAIL_PO_FINANCING,
    APPLY.APPLY_PO_FINANCING,
  ]) {
    on.addCase(failure, (state, { payload }) => {
      Object.assign(state, FAILED, { message: payload.message });
    });
  }
});
