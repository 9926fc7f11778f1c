/*
 * Keeps the invoice list in the store, grouped by month. The shared paged-list cases follow each
 * request, and the invoices of an answer are grouped before they get there.
 */
import { createReducer } from '@reduxjs/toolkit';
import { emptyPagedList, pagedListCases, type PagedList } from '../../core/state/pagedList';
import { idleRecord } from '../../core/state/requestState';
import { setGroupingTransactionFee } from '../../foundation/lists';
import type { SellerTrxFee } from '../../services/types/fee';
import * as FEE from './actionTypes';

/** The invoices of one month, "2024-03". */
type MonthSection = { yearMonth: string; created_at: string; data: SellerTrxFee[] };

type TransactionFeeState = { list: PagedList<MonthSection> };

/**
 * Only the type is extended here; the reducer must be mounted under this same key.
 */
declare module '../../core/state/appState' {
  interface AppState {
    transactionFee: TransactionFeeState;
  }
}

const initial: TransactionFeeState = { list: emptyPagedList() };

export const transactionFeeReducer = createReducer(initial, (on) => {
  // `reset` is split off because it gets its own case below.
  const { reset: resetList, ...list } = FEE.GET_TRANSACTION_FEE_LIST_STATUS;
  pagedListCases(
    on,
    list,
    (state) => state.list,
    ({ seller_trx_fee }) => setGroupingTransactionFee(seller_trx_fee),
  );
  on.addCase(resetList, (state) => {
    // Writes onto the draft in place; keys that the idle record lacks keep their values.
    Object.assign(state.list, idleRecord([]));
  });
});
