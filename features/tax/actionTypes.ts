/*
 * Declares the action creators of the tax feature, which reducers and thunks share as their common
 * vocabulary. The helpers take their type arguments in a first, empty call and the action's name
 * in a second, because TypeScript can't infer some type arguments while others are written out.
 */
import { createAction } from '@reduxjs/toolkit';
import { recordActions, replyActions, requestActions } from '../../core/state/requestActions';
import type { NsfpStatusCount, NsfpStatusGroup, Sertel } from '../../services/types/tax';
import type { SellerNpwp, SortOption } from './types';

export const ADD_NFSP = replyActions<{ message?: string }>()('ADD_NFSP');
export const DELETE_NSFP = replyActions()('DELETE_NSFP');
export const CANCEL_NSFP = replyActions<{ voucher?: string }>()('CANCEL_NSFP');
export const DOWNLOAD_NSFP = replyActions<{ file_tax_invoice?: string }>()('DOWNLOAD_NSFP');
export const DEACTIVATE = replyActions<{ message?: string }>()('DEACTIVATE');
export const SERTEL = replyActions<Sertel>()('SERTEL');
export const SERTEL_RESET = createAction('SERTEL_RESET');
export const NPWP = replyActions<SellerNpwp>()('NPWP');
/**
 * The payload pairs the counts with isOutOfStock, so both reach the store in one action.
 */
export const STATUS = requestActions<{ data: NsfpStatusCount[]; isOutOfStock: boolean }, string>()(
  'STATUS',
);
export const NSFP_STOCK_RESET = createAction('NSFP_STOCK_RESET');
export const VOUCHER = recordActions<string, string>()('VOUCHER');
export const SEARCH = recordActions<NsfpStatusGroup[], string>()('SEARCH');
/**
 * Only the start carries a number; success, failure and reset are bare signals, so a reducer has
 * to remember the choice itself.
 */
export const FILTER = {
  start: createAction<number>('FILTER'),
  success: createAction('FILTER_SUCCESS'),
  failure: createAction('FILTER_FAILURE'),
  reset: createAction('FILTER_RESET'),
};
export const FILTER_LIST = createAction<SortOption[]>('FILTER_LIST');
export const WHITELIST_EFAKTUR = requestActions<string[], string>()('WHITELIST_EFAKTUR');
