import { createReducer } from '@reduxjs/toolkit';
import { emptyPagedList, pagedListCases, type PagedList } from '../../core/state/pagedList';
import { recordCases } from '../../core/state/recordCases';
import { idleRecord, type RequestRecord } from '../../core/state/requestState';
import { setGroupingTransactionFee } from '../../foundation/lists';
import type { SellerTrxFee, SellerTrxFeeDetail } from '../../services/types/fee';
import * as FEE from './actionTypes';

/** The invoices of one month, "2024-03". */
type MonthSection = { yearMonth: string; created_at: string; data: SellerTrxFee[] };

type TransactionFeeState = {
  list: PagedList<MonthSection>;
  detail: RequestRecord<SellerTrxFeeDetail>;
};

declare module '../../core/state/appState' {
  interface AppState {
    transactionFee: TransactionFeeState;
  }
}

const initial: TransactionFeeState = { list: emptyPagedList(), detail: idleRecord({}) };

export const transactionFeeReducer = createReducer(initial, (on) => {
  const { reset: resetList, ...list } = FEE.GET_TRANSACTION_FEE_LIST_STATUS;
  pagedListCases(
    on,
    list,
    (state) => state.list,
    ({ seller_trx_fee }) => setGroupingTransactionFee(seller_trx_fee),
  );
  on.addCase(resetList, (state) => {
    Object.assign(state.list, idleRecord([]));
  });

  const { reset: resetDetail, ...detail } = FEE.GET_TRANSACTION_FEE_DETAIL_STATUS;
  recordCases(on, detail, (state) => state.detail, {
    read: ({ data }) => ({ data: data ?? {} }),
  });
  on.addCase(resetDetail, (state) => {
    state.detail = initial.detail;
  });
});
