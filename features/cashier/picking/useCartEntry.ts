/*
 * Ties one product to the cart: it selects the quantity from the store and wraps each change in a
 * dispatch bound to the product's id, so callers pass no id.
 */
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import type { ProductListItem } from '../../../services/types/product';
import { selectQuantityOf } from '../selectors';
import { changeEntry, handleAddProduct } from '../store/cart';

/** How many of a product are in the cart, and what changes that. */
export function useCartEntry(product: ProductListItem) {
  const product_id = product._id ?? '';
  const dispatch = useAppDispatch();
  // Built for add alone, since the other changes send just the id and what to do.
  const first = { product_id, quantity: 1, data: { data: product } };
  return {
    quantity: useAppSelector(selectQuantityOf(product_id)),
    add: () => dispatch(handleAddProduct({ tipe: 'first', data: first })),
    plus: () => dispatch(changeEntry(product_id, { tipe: 'add' })),
    minus: () => dispatch(changeEntry(product_id, { tipe: 'minus' })),
    remove: () => dispatch(changeEntry(product_id, { tipe: 'delete' })),
    // Sets the quantity outright, where plus and minus go by steps.
    change: (quantity: number) => dispatch(changeEntry(product_id, { tipe: 'change', quantity })),
  };
}
