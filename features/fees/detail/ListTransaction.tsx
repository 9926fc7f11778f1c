/*
 * Lays out one sum as a label, an optional note beneath it and the value at the end of the row.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';

type ListTransactionProps = { label: string; notes?: string; value: string | number };

/** One line of the invoice's sums. */
export function ListTransaction({ label, notes, value }: ListTransactionProps) {
  const styles = useStyles();
  // Only undefined hides the note. A value of 0 is shown as 0, since it is rendered without a
  // check.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        {notes !== undefined && <Text style={styles.notes}>{notes}</Text>}
      </View>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  label: text.regular14,
  notes: { ...text.regular10, fontStyle: 'italic', color: c.textAshen },
  value: text.bold14,
}));
