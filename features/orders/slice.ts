import { createReducer } from '@reduxjs/toolkit';
import { payoutBankCases } from '../../core/state/payoutBanks';
import { triggerCases } from '../../core/state/triggerRecord';
import * as ORDER from './actionTypes';
import { initialState } from './initialState';
import { listCases } from './listCases';
import { orderCases } from './orderCases';
import { sideRequestCases } from './sideRequestCases';
import type { TransactionState } from './types';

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
  sideRequestCases(on);
  payoutBankCases(on);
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
});
