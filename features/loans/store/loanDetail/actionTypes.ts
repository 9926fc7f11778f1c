import { createAction } from '@reduxjs/toolkit';
import type {
  InvoiceLoanDetail,
  LoanRepayment,
  PoLoanDetail,
} from '../../../../services/types/loanDetail';

// Unlike other requests these begin with a suffix.
export const FINANCE_LOAN_DETAIL = {
  start: createAction('FINANCE_LOAN_DETAIL_DEFAULT'),
  success: createAction<InvoiceLoanDetail | PoLoanDetail>('FINANCE_LOAN_DETAIL_SUCCESS'),
  failure: createAction<string>('FINANCE_LOAN_DETAIL_FAILURE'),
  reset: createAction('FINANCE_LOAN_DETAIL_RESET'),
};
export const FINANCE_LOAN_REPAY = {
  start: createAction('FINANCE_LOAN_REPAY_DEFAULT'),
  success: createAction<LoanRepayment>('FINANCE_LOAN_REPAY_SUCCESS'),
  failure: createAction<string>('FINANCE_LOAN_REPAY_FAILURE'),
};
