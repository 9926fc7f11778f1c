/*
 * Puts the state of the order screens into one reducer by letting several helpers register their
 * cases on the same builder. One file action writes to `state.jasa` and the listed order actions
 * to `state.action`; the rest below writes to the slice itself. Each action type may be registered
 * once, since createReducer throws on a second case for the same type.
 */
import { createReducer } from '@reduxjs/toolkit';
import { payoutBankCases } from '../../core/state/payoutBanks';
import { recordCases } from '../../core/state/recordCases';
import { DONE, FAILED, FAILED_SINCE, LOADING } from '../../core/state/requestState';
import { markFailure, triggerCases } from '../../core/state/triggerRecord';
import * as ORDER from './actionTypes';
import { initialState, type TransactionState } from './initialState';
import { listCases } from './listCases';
import { orderCases } from './orderCases';

declare module '../../core/state/appState' {
  interface AppState {
    transaction: TransactionState;
    /** A second copy, always equal: some screens read the payout banks here. */
    bankAccountReducer: TransactionState;
  }
}

export const transactionReducer = createReducer(initialState, (on) => {
  orderCases(on);
  listCases(on);
  payoutBankCases(on);
  recordCases(on, ORDER.PATCH_SEND_FILE_JASA, (state) => state.jasa);
  // These actions share one record, so two that overlap write to the same place.
  triggerCases(on, (state) => state.action, [
    ORDER.POST_TRANSACTION_UPDATE_STATUS,
    ORDER.PATCH_DELIVERY_DOCUMENT,
    ORDER.PUT_SEND_ORDER,
    ORDER.PUT_SEND_ORDER_SHIPPING_SUBS,
    ORDER.PUT_CHANGE_AWB,
    ORDER.PATCH_SEND_INVOICE,
    ORDER.PATCH_TAX_DOCUMENT,
    ORDER.DELETE_TAX_DOCUMENT,
    ORDER.PUT_CHANGE_APPROVAL,
    ORDER.UPLOAD_TAX_INVOICE,
  ]);

  // These share the slice's own flags.
  const { GET_SHIPPING_HISTORY, GET_DOWNLOAD_PDF, PUT_SELLER_FLAGGING } = ORDER;
  for (const { start } of [GET_SHIPPING_HISTORY, GET_DOWNLOAD_PDF, PUT_SELLER_FLAGGING]) {
    // `void` drops what Object.assign returns, so the case counts as a change to the draft.
    on.addCase(start.type, (state) => void Object.assign(state, LOADING));
  }
  on.addCase(GET_SHIPPING_HISTORY.success, (state, { payload }) => {
    // A reply without a message stores '', which clears the message of an earlier request.
    Object.assign(state, DONE, { shipping: payload.data, message: payload.meta?.message ?? '' });
  });
  on.addCase(GET_SHIPPING_HISTORY.failure, (state, { payload }) => {
    Object.assign(state, FAILED_SINCE, { message: payload });
  });
  on.addCase(GET_DOWNLOAD_PDF.success, (state, { payload }) => {
    Object.assign(state, DONE, { pdfUrl: payload });
  });
  on.addCase(GET_DOWNLOAD_PDF.failure, (state) => void Object.assign(state, FAILED));
  on.addCase(PUT_SELLER_FLAGGING.success, (state) => void Object.assign(state, DONE));
  on.addCase(PUT_SELLER_FLAGGING.failure, markFailure);
  // Just the failure is registered here, so `listCases` must not register it too.
  on.addCase(ORDER.GET_TRANSACTION_LIST_FAILURE, markFailure);
});
