/*
 * Gives both order lists, both document states and the counter a part of the state each, so that a
 * load writes to its own part alone. The shared case builders do the writing; this slice tells
 * them which part is meant and where the payload has its rows or data. Just `isStatusChanged` has
 * cases written out here.
 */
import { createReducer } from '@reduxjs/toolkit';
import { emptyPagedList, pagedListCases } from '../../../../core/state/pagedList';
import { recordCases } from '../../../../core/state/recordCases';
import { idleRecord } from '../../../../core/state/requestState';
import type {
  AvailableLoan,
  FinancingDocumentStatus,
  LoanCounter,
} from '../../../../services/types/loan';
import * as LOAN from './actionTypes';

const initial = {
  isStatusChanged: false,
  counterLoan: idleRecord<LoanCounter>({}),
  documentInvoice: idleRecord<FinancingDocumentStatus>({}),
  documentPo: idleRecord<FinancingDocumentStatus>({}),
  listInvoice: emptyPagedList<AvailableLoan>(),
  listPo: emptyPagedList<AvailableLoan>(),
};

type LoanAvailableState = typeof initial;

declare module '../../../../core/state/appState' {
  interface AppState {
    loanAvailable: LoanAvailableState;
  }
}

export const loanAvailableReducer = createReducer(initial, (on) => {
  // The first function picks the part of the state to write to, the second takes the rows out of a
  // loaded page.
  pagedListCases(
    on,
    LOAN.FINANCE_LOAN_AVAILABLE,
    (state) => state.listInvoice,
    (page) => page.finances,
  );
  pagedListCases(
    on,
    LOAN.PO_FINANCE_LOAN_AVAILABLE,
    (state) => state.listPo,
    (page) => page.finances,
  );
  // The payload is the bare record, so `read` puts it under `data`, where `idleRecord` parts are
  // read.
  recordCases(on, LOAN.COUNTER_LOAN, (state) => state.counterLoan, {
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.INVOICE_FINANCE_STATUS, (state) => state.documentInvoice, {
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.PO_FINANCE_STATUS, (state) => state.documentPo, {
    read: (data) => ({ data }),
  });
  // Stays set until the reset; loading a list again doesn't lower it here.
  on.addCase(LOAN.PO_STATUS_CHANGED.success, (state, { payload }) => {
    state.isStatusChanged = payload;
  });
  on.addCase(LOAN.PO_STATUS_CHANGED.reset, (state) => {
    state.isStatusChanged = false;
  });
});
