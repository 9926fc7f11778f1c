/*
 * Keeps the `loan` part of the store: two paged lists, two summaries, the counts and the right to
 * PO financing. The shared helpers add the cases for loading, success and failure, and the
 * selectors passed to them say which part of the state each request writes to. What is left is the
 * flag on the PO list and the clearing of the access data.
 */
import { createReducer } from '@reduxjs/toolkit';
import { emptyPagedList, pagedListCases } from '../../../../core/state/pagedList';
import { recordCases } from '../../../../core/state/recordCases';
import { idleRecord } from '../../../../core/state/requestState';
import type {
  InvoiceFinancingLoan,
  InvoiceLoanSummary,
  LoanBadgeCounts,
  PoFinancingAccess,
  PoFinancingLoan,
  PoLoanSummary,
} from '../../../../services/types/loan';
import * as LOAN from './actionTypes';

const initial = {
  /** The loans that the seller has taken. */
  list: emptyPagedList<InvoiceFinancingLoan>(),
  /** `isStatusChanged`: the marketplace has newer states than the list shows. */
  listPo: { ...emptyPagedList<PoFinancingLoan>(), isStatusChanged: false },
  summary: idleRecord<InvoiceLoanSummary>({}),
  summaryPo: idleRecord<PoLoanSummary>({}),
  counterBadge: idleRecord<LoanBadgeCounts>({}),
  allowedPo: idleRecord<PoFinancingAccess>({}),
};

export type LoanState = typeof initial;

/**
 * Adds `loan` to the app's state type from here, so that selectors are typed without the core
 * having to import this feature. It has no effect at run time.
 */
declare module '../../../../core/state/appState' {
  interface AppState {
    loan: LoanState;
  }
}

export const loanReducer = createReducer(initial, (on) => {
  // The last function picks the rows out of a page, and the name differs by kind: `finances` here,
  // `my_finances` below. It has to match the `field` given when the request is sent.
  pagedListCases(
    on,
    LOAN.FINANCE_MY_LOAN_LIST,
    (state) => state.list,
    (page) => page.finances,
  );
  pagedListCases(
    on,
    LOAN.PO_FINANCE_MY_LOAN_LIST,
    (state) => state.listPo,
    (page) => page.my_finances,
  );
  recordCases(on, LOAN.FINANCE_MY_LOAN_SUMMARY, (state) => state.summary, {
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.PO_FINANCE_MY_LOAN_SUMMARY, (state) => state.summaryPo, {
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.FINANCE_MY_LOAN_BADGE, (state) => state.counterBadge, {
    read: (data) => ({ data }),
  });
  recordCases(on, LOAN.GET_ALLOWED_PO_FINANCING, (state) => state.allowedPo, {
    read: (data) => ({ data }),
  });
  // Touches the flag alone. The rows stay as they are until the seller reloads them.
  on.addCase(LOAN.MY_PO_STATUS_CHANGED.success, ({ listPo }, { payload }) => {
    listPo.isStatusChanged = payload;
  });
  on.addCase(LOAN.MY_PO_STATUS_CHANGED.reset, ({ listPo }) => {
    listPo.isStatusChanged = false;
  });
  // A matcher runs in addition to the case for the same action, and Redux Toolkit wants matchers
  // after the cases. Emptying the data takes the permission away: `allowed` is then missing, which
  // stops the status checks.
  on.addMatcher(LOAN.GET_ALLOWED_PO_FINANCING.reset.match, ({ allowedPo }) => {
    allowedPo.data = {};
  });
});
