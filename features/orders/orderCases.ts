/*
 * Registers the reducers for one order's detail, payment info and history, and for the resets that
 * empty them. The steps of a load merge a status into the existing record, which is how the data
 * outlives a reload. The resets instead put the starting values of NO_ORDER in place of what is
 * there.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { DONE, FAILED, FAILED_SINCE, LOADING } from '../../core/state/requestState';
import { RESET } from '../../core/state/sharedActions';
import * as ORDER from './actionTypes';
import { NO_ORDER, type TransactionState } from './initialState';

type Cases = ActionReducerMapBuilder<TransactionState>;

/** The order on the detail screen. A failure keeps what an earlier success has stored. */
export function orderCases(on: Cases) {
  // Only the keys that NO_ORDER has go back to their start, so the tab's summary and selected
  // status survive.
  on.addCase(RESET, (state) => ({ ...state, ...NO_ORDER }));
  on.addCase(ORDER.RESET_ACTION, (state) => ({ ...state, action: NO_ORDER.action }));

  const detail = ORDER.GET_TRANSACTION_DETAIL;
  on.addCase(detail.start, ({ detailTransaction }) => {
    // The former data stays while the order loads; for another invoice forgetOther has already
    // emptied it.
    Object.assign(detailTransaction, LOADING);
  });
  on.addCase(detail.success, ({ detailTransaction }, { payload: { data } }) => {
    // data is replaced as a whole, so no field of the former order lingers when the new reply
    // lacks it.
    Object.assign(detailTransaction, DONE, { data });
  });
  on.addCase(detail.failure, ({ detailTransaction }, { payload }) => {
    Object.assign(detailTransaction, FAILED, { message: payload });
  });
  // Empties the detail alone; payment info and history keep what they hold.
  on.addCase(detail.reset, (state) => ({
    ...state,
    detailTransaction: NO_ORDER.detailTransaction,
  }));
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
