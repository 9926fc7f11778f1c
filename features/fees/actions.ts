/*
 * Loads and resets the stored fee list; both go through one module-wide guard.
 */
import type { Thunk } from '../../core/state/appState';
import { loadGuard } from '../../core/state/loadGuard';
import { sendPage } from '../../core/state/pagedList';
import type { PaginateType } from '../../foundation/constants/paging';
import type { PaginationParams } from '../../foundation/lists';
import { TRANSACTION } from '../../services/transaction';
import { GET_TRANSACTION_FEE_LIST_STATUS } from './actionTypes';

const lists = loadGuard();

/** Loads a page of the marketplace's monthly invoices. */
export const getTransactionFeeList = (query: PaginationParams, type?: PaginateType) =>
  sendPage(GET_TRANSACTION_FEE_LIST_STATUS, {
    call: TRANSACTION.getTransactionFeeList,
    query,
    field: 'seller_trx_fee',
    // The store groups invoices by month, so they are flattened back into single invoices: months
    // of two and three give five.
    held: ({ transactionFee }) => transactionFee.list.data.flatMap(({ data }) => data),
    guard: lists,
    type,
  });

/**
 * Ends the guard that the page loads share before the list is cleared.
 */
export const getTransactionFeeListReset = (): Thunk => (dispatch) => {
  lists.end();
  dispatch(GET_TRANSACTION_FEE_LIST_STATUS.reset());
};
