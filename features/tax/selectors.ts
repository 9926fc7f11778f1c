import type { AppState } from '../../core/state/appState';

export const selectSertel = (state: AppState) => state.tax.sertel;
export const selectNsfpCounts = (state: AppState) => state.tax.status;
export const selectSellerNpwp = (state: AppState) => state.tax.npwp;
export const selectVoucher = (state: AppState) => state.tax.voucher;
export const selectNsfpSearch = (state: AppState) => state.tax.search;
export const selectNsfpSorting = (state: AppState) => state.tax.filterNsfp;
export const selectSortOptions = (state: AppState) => state.tax.filterList;
export const selectIsCancelling = (state: AppState) => state.tax.cancelNsfp.isLoading;

/** e-Faktur is for sellers registered for VAT whom the remote list lets in. */
export function selectMayUseEfaktur({ core, tax }: AppState): boolean {
  const { seller } = core.userData;
  const admitted = tax.whitelist_efaktur.data;
  const isAdmitted = admitted.includes('all') || admitted.includes(seller?._id ?? '');
  return isAdmitted && Boolean(seller?.pkp_status);
}
