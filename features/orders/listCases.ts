import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { pagedListCases } from '../../core/state/pagedList';
import { recordCases } from '../../core/state/recordCases';
import { IDLE } from '../../core/state/requestState';
import * as ORDER from './actionTypes';
import { NO_SELECTED_STATUS } from './initialState';
import type { TransactionState } from './types';

type Cases = ActionReducerMapBuilder<TransactionState>;

/** The Transaksi tab: its summary, the choices made in it and the reports. */
export function listCases(on: Cases) {
  recordCases(on, ORDER.GET_TRANSACTION_SUMMARY, (state) => state.summary, {
    read: ({ data, meta }) => ({ data, message: meta?.message ?? '' }),
  });

  on.addCase(ORDER.SET_SELECTED_STATUS, ({ selectedStatus }, { payload }) => {
    if (payload.key === 'type_id') selectedStatus.type_id = payload.value;
    else selectedStatus.status_id[payload.value.key] = payload.value.value;
  });
  on.addCase(ORDER.RESET_SELECTED_STATUS, (state) => {
    state.selectedStatus = NO_SELECTED_STATUS;
  });
  on.addCase(ORDER.STORE_FILTER_MODAL, (state, { payload }) => {
    Object.assign(state, { filterModal: payload, filterSelected: true });
  });
  on.addCase(ORDER.RESET_FILTER_MODAL, (state) => {
    state.filterSelected = false;
  });
  on.addCase(ORDER.SET_TRANSACTION_SEARCH, (state, { payload }) => {
    state.keyword = payload;
  });
  on.addCase(ORDER.SEARCH_KEY, (state, { payload }) => {
    state.searchKey = payload;
  });
  on.addCase(ORDER.UPDATE_LIST, (state) => {
    state.updateList = true;
  });
  on.addCase(ORDER.UPDATE_LIST_FALSE, (state) => {
    state.updateList = false;
  });
  on.addCase(ORDER.SHOW_NEW_FILTER_DISBURSEMENT, (state) => {
    state.showDisbursementFilter = true;
  });
  on.addCase(ORDER.HIDE_NEW_FILTER_DISBURSEMENT, (state) => {
    state.showDisbursementFilter = false;
  });

  const { reset, ...history } = ORDER.GET_EXPORT_HISTORY;
  pagedListCases(
    on,
    history,
    (state) => state.exportHistory,
    (page) => page.exports,
  );
  on.addCase(reset, ({ exportHistory }) => {
    Object.assign(exportHistory, IDLE, { message: '', data: [] });
  });
}
