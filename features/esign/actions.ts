import { createAction } from '@reduxjs/toolkit';
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { sendPage } from '../../core/state/pagedList';
import { requestActions } from '../../core/state/requestActions';
import type { PaginateType } from '../../foundation/constants/paging';
import type { PaginationParams } from '../../foundation/lists';
import { ESIGN } from '../../services/esign';
import type { EsignOrders } from '../../services/types/esign';

export const GET_ESIGN_ORDERS = {
  ...requestActions<EsignOrders>()('GET_ESIGN_ORDERS'),
  reset: createAction('GET_ESIGN_ORDERS_RESET'),
};

const orders = loadGuard();

/** Loads a page of the orders whose documents can be signed. */
export const getEsignOrders = (query: PaginationParams, type?: PaginateType) =>
  sendPage(GET_ESIGN_ORDERS, {
    call: () => ESIGN.getEsignOrders(query),
    field: 'orders',
    held: ({ esign }) => esign.list.data,
    guard: orders,
    type,
  });

/** What a search has found must not stand in the list when the seller opens it again. */
export const dropFoundOrders = (): Thunk => (dispatch) => {
  orders.end();
  dispatch(GET_ESIGN_ORDERS.success({}));
};
