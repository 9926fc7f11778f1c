/*
 * Draws one favourite product as a ProductCard whose quantity is plain text, so only the buttons
 * change it. useCartEntry reads that quantity from the store and dispatches the changes.
 */
import { Text } from 'react-native';
import { useAppDispatch } from '../../../core/state/appState';
import { makeStyles } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';
import { setFavoriteProduct } from '../store/products';
import { ProductCard, useCartEntry } from './ProductCard';

/** A product of the favourites: its heart takes it off the list, and its stock alone is its limit. */
export function CardProduct({ data }: { data: ProductListItem }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const entry = useCartEntry(data);
  // The extra 'fav' sets this call apart from the picker's, which passes the product id alone.
  const unmark = () => dispatch(setFavoriteProduct({ product_id: data._id ?? '' }, 'fav'));
  return (
    <ProductCard
      product={data}
      entry={entry}
      isFull={entry.quantity === data.stock}
      onHeart={unmark}
    >
      <Text style={styles.quantity}>{entry.quantity}</Text>
    </ProductCard>
  );
}

/**
 * The minimum width keeps the buttons beside the number in place when it grows from 9 to 10.
 */
const useStyles = makeStyles((_, text) => ({
  quantity: { ...text.bold14, minWidth: 44, textAlign: 'center' },
}));
