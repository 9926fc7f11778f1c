/*
 * Defines the actions through which the loan requests report to the reducer, along with the type
 * of data that each request brings. The first, empty call of `recordActions` takes that type, the
 * second the action's name. Senders and reducer cases share these objects, so their payloads can't
 * drift apart.
 */
import { createAction } from '@reduxjs/toolkit';
import { recordActions } from '../../../../core/state/requestActions';
import type {
  InvoiceFinancingLoans,
  InvoiceLoanSummary,
  LoanBadgeCounts,
  PoFinancingAccess,
  PoFinancingLoans,
  PoLoanSummary,
} from '../../../../services/types/loan';

export const FINANCE_MY_LOAN_LIST = recordActions<InvoiceFinancingLoans>()('FINANCE_MY_LOAN_LIST');
export const PO_FINANCE_MY_LOAN_LIST = recordActions<PoFinancingLoans>()('PO_FINANCE_MY_LOAN_LIST');
export const FINANCE_MY_LOAN_SUMMARY =
  recordActions<InvoiceLoanSummary>()('FINANCE_MY_LOAN_SUMMARY');
export const PO_FINANCE_MY_LOAN_SUMMARY = recordActions<PoLoanSummary>()(
  'PO_FINANCE_MY_LOAN_SUMMARY',
);
export const FINANCE_MY_LOAN_BADGE = recordActions<LoanBadgeCounts>()('FINANCE_MY_LOAN_BADGE');
export const GET_ALLOWED_PO_FINANCING = recordActions<PoFinancingAccess>()(
  'GET_ALLOWED_PO_FINANCING',
);
/**
 * Not a request record: a check has no loading or failed state to show. One that fails or finds
 * nothing new dispatches nothing and leaves the flag as it was.
 */
export const MY_PO_STATUS_CHANGED = {
  success: createAction<boolean>('MY_PO_STATUS_CHANGED_SUCCESS'),
  reset: createAction('MY_PO_STATUS_CHANGED_RESET'),
};
