import type { AppState } from '../../core/state/appState';

export const selectInvoiceLoans = (state: AppState) => state.loan.list;
export const selectPoLoans = (state: AppState) => state.loan.listPo;
export const selectInvoiceLoanSummary = (state: AppState) => state.loan.summary;
export const selectPoLoanSummary = (state: AppState) => state.loan.summaryPo;
export const selectLoanBadge = (state: AppState) => state.loan.counterBadge;
export const selectPoAccess = (state: AppState) => state.loan.allowedPo;

export const selectAvailableForInvoice = (state: AppState) => state.loanAvailable.listInvoice;
export const selectAvailableForPo = (state: AppState) => state.loanAvailable.listPo;
export const selectInvoiceDocuments = (state: AppState) => state.loanAvailable.documentInvoice;
export const selectPoDocuments = (state: AppState) => state.loanAvailable.documentPo;
export const selectLoanCounter = (state: AppState) => state.loanAvailable.counterLoan;
export const selectIsPoStatusChanged = (state: AppState) => state.loanAvailable.isStatusChanged;
export const selectSelectedLoan = (state: AppState) => state.loanAvailable.selectedLoan;
