/*
 * Formats a courier's price in rupiah and, when an earlier price differs, puts that one struck
 * through above it. Without a price it renders nothing, so callers need no check of their own.
 */
import { Text, View } from 'react-native';
import { IconDiscount } from '../../foundation/icons';
import { setCurrency } from '../../foundation/money';
import { makeStyles, openSans, row, useColors } from '../../foundation/theme';

type CourierPriceProps = {
  price?: number | null;
  /** Struck through when it differs. */
  before?: number | null;
  /** Before the price. */
  label?: string;
};

/** What a courier costs, with the price that a voucher has reduced. */
export function CourierPrice({ price, before, label }: CourierPriceProps) {
  // The hooks stand before the early return, as React needs them to run in the same order on each
  // render.
  const { textDisabled } = useColors();
  const styles = useStyles();
  // Only a missing price hides the block; a price of 0 is still shown. Further down, a missing
  // `before` falls back to `price` and so equals it: 9000 with `before` 12000 gives two lines,
  // 9000 with null gives one.
  if (price === undefined || price === null) return null;
  return (
    <View style={styles.prices}>
      {(before ?? price) !== price && (
        <View style={styles.row}>
          <IconDiscount width={14} height={14} color={textDisabled} />
          <Text style={styles.before}>{`Rp${setCurrency(before)}`}</Text>
        </View>
      )}
      <Text style={styles.price}>
        {label}
        <Text style={styles.strong}>{`Rp${setCurrency(price)}`}</Text>
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  prices: { flexShrink: 0, alignItems: 'flex-end' },
  row: { ...row, gap: 4 },
  before: { ...text.regular12, color: c.textDisabled, textDecorationLine: 'line-through' },
  price: text.regular14,
  strong: { fontFamily: openSans.bold },
}));
