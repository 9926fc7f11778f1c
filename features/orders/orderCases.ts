import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { DONE, FAILED_SINCE } from '../../core/state/requestState';
import { RESET } from '../../core/state/sharedActions';
import * as ORDER from './actionTypes';
import { NO_ORDER } from './initialState';
import type { TransactionState } from './types';

type Cases = ActionReducerMapBuilder<TransactionState>;

/** The order on the detail screen. A failure keeps what an earlier success has stored. */
export function orderCases(on: Cases) {
  on.addCase(RESET, (state) => ({ ...state, ...NO_ORDER }));
  on.addCase(ORDER.RESET_ACTION, (state) => ({ ...state, action: NO_ORDER.action }));

  const { reset, ...detail } = ORDER.GET_TRANSACTION_DETAIL;
  recordCases(on, detail, (state) => state.detailTransaction, {
    read: ({ data }) => ({ data }),
  });
  on.addCase(reset, (state) => ({ ...state, detailTransaction: NO_ORDER.detailTransaction }));
  recordCases(on, ORDER.GET_PAYMENT_INFO, (state) => state.paymentInfo, {
    read: ({ data }) => ({ data }),
  });

  // The history stays a success while it loads again.
  on.addCase(ORDER.GET_TRANSACTION_LOGS.start, ({ logs }) => {
    logs.isLoading = true;
  });
  on.addCase(ORDER.GET_TRANSACTION_LOGS.success, ({ logs }, { payload }) => {
    Object.assign(logs, DONE, { data: payload.data, message: payload.meta?.message ?? '' });
  });
  on.addCase(ORDER.GET_TRANSACTION_LOGS.failure, ({ logs }, { payload }) => {
    Object.assign(logs, FAILED_SINCE, { message: payload });
  });
}
