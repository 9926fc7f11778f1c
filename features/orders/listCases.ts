/*
 * Registers the reducers for what the orders tab keeps in the transaction state: the summary, the
 * seller's choices and the export history. Actions with a payload have cases of their own, those
 * without one are driven by a table of fixed changes, and the loads are left to the shared helpers
 * for records and paged lists. Cases change the Immer draft in place, so whatever they don't
 * mention stays as it is.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { pagedListCases } from '../../core/state/pagedList';
import { recordCases } from '../../core/state/recordCases';
import { IDLE } from '../../core/state/requestState';
import * as ORDER from './actionTypes';
import { NO_SELECTED_STATUS, type TransactionState } from './initialState';

type Cases = ActionReducerMapBuilder<TransactionState>;

/** What actions without a payload set. */
const SWITCHES: [action: { type: string }, change: Partial<TransactionState>][] = [
  [ORDER.RESET_SELECTED_STATUS, { selectedStatus: NO_SELECTED_STATUS }],
  [ORDER.RESET_FILTER_MODAL, { filterSelected: false }],
  [ORDER.UPDATE_LIST, { updateList: true }],
  [ORDER.UPDATE_LIST_FALSE, { updateList: false }],
  [ORDER.SHOW_NEW_FILTER_DISBURSEMENT, { showDisbursementFilter: true }],
  [ORDER.HIDE_NEW_FILTER_DISBURSEMENT, { showDisbursementFilter: false }],
];

/** The Transaksi tab: its summary, the choices made in it and the reports. */
export function listCases(on: Cases) {
  recordCases(on, ORDER.GET_TRANSACTION_SUMMARY, (state) => state.summary, {
    read: ({ data, meta }) => ({ data, message: meta?.message ?? '' }),
  });

  on.addCase(ORDER.SET_SELECTED_STATUS, ({ selectedStatus }, { payload }) => {
    // The payload has two shapes. With 'type_id' the value is the type itself; otherwise it is a
    // pair, so { key: 2, value: 5 } sets status_id[2] to 5 and leaves the statuses under other
    // keys alone.
    if (payload.key === 'type_id') selectedStatus.type_id = payload.value;
    else selectedStatus.status_id[payload.value.key] = payload.value.value;
  });
  on.addCase(ORDER.STORE_FILTER_MODAL, (state, { payload }) => {
    // An empty choice is stored too but doesn't count as selected. RESET_FILTER_MODAL lowers only
    // filterSelected and leaves filterModal as it is.
    Object.assign(state, { filterModal: payload, filterSelected: payload.length > 0 });
  });
  on.addCase(ORDER.SET_TRANSACTION_SEARCH, (state, { payload }) => {
    state.keyword = payload;
  });
  on.addCase(ORDER.SEARCH_KEY, (state, { payload }) => {
    state.searchKey = payload;
  });
  for (const [action, change] of SWITCHES) {
    // void discards the draft that Object.assign returns, so the case is a plain mutation.
    on.addCase(action.type, (state) => void Object.assign(state, change));
  }

  // reset is split off because the paged list gets only the remaining actions; the case below
  // empties the history.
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
