import {
  DELETE_PRODUCT_SELECTED,
  PRODUCT_SELECTED,
  REPEAT_ORDER_PRODUCT_SELECTED,
} from './actionTypes';

/** One edit of the cart; no limit of the stock applies here. */
export const handleAddProduct = PRODUCT_SELECTED;
/** Puts a former sale's lines into the cart, in place of what it holds. */
export const ulangiTransaksi = REPEAT_ORDER_PRODUCT_SELECTED;
/** Empties the cart. */
export const clearProductSelected = DELETE_PRODUCT_SELECTED;
export const deleteProductSelected = DELETE_PRODUCT_SELECTED;
