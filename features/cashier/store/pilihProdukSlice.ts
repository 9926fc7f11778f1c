import { createReducer } from '@reduxjs/toolkit';
import { IDLE, type FetchStatus } from '../../../core/state/requestState';
import { GET_PRODUK_DATA } from './actionTypes';

declare module '../../../core/state/appState' {
  interface AppState {
    /** Nothing reads it: the pickers' rows lie in `vornaKasir`, beside the cart. */
    pilihProduk: FetchStatus;
  }
}

export const pilihProdukReducer = createReducer<FetchStatus>(IDLE, (on) => {
  on.addCase(GET_PRODUK_DATA, (state) => {
    state.isLoading = true;
  });
});
