/*
 * Lists the favourite products and lets them be put into the cart. usePicker joins the stored rows
 * and their paginator with the request that fills them, PickerPage draws the page around them, and
 * each row becomes a CardProduct. The rows live in the store, so a heart pressed on a card reaches
 * the list through dispatch, without a callback to the screen.
 */
import { Text } from 'react-native';
import { EmptyList } from '../../../components/list/EmptyList';
import { NoneFound } from '../../../components/list/NoneFound';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IconFavActive } from '../../../foundation/icons/signs';
import { ImageProdukEmpty } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';
import { mostOf } from '../stock';
import { getListFavoriteProduct, setFavoriteProduct } from '../store/products';
import { PickerPage } from './PickerPage';
import { ProductCard, useCartEntry } from './ProductCard';
import { usePicker } from './usePicker';

/** The products that the seller has marked: what is sold every day. */
export function FavoriteProduct() {
  const dispatch = useAppDispatch();
  // Rows, paginator and load must belong to the same list, because the paginator decides whether
  // load is asked for a next page.
  const picker = usePicker({
    rows: useAppSelector((state) => state.vornaKasir.productFavorite),
    paginator: useAppSelector((state) => state.vornaKasir.paginatorFavProduk),
    // usePicker chooses the type: 'next' for a further page, 'search' with a keyword, 'init'
    // without one.
    load: (query, type) => dispatch(getListFavoriteProduct(query, type)),
  });
  // No rows can mean two things: with a keyword nothing matched, without one nothing is marked
  // yet.
  return (
    <PickerPage
      picker={picker}
      favorites={{ Icon: <IconFavActive />, iconLabel: 'Produk favorit' }}
      renderCard={(product) => <CardProduct data={product} />}
      empty={
        picker.isSearching ? (
          <NoneFound what="Produk" />
        ) : (
          <EmptyList picture={ImageProdukEmpty} title="Belum ada produk favorit" />
        )
      }
    />
  );
}

/** A product of the favourites: its heart takes it off the list, and its quantity isn't typed. */
function CardProduct({ data }: { data: ProductListItem }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const entry = useCartEntry(data);
  const unmark = () => dispatch(setFavoriteProduct({ product_id: data._id ?? '' }, 'fav'));
  return (
    <ProductCard
      product={data}
      entry={entry}
      isFull={entry.quantity >= mostOf(data)}
      onHeart={unmark}
    >
      <Text style={styles.quantity}>{entry.quantity}</Text>
    </ProductCard>
  );
}

const useStyles = makeStyles((_, text) => ({
  quantity: { ...text.bold14, minWidth: 44, textAlign: 'center' },
}));
