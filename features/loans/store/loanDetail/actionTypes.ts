import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../../../core/state/requestActions';
import type {
  InvoiceLoanDetail,
  LoanRepayment,
  PoLoanDetail,
} from '../../../../services/types/loanDetail';
import type { Id } from '../../../../services/types/shared';

// Unlike other requests these begin with a suffix.
export const FINANCE_LOAN_DETAIL = {
  ...requestActions<InvoiceLoanDetail | PoLoanDetail, string>()('FINANCE_LOAN_DETAIL'),
  start: createAction('FINANCE_LOAN_DETAIL_DEFAULT'),
  /** With the invoice number of the order whose loan comes next. */
  reset: createAction<Id | undefined>('FINANCE_LOAN_DETAIL_RESET'),
};
export const FINANCE_LOAN_REPAY = {
  ...requestActions<LoanRepayment, string>()('FINANCE_LOAN_REPAY'),
  start: createAction('FINANCE_LOAN_REPAY_DEFAULT'),
};
