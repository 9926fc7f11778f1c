/*
 * Keeps what paying for a sale needs: the channel for QRIS and the order created last. Both
 * requests share one set of loading flags and one message, so these tell of whichever reported
 * last.
 */
import { createReducer } from '@reduxjs/toolkit';
import { IDLE } from '../../../core/state/requestState';
import type { CreatedOfflineOrder } from '../../../services/types/offline';
import { CREATE_ORDER_OFFLINE, GET_GATEWAY_REGISTRY } from './actionTypes';

const initial = {
  ...IDLE,
  /** The channel of QRIS payments; '' until it is known. */
  gatewayRegistery: '',
  productCode: '',
  message: '',
  /** Of the order created last. */
  payment_info: null as CreatedOfflineOrder['payment_info'],
  price_total: 0,
  invoice_number: '',
};

/**
 * Adds this part to the type of the whole state, derived from `initial`, so a new field there is
 * typed everywhere at once.
 */
declare module '../../../core/state/appState' {
  interface AppState {
    konfirmasi: typeof initial;
  }
}

/**
 * Only marks the loading; the values of an earlier reply stay readable until the next one comes.
 */
const load = (state: typeof initial) => {
  state.isLoading = true;
};

export const konfirmasiReducer = createReducer(initial, (on) => {
  on.addCase(GET_GATEWAY_REGISTRY.start, load);
  on.addCase(GET_GATEWAY_REGISTRY.success, (state, { payload }) => {
    // A reply lacking either field stores '', which stands for a channel not yet known.
    const { gatewayRegistery = '', productCode = '' } = payload;
    Object.assign(state, { isLoading: false, isSuccess: true, gatewayRegistery, productCode });
  });
  on.addCase(GET_GATEWAY_REGISTRY.failure, (state, { payload: message = '' }) => {
    Object.assign(state, { isLoading: false, isSuccess: false, isError: true, message });
  });
  on.addCase(CREATE_ORDER_OFFLINE.start, load);
  // A reply without data resets payment, price and invoice to null, 0 and '', so nothing of the
  // former order is left beside the new message.
  on.addCase(CREATE_ORDER_OFFLINE.success, (state, { payload: { meta, data } }) => {
    const { payment_info = null, price_total = 0, invoice_number = '' } = data ?? {};
    const order = { payment_info, price_total, invoice_number, message: meta?.message ?? '' };
    Object.assign(state, { isLoading: false, isSuccess: true, isError: false }, order);
  });
  on.addCase(CREATE_ORDER_OFFLINE.failure, (state, { payload: message = '' }) => {
    Object.assign(state, { isLoading: false, isError: true, message });
  });
});
