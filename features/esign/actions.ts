import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { sendPage } from '../../core/state/pagedList';
import type { PaginateType } from '../../foundation/constants/paging';
import type { PaginationParams } from '../../foundation/lists';
import { ESIGN } from '../../services/esign';
import { GET_ESIGN_ORDERS } from './actionTypes';

const orders = loadGuard();

/** Loads a page of the orders whose documents can be signed. */
export const getEsignOrders = (query: PaginationParams, type?: PaginateType) =>
  sendPage(GET_ESIGN_ORDERS, {
    call: ESIGN.getEsignOrders,
    query,
    field: 'orders',
    held: ({ esign }) => esign.list.data,
    guard: orders,
    type,
  });

/** What a search has found must not show when the seller opens the list again. */
export const dropFoundOrders = (): Thunk => (dispatch) => {
  orders.end();
  dispatch(GET_ESIGN_ORDERS.success({}));
};
