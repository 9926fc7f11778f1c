import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { emptyPagedList, pagingOf } from '../../../../core/state/pagedList';
import { recordCases } from '../../../../core/state/recordCases';
import { DONE, FAILED, idleRecord, LOADING } from '../../../../core/state/requestState';
import type { FinancingDocumentStatus, LoanCounter } from '../../../../services/types/loan';
import type { AvailableLoanList } from '../../types';
import * as LOAN from './actionTypes';

const NO_LIST: AvailableLoanList = { ...emptyPagedList(), isLoadingMore: false };
/** A list that failed to load asks for no further page. */
const FAILED_LIST: AvailableLoanList = { ...NO_LIST, ...FAILED, ...pagingOf() };

const initial = {
  isStatusChanged: false,
  counterLoan: idleRecord<LoanCounter>({}),
  documentInvoice: idleRecord<FinancingDocumentStatus>({}),
  documentPo: idleRecord<FinancingDocumentStatus>({}),
  listInvoice: NO_LIST,
  listPo: NO_LIST,
};

type LoanAvailableState = typeof initial;

declare module '../../../../core/state/appState' {
  interface AppState {
    loanAvailable: LoanAvailableState;
  }
}

function listCases(
  on: ActionReducerMapBuilder<LoanAvailableState>,
  actions: typeof LOAN.FINANCE_LOAN_AVAILABLE | typeof LOAN.PO_FINANCE_LOAN_AVAILABLE,
  field: 'listInvoice' | 'listPo',
) {
  on.addCase(actions.start, (state) => {
    Object.assign(state[field], LOADING);
  });
  on.addCase(actions.more, (state) => {
    Object.assign(state[field], LOADING, { isLoading: false, isLoadingMore: true });
  });
  on.addCase(actions.success, (state, { payload }) => {
    const data = payload.finances ?? [];
    state[field] = { ...NO_LIST, ...DONE, ...pagingOf(payload.paginator), data };
  });
  on.addCase(actions.failure, (state, { payload }) => {
    state[field] = { ...FAILED_LIST, message: payload.message ?? '' };
  });
  on.addCase(actions.reset, (state) => {
    state[field] = NO_LIST;
  });
}

// What the documents and the counter said before counts no longer once they are asked again.
const afresh = { empty: idleRecord({}), startsEmpty: true };

export const loanAvailableReducer = createReducer(initial, (on) => {
  listCases(on, LOAN.FINANCE_LOAN_AVAILABLE, 'listInvoice');
  listCases(on, LOAN.PO_FINANCE_LOAN_AVAILABLE, 'listPo');
  recordCases(on, LOAN.COUNTER_LOAN, (state) => state.counterLoan, {
    ...afresh,
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.INVOICE_FINANCE_STATUS, (state) => state.documentInvoice, {
    ...afresh,
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.PO_FINANCE_STATUS, (state) => state.documentPo, {
    ...afresh,
    read: (data) => ({ data }),
  });
  on.addCase(LOAN.PO_STATUS_CHANGED.success, (state, { payload }) => {
    state.isStatusChanged = payload;
  });
  on.addCase(LOAN.PO_STATUS_CHANGED.reset, (state) => {
    state.isStatusChanged = false;
  });
});
