/*
 * Defines the actions through which the loads of open orders, document states and the counter
 * report to the `loanAvailable` slice.
 */
import { createAction } from '@reduxjs/toolkit';
import { recordActions, requestActions } from '../../../../core/state/requestActions';
import type {
  AvailableLoans,
  FinancingDocumentStatus,
  LoanCounter,
} from '../../../../services/types/loan';

export const FINANCE_LOAN_AVAILABLE = recordActions<AvailableLoans>()('FINANCE_LOAN_AVAILABLE');
export const PO_FINANCE_LOAN_AVAILABLE = recordActions<AvailableLoans>()(
  'PO_FINANCE_LOAN_AVAILABLE',
);
export const INVOICE_FINANCE_STATUS =
  requestActions<FinancingDocumentStatus>()('INVOICE_FINANCE_STATUS');
export const PO_FINANCE_STATUS = requestActions<FinancingDocumentStatus>()('PO_FINANCE_STATUS');
export const COUNTER_LOAN = requestActions<LoanCounter>()('COUNTER_LOAN');
/**
 * There is no start or failure, as the slice keeps a single boolean for this: success stores its
 * payload, reset puts it back to false.
 */
export const PO_STATUS_CHANGED = {
  success: createAction<boolean>('PO_STATUS_CHANGED_SUCCESS'),
  reset: createAction('PO_STATUS_CHANGED_RESET'),
};
