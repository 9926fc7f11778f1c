import type { AppState } from '../../core/state/appState';

export const selectSummary = (state: AppState) => state.transaction.summary;
export const selectOrder = (state: AppState) => state.transaction.detailTransaction;
export const selectPaymentInfo = (state: AppState) => state.transaction.paymentInfo;
export const selectOrderLogs = (state: AppState) => state.transaction.logs;
export const selectOrderAction = (state: AppState) => state.transaction.action;
export const selectServiceFinish = (state: AppState) => state.transaction.jasa;
export const selectShippingHistory = (state: AppState) => state.transaction.shipping;
export const selectDeliveryNoteUrl = (state: AppState) => state.transaction.pdfUrl;
export const selectExportHistory = (state: AppState) => state.transaction.exportHistory;
export const selectSelectedStatus = (state: AppState) => state.transaction.selectedStatus;
export const selectFilterChoices = (state: AppState) => state.transaction.filterModal;
export const selectIsFiltered = (state: AppState) => state.transaction.filterSelected;
export const selectPayoutBanks = (state: AppState) => state.bankAccountReducer.xenditBankList;

const OPEN_ORDERS = 1;
const WAITING_STATUSES = [1, 2, 3];

/** Orders that wait for the seller: the badge of the Transaksi tab. */
export function selectNewOrderCount(state: AppState): number {
  return state.transaction.summary.data
    .filter((tab) => tab.type_id === OPEN_ORDERS)
    .flatMap((tab) => tab.children ?? [])
    .filter((status) => WAITING_STATUSES.includes(status.status_id ?? 0))
    .reduce((sum, status) => sum + (status.count ?? 0), 0);
}
