/*
 * Draws one billed order as a pressable row, with its number and date at the start and its fee at
 * the end.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { formatDate } from '../../../foundation/dates';
import { setCurrency } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';

type ListTransactionFeeProps = {
  title?: string;
  date?: string;
  total: number;
  onPress: () => void;
};

/** An order and what it has cost in fees. */
export function ListTransactionFee({ title, date, total, onPress }: ListTransactionFeeProps) {
  const styles = useStyles();
  // Title falls back to a dash when empty or missing. The total must already be a number; it is
  // formatted here and prefixed with Rp.
  return (
    <Press style={styles.row} onPress={onPress}>
      <View style={styles.start}>
        <Text style={styles.title}>{title || '-'}</Text>
        <Text style={styles.muted}>{formatDate(date, 'DD MMMM YYYY')}</Text>
      </View>
      <View style={styles.end}>
        <Text style={styles.muted}>Total</Text>
        <Text style={styles.title}>{`Rp${setCurrency(total)}`}</Text>
      </View>
    </Press>
  );
}

/**
 * The two columns share the width 3 to 2: of 200 points left after padding and gap, 120 go to the
 * title and 80 to the total.
 */
const useStyles = makeStyles((c, text) => ({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
  },
  start: { flex: 3, gap: 2 },
  end: { flex: 2, alignItems: 'flex-end', gap: 2 },
  title: text.bold14,
  muted: { ...text.regular12, color: c.textAshen },
}));
