import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { DONE, FAILED_SINCE, LOADING } from '../../core/state/requestState';
import { RESET } from '../../core/state/sharedActions';
import * as ORDER from './actionTypes';
import { NO_ORDER } from './initialState';
import type { TransactionState } from './types';

type Cases = ActionReducerMapBuilder<TransactionState>;

/** The order on the detail screen. A failure keeps what an earlier success has stored. */
export function orderCases(on: Cases) {
  on.addCase(RESET, (state) => ({ ...state, ...NO_ORDER }));
  on.addCase(ORDER.RESET_ACTION, (state) => ({ ...state, action: NO_ORDER.action }));

  on.addCase(ORDER.GET_TRANSACTION_DETAIL.start, ({ detailTransaction }) => {
    Object.assign(detailTransaction, LOADING);
  });
  on.addCase(ORDER.GET_TRANSACTION_DETAIL.success, ({ detailTransaction }, { payload }) => {
    Object.assign(detailTransaction, DONE, { data: payload.data });
  });
  on.addCase(ORDER.GET_TRANSACTION_DETAIL.failure, ({ detailTransaction }, { payload }) => {
    Object.assign(detailTransaction, FAILED_SINCE, { message: payload });
  });
  on.addCase(ORDER.GET_TRANSACTION_DETAIL.reset, (state) => ({
    ...state,
    detailTransaction: NO_ORDER.detailTransaction,
  }));

  on.addCase(ORDER.GET_PAYMENT_INFO.start, ({ paymentInfo }) => {
    Object.assign(paymentInfo, LOADING);
  });
  on.addCase(ORDER.GET_PAYMENT_INFO.success, ({ paymentInfo }, { payload }) => {
    Object.assign(paymentInfo, DONE, { data: payload.data });
  });
  on.addCase(ORDER.GET_PAYMENT_INFO.failure, ({ paymentInfo }, { payload }) => {
    Object.assign(paymentInfo, FAILED_SINCE, { message: payload });
  });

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
