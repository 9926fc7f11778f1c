/*
 * Holds the one product that the detail screen shows, moved along by the start, success and
 * failure actions that `detailProduct` sends. The `AppState` declaration gives selectors its type
 * under `detailReducer`.
 */
import { createReducer } from '@reduxjs/toolkit';
import { DONE, FAILED, IDLE, LOADING } from '../../../core/state/requestState';
import { RESET_STATE } from '../../../core/state/sharedActions';
import type { ProductDetail } from '../../../services/types/product';
import { GET_DETAIL_PRODUCT } from '../actionTypes';

const initial = { ...IDLE, data: null as ProductDetail | null, message: null as string | null };

declare module '../../../core/state/appState' {
  interface AppState {
    detailReducer: typeof initial;
  }
}

export const detailReducer = createReducer(initial, (on) => {
  const { start, success, failure } = GET_DETAIL_PRODUCT;
  // The previous product goes at once, so that it can't be taken for the one now loading.
  on.addCase(start, (state) => ({ ...state, ...LOADING, data: null }));
  on.addCase(success, (state, { payload }) => ({ ...state, ...DONE, data: payload }));
  on.addCase(failure, (state, { payload }) => ({ ...state, ...FAILED, message: payload }));
  on.addCase(RESET_STATE, () => initial);
});
