/*
 * Draws one product of the picker as a ProductCard with a typed quantity inside. useCartEntry
 * supplies the quantity in the cart and the ways to change it, and mostOf supplies the ceiling.
 * The stepper and the field get the same two numbers, so both stop at the same limit.
 */
import { useAppDispatch } from '../../../core/state/appState';
import type { ProductListItem } from '../../../services/types/product';
import { mostOf } from '../stock';
import { setFavoriteProduct } from '../store/products';
import { ProductCard, useCartEntry } from './ProductCard';
import { QuantityInput } from './QuantityInput';

type CardPilihProdukProps = { item: ProductListItem; onRefresh: () => void };

/** A product of the picker. */
export function CardPilihProduk({ item, onRefresh }: CardPilihProdukProps) {
  const dispatch = useAppDispatch();
  const entry = useCartEntry(item);
  const most = mostOf(item);
  const turnMark = () => {
    void dispatch(setFavoriteProduct({ product_id: item._id ?? '' }));
    onRefresh();
  };
  return (
    <ProductCard product={item} entry={entry} isFull={entry.quantity >= most} onHeart={turnMark}>
      <QuantityInput quantity={entry.quantity} most={most} onChange={entry.change} />
    </ProductCard>
  );
}
