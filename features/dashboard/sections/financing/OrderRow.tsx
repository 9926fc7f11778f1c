/*
 * Shows one order as a pressable row with its number and total, and hands the whole order back to
 * `onPress`, so the caller needs no lookup.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { IconChevronRight } from '../../../../foundation/icons';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles, outlined, row } from '../../../../foundation/theme';
import type { AvailableLoan } from '../../../../services/types/loan';

type OrderRowProps = { order: AvailableLoan; onPress: (order: AvailableLoan) => void };

/**
 * A missing total is shown as 0, while the number is cut to one line.
 */
export function OrderRow({ order, onPress }: OrderRowProps) {
  const styles = useStyles();
  return (
    <Press style={styles.row} onPress={() => onPress(order)}>
      <View style={styles.texts}>
        <View style={styles.number}>
          <Text style={styles.label}>No.Transaksi</Text>
          <Text style={styles.value} numberOfLines={1}>
            {order.vso}
          </Text>
        </View>
        <View style={styles.amount}>
          <Text style={styles.label}>Total Transaksi</Text>
          <Text style={styles.value}>{`Rp${setCurrency(order.grand_total ?? 0)}`}</Text>
        </View>
      </View>
      <IconChevronRight width={18} height={18} />
    </Press>
  );
}

/**
 * The 62 is a minimum, so a row can grow when its texts wrap. `number` takes the spare width,
 * which pushes the amount to the right edge, and its `maxWidth` keeps a long number inside the
 * row.
 */
const useStyles = makeStyles((c, text) => ({
  row: {
    ...row,
    ...outlined(c),
    gap: 12,
    minHeight: 62,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  // With large letters one is above the other.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  number: { flexGrow: 1, maxWidth: '100%' },
  amount: { alignItems: 'flex-end' },
  label: { ...text.regular11, lineHeight: 18, color: c.textAshen },
  value: { ...text.semiBold13, lineHeight: 20 },
}));
