import type { SelectedProduct } from '../../../services/types/offline';
import type { CartChange } from './types';

/** Makes one edit. A product has one entry; a place without an entry changes nothing. */
export function editCart(cart: SelectedProduct[], change: CartChange) {
  if (change.tipe === 'first') {
    const { product_id } = change.data;
    // A second press on "Tambah" comes before the card can show that the first one has worked.
    if (!cart.some((entry) => entry.product_id === product_id)) cart.push(change.data);
    return;
  }
  const entry = cart[change.index];
  if (!entry) return;
  const quantity = quantityAfter(change, entry.quantity);
  if (quantity > 0) entry.quantity = quantity;
  else cart.splice(change.index, 1);
}

function quantityAfter(change: Exclude<CartChange, { tipe: 'first' }>, quantity: number) {
  if (change.tipe === 'change') return change.quantity;
  if (change.tipe === 'add') return quantity + 1;
  return change.tipe === 'minus' ? quantity - 1 : 0;
}
