import type { AppState } from '../../core/state/appState';
import type { AvailableLoan, LoanSimulation, PoFinancingDetail } from '../../services/types/loan';

const NO_FIGURES: LoanSimulation[] = [];
const NO_DETAIL: PoFinancingDetail = {};

export const selectPoAccess = (state: AppState) => state.loan.allowedPo;

/** The lenders that the marketplace works with. */
export const selectLenders = (state: AppState) => state.loanApply.data;

/** What each lender would give for this order. Another order's figures are none. */
export const selectSimulation = ({ loanApply }: AppState, { invoice_number }: AvailableLoan) =>
  loanApply.simulationOrder === invoice_number ? loanApply.simulationData : NO_FIGURES;

/** The PO financing of this order: the store may still hold another's. */
export const selectPoDetail = ({ loanApply }: AppState, { invoice_number }: AvailableLoan) =>
  loanApply.detailOrder === invoice_number ? loanApply.detailPo : NO_DETAIL;

export const selectAvailableForInvoice = (state: AppState) => state.loanAvailable.listInvoice;
export const selectAvailableForPo = (state: AppState) => state.loanAvailable.listPo;
