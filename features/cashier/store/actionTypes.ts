/*
 * Defines the actions of the cashier's store, which thunks dispatch and reducers answer to. Those
 * made by `requestActions` come as a set of `start`, `success` and `failure` for one request;
 * `createAction` makes the single ones that need no reply. The type arguments fix the payload of
 * success first, then of failure.
 */
import { createAction } from '@reduxjs/toolkit';
import { requestActions } from '../../../core/state/requestActions';
import type { ApiResponse } from '../../../services/http/reply';
import type {
  CreatedOfflineOrder,
  OfflineOrderDetail,
  OfflineOrderList,
  QrisChannel,
  SelectedProduct,
} from '../../../services/types/offline';
import type { ProductList } from '../../../services/types/product';
import type { CartChange, ProductLoad, SaleBuyer, SaleListMode } from './types';

/** Failures carry the server's text, or nothing where it said nothing. */
type Text = string | undefined;
/**
 * A loaded page travels with the way it was asked for.
 */
type Page<Data, Type> = { payload: Data; loadType: Type };

/**
 * The third type argument gives `start` a payload as well, so the mode is known before the reply
 * is there.
 */
export const GET_ORDER_OFFLINE = requestActions<
  Page<OfflineOrderList, SaleListMode>,
  Text,
  { loadType: SaleListMode }
>()('GET_ORDER_OFFLINE');
export const GET_DETAIL_ORDER_OFFLINE = requestActions<OfflineOrderDetail, Text>()(
  'GET_DETAIL_ORDER_OFFLINE',
);
export const GET_LIST_PILIH_PRODUK = requestActions<Page<ProductList, ProductLoad>, Text>()(
  'GET_LIST_PILIH_PRODUK',
);
export const GET_FAVORITE_PRODUK = requestActions<Page<ProductList, ProductLoad>, Text>()(
  'GET_FAVORITE_PRODUK',
);
/** The mark that the product now has. */
export const SET_FAVORITE_PRODUK = createAction<{ product_id: string; is_favorite: boolean }>(
  'SET_FAVORITE_PRODUK',
);
export const DELETE_FAVORITE_PRODUK = createAction<{ product_id: string }>(
  'DELETE_FAVORITE_PRODUK',
);

export const GET_GATEWAY_REGISTRY = requestActions<QrisChannel, Text>()('GET_GATEWAY_REGISTRY');
/**
 * Success carries the whole reply, not just its data, because the reducer also keeps the message
 * in `meta`.
 */
export const CREATE_ORDER_OFFLINE = requestActions<ApiResponse<CreatedOfflineOrder>, Text>()(
  'CREATE_ORDER_OFFLINE',
);
export const GET_STATUS_PAYMENT_ORDER_OFFLINE = requestActions<boolean | undefined, Text>()(
  'GET_STATUS_PAYMENT_ORDER_OFFLINE',
);
export const FINISH_ORDER_OFFLINE = requestActions<unknown, Text>()('FINISH_ORDER_OFFLINE');
export const CANCEL_ORDER_OFFLINE = requestActions<unknown, Text>()('CANCEL_ORDER_OFFLINE');

/**
 * An edit of kind "first" brings a new entry; the others name an existing one by its index in the
 * cart.
 */
export const PRODUCT_SELECTED = createAction<CartChange>('PRODUCT_SELECTED');
/**
 * Carries complete entries, not edits.
 */
export const REPEAT_ORDER_PRODUCT_SELECTED = createAction<SelectedProduct[]>(
  'REPEAT_ORDER_PRODUCT_SELECTED',
);
export const DELETE_PRODUCT_SELECTED = createAction('DELETE_PRODUCT_SELECTED');
export const SET_BUYER = createAction<SaleBuyer>('SET_BUYER');

export const GET_PRODUK_DATA = createAction('GET_PRODUK_DATA');
