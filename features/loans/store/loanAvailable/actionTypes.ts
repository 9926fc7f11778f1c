import { createAction } from '@reduxjs/toolkit';
import { recordActions, requestActions } from '../../../../core/state/requestActions';
import type {
  AvailableLoans,
  FinancingDocumentStatus,
  LoanCounter,
} from '../../../../services/types/loan';

export const FINANCE_LOAN_AVAILABLE = {
  ...requestActions<AvailableLoans>()('FINANCE_LOAN_AVAILABLE'),
  /** The start of a further page. */
  more: createAction('FINANCE_LOAN_AVAILABLE_LOADMORE'),
  reset: createAction('FINANCE_LOAN_AVAILABLE_RESET'),
};
export const PO_FINANCE_LOAN_AVAILABLE = {
  ...requestActions<AvailableLoans>()('PO_FINANCE_LOAN_AVAILABLE'),
  more: createAction('PO_FINANCE_LOAN_AVAILABLE_LOADMORE'),
  reset: createAction('PO_FINANCE_LOAN_AVAILABLE_RESET'),
};
export const INVOICE_FINANCE_STATUS = {
  ...requestActions<FinancingDocumentStatus>()('INVOICE_FINANCE_STATUS'),
  reset: createAction('INVOICE_FINANCE_STATUS_RESET'),
};
export const PO_FINANCE_STATUS = recordActions<FinancingDocumentStatus>()('PO_FINANCE_STATUS');
export const COUNTER_LOAN = recordActions<LoanCounter>()('COUNTER_LOAN');
export const PO_STATUS_CHANGED = {
  success: createAction<boolean>('PO_STATUS_CHANGED_SUCCESS'),
  reset: createAction('PO_STATUS_CHANGED_RESET'),
};
