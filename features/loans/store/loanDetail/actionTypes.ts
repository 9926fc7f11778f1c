import { createAction } from '@reduxjs/toolkit';
import { recordActions, requestActions } from '../../../../core/state/requestActions';
import type {
  InvoiceLoanDetail,
  LoanRepayment,
  PoLoanDetail,
} from '../../../../services/types/loanDetail';

// Unlike other requests these begin with a suffix.
export const FINANCE_LOAN_DETAIL = {
  ...recordActions<InvoiceLoanDetail | PoLoanDetail, string>()('FINANCE_LOAN_DETAIL'),
  start: createAction('FINANCE_LOAN_DETAIL_DEFAULT'),
};
export const FINANCE_LOAN_REPAY = {
  ...requestActions<LoanRepayment, string>()('FINANCE_LOAN_REPAY'),
  start: createAction('FINANCE_LOAN_REPAY_DEFAULT'),
};
