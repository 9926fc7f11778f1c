/*
 * Draws one line of the cart with its quantity, name, line total and unit price, and hands the
 * entry back when its button is pressed.
 */
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { makeStyles } from '../../../foundation/theme';
import type { SelectedProduct } from '../../../services/types/offline';
import { lineTotalOf, nameOf, unitPriceOf } from '../cart';
import { priceText } from '../money';

/**
 * `onEdit` gets the whole entry, not just its id, so the caller can open an editor on it directly.
 */
type CartLineProps = { entry: SelectedProduct; onEdit: (entry: SelectedProduct) => void };

/**
 * The total is rounded down to whole rupiah by `lineTotalOf`, the same amount that `totalOf` adds
 * up: three pieces at 1250.5 count as 3751.
 */
export function CartLine({ entry, onEdit }: CartLineProps) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Text style={styles.quantity}>{`${entry.quantity}x`}</Text>
      <View style={styles.product}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {nameOf(entry)}
          </Text>
          <Text style={styles.total}>{priceText(lineTotalOf(entry))}</Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.price}>{priceText(unitPriceOf(entry))}</Text>
          <ButtonText title="Ubah" onPress={() => onEdit(entry)} />
        </View>
      </View>
    </View>
  );
}

/**
 * The name takes the width that is left and is cut to one line, so a long one can't push the total
 * out.
 */
const useStyles = makeStyles((c, text) => ({
  line: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: c.border,
  },
  quantity: { ...text.bold14, minWidth: 28 },
  product: { flex: 1, gap: 8 },
  name: { ...text.regular14, flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  price: { ...text.regular12, color: c.textAshen },
  total: text.bold14,
}));
