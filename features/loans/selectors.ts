import type { AppState } from '../../core/state/appState';

export const selectPoAccess = (state: AppState) => state.loan.allowedPo;

export const selectAvailableForInvoice = (state: AppState) => state.loanAvailable.listInvoice;
export const selectAvailableForPo = (state: AppState) => state.loanAvailable.listPo;
