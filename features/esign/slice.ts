/*
 * Keeps the paged e-sign orders in the store, taking the rows from the orders field of the answer.
 */
import { createReducer } from '@reduxjs/toolkit';
import { emptyPagedList, pagedListCases, type PagedList } from '../../core/state/pagedList';
import type { EsignOrder } from '../../services/types/esign';
import { GET_ESIGN_ORDERS } from './actionTypes';

type EsignState = { list: PagedList<EsignOrder> };

/**
 * Adds the esign key to the shared state type, which lets selectors read esign.list.
 */
declare module '../../core/state/appState' {
  interface AppState {
    esign: EsignState;
  }
}

const initial: EsignState = { list: emptyPagedList() };

export const esignReducer = createReducer(initial, (on) => {
  pagedListCases(
    on,
    GET_ESIGN_ORDERS,
    (state) => state.list,
    ({ orders }) => orders,
  );
});
