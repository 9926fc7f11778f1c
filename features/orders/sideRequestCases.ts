/*
 * Adds the cases for shipping history, the PDF, the seller's flag and a file request to the orders
 * slice. The first three write the same top-level flags, so when two of them overlap, the later
 * action decides what the screen sees. The file request has its own record in `state.jasa`.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { DONE, FAILED, FAILED_SINCE, LOADING } from '../../core/state/requestState';
import { markFailure } from '../../core/state/triggerRecord';
import * as ORDER from './actionTypes';
import type { TransactionState } from './types';

type Cases = ActionReducerMapBuilder<TransactionState>;

/** Requests that share the slice's own flags, or have a record to themselves. */
export function sideRequestCases(on: Cases) {
  on.addCase(ORDER.GET_SHIPPING_HISTORY.start, (state) => ({ ...state, ...LOADING }));
  on.addCase(ORDER.GET_SHIPPING_HISTORY.success, (state, { payload }) => {
    // A reply without a message stores an empty one, so that the text of an earlier failure
    // doesn't linger.
    Object.assign(state, DONE, { shipping: payload.data, message: payload.meta?.message ?? '' });
  });
  on.addCase(ORDER.GET_SHIPPING_HISTORY.failure, (state, { payload }) => {
    Object.assign(state, FAILED_SINCE, { message: payload });
  });

  on.addCase(ORDER.GET_DOWNLOAD_PDF.start, (state) => ({ ...state, ...LOADING }));
  on.addCase(ORDER.GET_DOWNLOAD_PDF.success, (state, { payload }) => {
    Object.assign(state, DONE, { pdfUrl: payload });
  });
  // Unlike the history's failure, this one doesn't store its payload as the message.
  on.addCase(ORDER.GET_DOWNLOAD_PDF.failure, (state) => ({ ...state, ...FAILED }));

  on.addCase(ORDER.PUT_SELLER_FLAGGING.start, (state) => ({ ...state, ...LOADING }));
  on.addCase(ORDER.PUT_SELLER_FLAGGING.success, (state) => ({ ...state, ...DONE }));
  on.addCase(ORDER.PUT_SELLER_FLAGGING.failure, markFailure);
  on.addCase(ORDER.GET_TRANSACTION_LIST_FAILURE, markFailure);

  recordCases(on, ORDER.PATCH_SEND_FILE_JASA, (state) => state.jasa);
}
