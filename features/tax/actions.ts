import { FILTER, FILTER_LIST, NSFP_STOCK_RESET, SERTEL_RESET, VOUCHER } from './actionTypes';

export * from './certificate';
export { cancelInvoice, reviseInvoice } from './changes/invoices';
export * from './nsfp';
export * from './useCases';
export { getEfakturWhitelist } from './whitelist';

export const getSertelReset = SERTEL_RESET;
export const voucherReset = VOUCHER.reset;
export const resetNsfpStock = NSFP_STOCK_RESET;
export const setFilterList = FILTER_LIST;

/** The number list's sorting: chosen, then kept once the list has loaded, or taken back. */
export const filterNsfp = FILTER.start;
export const filterNsfpSuccess = FILTER.success;
export const filterNsfpFailure = FILTER.failure;
export const filterNsfpReset = FILTER.reset;
