import { createReducer } from '@reduxjs/toolkit';
import { DONE, FAILED, IDLE, LOADING } from '../../../core/state/requestState';
import { RESET_STATE } from '../../../core/state/sharedActions';
import { GET_DETAIL_PRODUCT } from '../actionTypes';
import type { ProductDetailState } from '../types';

declare module '../../../core/state/appState' {
  interface AppState {
    detailReducer: ProductDetailState;
  }
}

const initial: ProductDetailState = { ...IDLE, data: null, message: null };

export const detailReducer = createReducer(initial, (on) => {
  on.addCase(GET_DETAIL_PRODUCT.start, (state) => ({ ...state, ...LOADING, data: null }));
  on.addCase(GET_DETAIL_PRODUCT.success, (state, { payload }) => ({
    ...state,
    ...DONE,
    data: payload,
  }));
  on.addCase(GET_DETAIL_PRODUCT.failure, (state, { payload }) => ({
    ...state,
    ...FAILED,
    message: payload,
  }));
  on.addCase(RESET_STATE, () => initial);
});
