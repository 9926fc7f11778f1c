/*
 * Draws a product with its price, heart, stock and place in the cart, and holds the hook that ties
 * it to that cart. The caller runs useCartEntry and passes the result in as entry, since it also
 * needs the quantity for isFull and the children. Presses go through entry to the store and the
 * new quantity comes back through the selector, so the card keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ProductLine } from '../../../components/cards/ProductLine';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { IconDeleteCounter } from '../../../foundation/icons/controls';
import { IconFavActive, IconFavInActive2 } from '../../../foundation/icons/signs';
import { makeStyles, row } from '../../../foundation/theme';
import type { ProductListItem } from '../../../services/types/product';
import { priceText } from '../money';
import { QuantityStepper } from '../parts/QuantityStepper';
import { selectQuantityOf } from '../selectors';
import { mostOf, stockText } from '../stock';
import { changeEntry, handleAddProduct } from '../store/cart';

type ProductCardProps = {
  product: ProductListItem;
  entry: ReturnType<typeof useCartEntry>;
  /** No more of it may go into the cart. */
  isFull: boolean;
  /**
   * The heart shows product.is_favorite, so a press changes its look only once the caller's work
   * brings in a changed product.
   */
  onHeart: () => void;
  /** The quantity that is in the cart. */
  children: ReactNode;
};

/** A product of the pickers, with its place in the cart. */
export function ProductCard({ product, entry, isFull, onHeart, children }: ProductCardProps) {
  const styles = useStyles();
  // Quantity 0 offers "Tambah"; from 1 on, the delete button and the stepper take its place.
  const isSelected = entry.quantity > 0;
  const isMarked = product.is_favorite;
  // stockText allows for what the cart holds: a stock of 5 with 1 taken reads "Stock : 4", and a
  // stock of 1 with 2 taken reads "Stock : 0".
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <ProductLine picture={product.product_image}>
        <View style={styles.head}>
          <Text numberOfLines={2} style={styles.name}>
            {product.name}
          </Text>
          <ButtonIcon
            icon={isMarked ? <IconFavActive /> : <IconFavInActive2 />}
            onPress={onHeart}
            label={isMarked ? 'Hapus dari favorit' : 'Tambah ke favorit'}
          />
        </View>
        <Text style={styles.price}>{priceText(product.price_before_ppn)}</Text>
      </ProductLine>
      <View style={styles.foot}>
        <Text style={styles.stock}>{stockText(product, entry.quantity)}</Text>
        {isSelected ? (
          <>
            <ButtonIcon
              icon={<IconDeleteCounter />}
              onPress={entry.remove}
              look="square"
              label="Hapus dari keranjang"
            />
            <QuantityStepper onMinus={entry.minus} onPlus={entry.plus} isMost={isFull}>
              {children}
            </QuantityStepper>
          </>
        ) : (
          <ButtonMain
            inverse
            title="Tambah"
            onPress={entry.add}
            disabled={mostOf(product) === 0}
            customStylesTouchable={styles.add}
          />
        )}
      </View>
    </View>
  );
}

/** How many of a product are in the cart, and what changes that. */
export function useCartEntry(product: ProductListItem) {
  const product_id = product._id ?? '';
  const dispatch = useAppDispatch();
  // The entry that the first press creates: one piece, with the product itself kept along under
  // data.data.
  const first = { product_id, quantity: 1, data: { data: product } };
  // The selector is made for this one id, so a press on one card doesn't redraw the others.
  const quantity = useAppSelector(selectQuantityOf(product_id));
  // Shared by the delete button and by minus at the last piece.
  const remove = () => dispatch(changeEntry(product_id, { tipe: 'delete' }));
  return {
    quantity,
    // For a product that isn't in the cart yet; the other changes are offered once it is.
    add: () => dispatch(handleAddProduct({ tipe: 'first', data: first })),
    plus: () => dispatch(changeEntry(product_id, { tipe: 'add' })),
    // From 3 it goes to 2, but from 1 the entry is deleted, so minus leaves no entry of zero
    // pieces behind.
    minus: () => {
      if (quantity > 1) dispatch(changeEntry(product_id, { tipe: 'minus' }));
      else remove();
    },
    remove,
    // Replaces the quantity instead of adding to it. The limit is kept by the caller: with 5 left,
    // QuantityInput turns a typed 9 into 5 before it gets here.
    change: (next: number) => dispatch(changeEntry(product_id, { tipe: 'change', quantity: next })),
  };
}

/**
 * The stock text takes the spare width, while "Tambah" is kept from growing and stays at its own
 * width, at least 132.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 12 },
  selected: { borderColor: c.secondary },
  head: { flexDirection: 'row', gap: 12 },
  name: { ...text.semiBold14, flex: 1 },
  price: text.bold14,
  foot: { ...row, gap: 4, minHeight: 44 },
  stock: { ...text.regular12, flex: 1, color: c.textAshen },
  add: { flexGrow: 0, flexBasis: 'auto', minWidth: 132 },
}));
