import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../core/state/requestActions';
import type { ApiResponse } from '../../services/http/reply';
import type { NsfpStatusCount, NsfpStatusGroup, Sertel } from '../../services/types/tax';
import type { SellerNpwp, SortOption } from './types';

/** Success carries the whole reply, failure the user's text. */
const replied = <Data>() => requestActions<ApiResponse<Data>, string>();

export const ADD_NFSP = replied<{ message?: string }>()('ADD_NFSP');
export const DELETE_NSFP = replied()('DELETE_NSFP');
export const CANCEL_NSFP = replied<{ voucher?: string }>()('CANCEL_NSFP');
export const DOWNLOAD_NSFP = replied<{ file_tax_invoice?: string }>()('DOWNLOAD_NSFP');
export const DEACTIVATE = replied<{ message?: string }>()('DEACTIVATE');
export const SERTEL = { ...replied<Sertel>()('SERTEL'), reset: createAction('SERTEL_RESET') };
export const NPWP = replied<SellerNpwp>()('NPWP');
export const STATUS = requestActions<{ data: NsfpStatusCount[]; isOutOfStock: boolean }, string>()(
  'STATUS',
);
export const NSFP_STOCK_RESET = createAction('NSFP_STOCK_RESET');
export const VOUCHER = {
  ...requestActions<string, string>()('VOUCHER'),
  reset: createAction('VOUCHER_RESET'),
};
export const SEARCH = {
  ...requestActions<NsfpStatusGroup[], string>()('SEARCH'),
  reset: createAction('SEARCH_RESET'),
};
export const FILTER = {
  start: createAction<number>('FILTER'),
  success: createAction('FILTER_SUCCESS'),
  failure: createAction('FILTER_FAILURE'),
  reset: createAction('FILTER_RESET'),
};
export const FILTER_LIST = createAction<SortOption[]>('FILTER_LIST');
export const WHITELIST_EFAKTUR = requestActions<string[], string>()('WHITELIST_EFAKTUR');
