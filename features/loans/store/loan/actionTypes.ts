import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../../../core/state/requestActions';
import type { ApiResponse } from '../../../../services/http/reply';
import type {
  InvoiceFinancingLoans,
  InvoiceLoanSummary,
  LoanBadgeCounts,
  PoFinancingAccess,
  PoFinancingLoans,
  PoLoanSummary,
} from '../../../../services/types/loan';

export const FINANCE_MY_LOAN_LIST = {
  ...requestActions<InvoiceFinancingLoans>()('FINANCE_MY_LOAN_LIST'),
  reset: createAction('FINANCE_MY_LOAN_LIST_RESET'),
};
export const PO_FINANCE_MY_LOAN_LIST = {
  ...requestActions<PoFinancingLoans>()('PO_FINANCE_MY_LOAN_LIST'),
  reset: createAction('PO_FINANCE_MY_LOAN_LIST_RESET'),
};
export const FINANCE_MY_LOAN_SUMMARY = {
  ...requestActions<ApiResponse<InvoiceLoanSummary>>()('FINANCE_MY_LOAN_SUMMARY'),
  reset: createAction('FINANCE_MY_LOAN_SUMMARY_RESET'),
};
export const PO_FINANCE_MY_LOAN_SUMMARY = {
  ...requestActions<ApiResponse<PoLoanSummary>>()('PO_FINANCE_MY_LOAN_SUMMARY'),
  reset: createAction('PO_FINANCE_MY_LOAN_SUMMARY_RESET'),
};
export const FINANCE_MY_LOAN_BADGE = {
  ...requestActions<ApiResponse<LoanBadgeCounts>>()('FINANCE_MY_LOAN_BADGE'),
  reset: createAction('FINANCE_MY_LOAN_BADGE_RESET'),
};
export const GET_ALLOWED_PO_FINANCING = {
  ...requestActions<PoFinancingAccess>()('GET_ALLOWED_PO_FINANCING'),
  reset: createAction('GET_ALLOWED_PO_FINANCING_RESET'),
};
export const MY_PO_STATUS_CHANGED = {
  success: createAction<boolean>('MY_PO_STATUS_CHANGED_SUCCESS'),
  reset: createAction('MY_PO_STATUS_CHANGED_RESET'),
};
