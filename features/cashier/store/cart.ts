import type { Thunk } from '../../../core/state/appState';
import type { OfflineOrderRequest } from '../../../services/types/offline';
import { isCartOf } from '../cart';
import {
  DELETE_PRODUCT_SELECTED,
  PRODUCT_SELECTED,
  REPEAT_ORDER_PRODUCT_SELECTED,
} from './actionTypes';
import type { EntryChange } from './types';

/** One edit of the cart; no limit of the stock applies here. */
export const handleAddProduct = PRODUCT_SELECTED;
/** Puts a former sale's lines into the cart, in place of what it holds. */
export const ulangiTransaksi = REPEAT_ORDER_PRODUCT_SELECTED;
/** Empties the cart. */
export const clearProductSelected = DELETE_PRODUCT_SELECTED;
export const deleteProductSelected = DELETE_PRODUCT_SELECTED;

/** Empties the cart after its sale, unless the next one has begun meanwhile. */
export const clearSold =
  (items: OfflineOrderRequest['product_items']): Thunk =>
  (dispatch, getState) => {
    if (isCartOf(items, getState().vornaKasir.productSelected)) dispatch(deleteProductSelected());
  };

/** Edits the entry of a product, wherever it is in the cart by now. */
export const changeEntry =
  (product_id: string, change: EntryChange): Thunk =>
  (dispatch, getState) => {
    const { productSelected } = getState().vornaKasir;
    const index = productSelected.findIndex((entry) => entry.product_id === product_id);
    dispatch(handleAddProduct({ ...change, index }));
  };
