/*
 * Holds the cashier's state under `vornaKasir`: sales, both product lists, the cart with its
 * buyer, payment checks and cancellations. Requests report by start, success and failure actions,
 * and the cases write their fields into the draft through `put`. Payment checks and cancellations
 * have loading flags of their own, but a payment check also writes the shared `isError`,
 * `isSuccess` and `message`. The cart changes by plain actions, and its buyer is reset whenever
 * the whole cart is replaced or emptied.
 */
import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { joinRows } from '../../../core/state/joinRows';
import type { Paginator } from '../../../services/http/reply';
import type {
  OfflineOrder,
  OfflineOrderDetail,
  OfflineOrderItem,
  OfflineOrderList,
  SelectedProduct,
} from '../../../services/types/offline';
import type { ProductListItem } from '../../../services/types/product';
import * as KASIR from './actionTypes';
import { editCart } from './editCart';
import type { SaleBuyer } from './types';

/**
 * No number and no chosen buyer. The cart's resets go back to this, so the next customer doesn't
 * inherit the last one's number.
 */
const NOBODY: SaleBuyer = { phone: '' };

const initial = {
  /** Of the order list, the order detail, finishing and both product lists: one flag for five. */
  isLoading: false,
  isLoadingPembayaran: false,
  isPullDown: false,
  isError: false,
  isSuccess: false,
  message: '',
  orders: null as OfflineOrderList['orders'] | null,
  /** The orders of the last page; in the mode "loadmore" behind those of the pages before it. */
  list_product: null as readonly OfflineOrder[] | null,
  /** The lines of `detailTransaction`, which need not be the order that shows: see `selectLinesOf`. */
  detailProduct: null as OfflineOrderItem[] | null,
  detailTransaction: null as OfflineOrderDetail | null,
  paginator: null as Paginator | null,
  paginatorPilihProduk: null as Paginator | null,
  paginatorFavProduk: null as Paginator | null,
  /** Of the last payment check: its answer, or why there is none. */
  paymentVerification: null as boolean | string | null,
  orderOfflineStatus: null as unknown,
  listPilihProduk: [] as readonly ProductListItem[],
  /** The cart. */
  productSelected: [] as SelectedProduct[],
  buyer: NOBODY,
  productFavorite: [] as readonly ProductListItem[],
  isLoadingCancelOrder: false,
  isErrorCancelOrder: false,
  isSuccessCancelOrder: false,
  cancelOrderMessage: '',
  cancelOrderStatus: null as unknown,
};

type CashierState = typeof initial;

declare module '../../../core/state/appState' {
  interface AppState {
    vornaKasir: CashierState;
  }
}

/**
 * Leaves `isSuccess` and `message` as they are, so the text of an earlier failure can outlast a
 * later success; `isError` tells whether it still counts.
 */
const ANSWERED = { isLoading: false, isError: false };

/**
 * Returns nothing, which lets the cases below hand back its result: Immer would take a returned
 * object for the whole new state. Fields that aren't named keep their values.
 */
const put = (state: CashierState, fields: Partial<CashierState>) => {
  Object.assign(state, fields);
};

const invoiceOf = ({ invoice_number }: OfflineOrder) => invoice_number;

export const vornaKasirReducer = createReducer(initial, (on) => {
  sharedCases(on, KASIR.GET_ORDER_OFFLINE);
  on.addCase(KASIR.GET_ORDER_OFFLINE.success, (state, { payload: { payload, loadType } }) => {
    const { orders = null, paginator = null } = payload;
    // "loadmore" alone joins the new rows to the old ones, told apart by their invoice number; any
    // other mode shows the new page by itself. Missing orders count as an empty page.
    const list_product = joinRows(state.list_product ?? [], orders?.list_product ?? [], {
      isMore: loadType === 'loadmore',
      idOf: invoiceOf,
    });
    put(state, { ...ANSWERED, orders, paginator, list_product });
  });
  sharedCases(on, KASIR.GET_DETAIL_ORDER_OFFLINE);
  // Lines and order are set together from one answer, so they belong to the same sale even when
  // several details are loaded in turn.
  on.addCase(KASIR.GET_DETAIL_ORDER_OFFLINE.success, (state, { payload }) =>
    put(state, {
      ...ANSWERED,
      detailProduct: payload.product ?? null,
      detailTransaction: payload,
    }),
  );
  sharedCases(on, KASIR.FINISH_ORDER_OFFLINE);
  on.addCase(KASIR.FINISH_ORDER_OFFLINE.success, (state, { payload }) =>
    put(state, { ...ANSWERED, isSuccess: true, orderOfflineStatus: payload }),
  );
  productCases(on);
  paymentCases(on);
  cancellationCases(on);
  // `editCart` gets the draft's own array and has to edit it in place. What it returns is handed
  // on to Immer, so it must return nothing.
  on.addCase(KASIR.PRODUCT_SELECTED, ({ productSelected }, { payload }) =>
    editCart(productSelected, payload),
  );
  on.addCase(KASIR.REPEAT_ORDER_PRODUCT_SELECTED, (state, { payload }) =>
    put(state, { productSelected: payload, buyer: NOBODY }),
  );
  on.addCase(KASIR.DELETE_PRODUCT_SELECTED, (state) =>
    put(state, { productSelected: [], buyer: NOBODY }),
  );
  on.addCase(KASIR.SET_BUYER, (state, { payload: buyer }) => put(state, { buyer }));
});

type On = ActionReducerMapBuilder<CashierState>;
/**
 * Asks for the type strings alone, so that requests with different payloads fit. The payload of a
 * failure is therefore annotated by hand where it is read.
 */
type Shared = { start: { type: string }; failure: { type: string } };

/** What the five requests behind `isLoading` have in common. */
function sharedCases(on: On, { start, failure }: Shared) {
  on.addCase(start.type, (state) => put(state, { isLoading: true }));
  // A failure keeps the rows and the paginator that were loaded before; a missing text becomes an
  // empty one.
  on.addCase(failure.type, (state, { payload }: { type: string; payload?: string }) =>
    put(state, { isLoading: false, isError: true, isSuccess: false, message: payload ?? '' }),
  );
}

function productCases(on: On) {
  sharedCases(on, KASIR.GET_LIST_PILIH_PRODUK);
  on.addCase(KASIR.GET_LIST_PILIH_PRODUK.success, (state, { payload: { payload, loadType } }) =>
    put(state, {
      ...ANSWERED,
      listPilihProduk: joinRows(state.listPilihProduk, payload.products ?? [], {
        isMore: loadType === 'next',
      }),
      paginatorPilihProduk: payload.paginator ?? null,
    }),
  );
  sharedCases(on, KASIR.GET_FAVORITE_PRODUK);
  on.addCase(KASIR.GET_FAVORITE_PRODUK.success, (state, { payload: { payload, loadType } }) =>
    put(state, {
      ...ANSWERED,
      productFavorite: joinRows(state.productFavorite, payload.products ?? [], {
        isMore: loadType === 'next',
      }),
      paginatorFavProduk: payload.paginator ?? null,
    }),
  );
  on.addCase(KASIR.SET_FAVORITE_PRODUK, ({ listPilihProduk }, { payload }) => {
    const row = listPilihProduk.find(({ _id }) => _id === payload.product_id);
    // The row is part of the draft, so assigning to it is enough. A product outside the loaded
    // pages has no row here, and nothing changes.
    if (row) row.is_favorite = payload.is_favorite;
  });
  on.addCase(KASIR.DELETE_FAVORITE_PRODUK, (state, { payload }) => {
    const isOther = ({ _id }: ProductListItem) => _id !== payload.product_id;
    state.productFavorite = state.productFavorite.filter(isOther);
  });
}

function paymentCases(on: On) {
  const { start, success, failure } = KASIR.GET_STATUS_PAYMENT_ORDER_OFFLINE;
  const isLoadingPembayaran = false;
  on.addCase(start, (state) => put(state, { isLoadingPembayaran: true }));
  // The default stands in for undefined alone: false, a payment that hasn't arrived, stays false.
  // `isSuccess` therefore means that the check was answered, not that the money is there.
  on.addCase(success, (state, { payload: paymentVerification = null }) =>
    put(state, { isLoadingPembayaran, paymentVerification, isError: false, isSuccess: true }),
  );
  // The text goes into `paymentVerification` too, so a reader has to compare with true: a
  // failure's text would also pass as truthy.
  on.addCase(failure, (state, { payload: message = '' }) => {
    const paymentVerification = message;
    put(state, { isLoadingPembayaran, paymentVerification, message });
    put(state, { isError: true, isSuccess: false });
  });
}

/**
 * Once a cancellation has ended exactly one of the two result flags is true: `ended(true)` gives
 * success true and error false. Before the first one both are false.
 */
const ended = (isSuccessCancelOrder: boolean) => ({
  isLoadingCancelOrder: false,
  isSuccessCancelOrder,
  isErrorCancelOrder: !isSuccessCancelOrder,
});

function cancellationCases(on: On) {
  const { start, success, failure } = KASIR.CANCEL_ORDER_OFFLINE;
  on.addCase(start, (state) => put(state, { isLoadingCancelOrder: true }));
  on.addCase(success, (state, { payload }) =>
    put(state, { ...ended(true), cancelOrderStatus: payload }),
  );
  on.addCase(failure, (state, { payload: cancelOrderMessage = '' }) =>
    put(state, { ...ended(false), cancelOrderMessage }),
  );
}
