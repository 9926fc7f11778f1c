/*
 * Keeps the credit terms in the store under paymentDueDate and adds that key to the type of the
 * app's state. It starts with an empty list, so there is an array to map before any reply.
 */
import { createReducer } from '@reduxjs/toolkit';
import { recordCases } from '../../core/state/recordCases';
import { idleRecord, type RequestRecord } from '../../core/state/requestState';
import type { PaymentDueDate } from '../../services/types/settings';
import { GET_PAYMENT_DUE_DATE } from './actionTypes';

declare module '../../core/state/appState' {
  interface AppState {
    paymentDueDate: RequestRecord<PaymentDueDate[]>;
  }
}

const initial: RequestRecord<PaymentDueDate[]> = idleRecord([]);

export const paymentDueDateReducer = createReducer(initial, (on) => {
  recordCases(on, GET_PAYMENT_DUE_DATE, (state) => state, { read: (data) => ({ data }) });
});
