/*
 * Edits one line of the cart in a sheet. The quantity is a draft of its own, taken from the line
 * when the sheet mounts, and the cart hears of it only on saving. Saving and deleting follow the
 * same order: tell the caller, dispatch the change, close. Cancelling just closes and drops the
 * draft.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../components/buttons/ButtonIcon';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { ProductLine } from '../../../components/cards/ProductLine';
import { Sheet } from '../../../components/sheets/Sheet';
import { useAppDispatch } from '../../../core/state/appState';
import { IconDeleteCounter } from '../../../foundation/icons/controls';
import { makeStyles, row } from '../../../foundation/theme';
import type { SelectedProduct } from '../../../services/types/offline';
import { nameOf, unitPriceOf } from '../cart';
import { priceText } from '../money';
import { QuantityStepper } from '../parts/QuantityStepper';
import { mostOf, stockText } from '../stock';
import { changeEntry } from '../store/cart';

type ModalUbahProdukProps = {
  visible: boolean;
  /** The line of the cart. */
  data: SelectedProduct;
  onClose: () => void;
  /** Before the cart changes. */
  onSimpan: () => void;
  /**
   * Called before the entry leaves the cart, also when a quantity of 0 is saved.
   */
  onDelete: () => void;
};

/** Changes how many of a product are sold, or takes it out of the cart; in `WhileOpen`. */
export function ModalUbahProduk(props: ModalUbahProdukProps) {
  const { visible, data, onClose, onSimpan, onDelete } = props;
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // Rounded down, so that steps of one reach exactly 0. The state isn't updated when `data`
  // changes, which is why a new mount is needed for another line.
  const [quantity, setQuantity] = useState(Math.floor(data.quantity));
  // A line of a former sale comes without its product, whose stock nobody knows then.
  const product = data.data?.data;
  // There is no upper limit for a product that is always ready, nor for a line without its
  // product. Otherwise plus stops at the stock, and `>=` also stops it when the line already holds
  // more than is left.
  const isMost = product && !product.always_ready_stock && quantity >= mostOf(product);

  // The caller comes first because it must still find the entry in the cart to offer the way back.
  const remove = () => {
    onDelete();
    dispatch(changeEntry(data.product_id, { tipe: 'delete' }));
    onClose();
  };
  const save = () => {
    // Zero means deletion, not a line of no pieces. Returning here keeps `onSimpan` from reporting
    // a saved change as well.
    if (quantity === 0) return remove();
    onSimpan();
    dispatch(changeEntry(data.product_id, { tipe: 'change', quantity }));
    onClose();
  };
  // Without a product the stock text stays out, and the price is the one the former sale had.
  return (
    <Sheet
      visible={visible}
      title="Ubah Pesanan"
      onClose={onClose}
      footer={
        <>
          <ButtonIcon
            icon={<IconDeleteCounter />}
            onPress={remove}
            look="framed"
            label="Hapus dari keranjang"
          />
          <ButtonMain inverse title="Batal" onPress={onClose} />
          <ButtonMain title="Simpan" onPress={save} />
        </>
      }
    >
      <ProductLine picture={product?.product_image}>
        <Text style={styles.name}>{nameOf(data)}</Text>
        <Text style={styles.price}>{priceText(product?.price ?? unitPriceOf(data))}</Text>
      </ProductLine>
      <View style={styles.row}>
        <Text style={styles.stock}>{product && stockText(product, quantity)}</Text>
        <QuantityStepper
          onMinus={() => setQuantity(quantity - 1)}
          onPlus={() => setQuantity(quantity + 1)}
          isLeast={quantity === 0}
          isMost={Boolean(isMost)}
        >
          <Text style={styles.quantity}>{quantity}</Text>
        </QuantityStepper>
      </View>
    </Sheet>
  );
}

/**
 * The least width of the quantity keeps the stepper's buttons in place when it goes from 9 to 10.
 */
const useStyles = makeStyles((c, text) => ({
  name: text.semiBold14,
  price: text.bold14,
  row: { ...row, gap: 12, marginTop: 16 },
  stock: { ...text.regular12, flex: 1, color: c.textAshen },
  quantity: { ...text.bold14, minWidth: 44, textAlign: 'center' },
}));
