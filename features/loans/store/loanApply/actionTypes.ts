import { createAction } from '@reduxjs/toolkit';
import { recordActions, requestActions } from '../../../../core/state/requestActions';
import type { Financer, LoanSimulation, PoFinancingDetail } from '../../../../services/types/loan';

/** The address of a lender's application page. A failure carries its text as it is. */
export const FINANCE_LOAN_APPLY = recordActions<string, string>()('FINANCE_LOAN_APPLY');
export const LIST_FINANCE_LOAN_APPLY = recordActions<{ data: Financer[] }>()(
  'LIST_FINANCE_LOAN_APPLY',
);
export const SIMULATION_LOAN_APPLY = {
  ...requestActions<{ data: LoanSimulation[] }>()('SIMULATION_LOAN_APPLY'),
  /** With the invoice number that the next figures are for. */
  reset: createAction<string | undefined>('SIMULATION_LOAN_APPLY_RESET'),
};
export const DETAIL_PO_FINANCING = {
  ...requestActions<PoFinancingDetail>()('DETAIL_PO_FINANCING'),
  /** With the invoice number of the order whose detail comes next. */
  reset: createAction<string | undefined>('DETAIL_PO_FINANCING_RESET'),
};
export const APPLY_PO_FINANCING = {
  ...requestActions<Record<string, unknown>>()('APPLY_PO_FINANCING'),
  reset: createAction<boolean>('APPLY_PO_FINANCING_RESET'),
};
