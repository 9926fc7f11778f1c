/*
 * Draws grey placeholders in the rough shape of the order page, for the time in which no order can
 * be shown. It needs no data, and the label on the outer view tells screen readers that something
 * is loading.
 */
import { View } from 'react-native';
import { Bone } from '../../../components/list/Bone';
import { lineAbove, makeStyles, row } from '../../../foundation/theme';

/**
 * Eight rows of label and amount; the numbers serve only as keys.
 */
const AMOUNTS = [0, 1, 2, 3, 4, 5, 6, 7];

/** The order's page before the order is there: its status, a product, what is paid. */
export function OrderBones() {
  const styles = useStyles();
  return (
    <View role="progressbar" aria-label="Memuat">
      <View style={styles.section}>
        <Bone style={styles.status} />
        <Bone style={styles.long} />
        <Bone style={styles.long} />
      </View>
      <View style={[styles.section, styles.line]}>
        <Bone style={styles.title} />
        <View style={styles.product}>
          <Bone style={styles.picture} />
          <View style={styles.texts}>
            <Bone style={styles.short} />
            <Bone style={styles.long} />
            <Bone style={styles.short} />
          </View>
        </View>
      </View>
      <View style={[styles.section, styles.line]}>
        <Bone style={styles.title} />
        {AMOUNTS.map((amount) => (
          <View key={amount} style={styles.amount}>
            <Bone style={styles.title} />
            <Bone style={styles.short} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `amount` takes back the margin that `title` brings along. Between the titles of two rows that
 * leaves 3 - 3 + 12 - 3 + 3 = 12, the section's plain gap; without the -3 it would be 18.
 */
const useStyles = makeStyles((c) => ({
  section: { gap: 12, padding: 16 },
  line: lineAbove(c),
  status: { width: 160, height: 28 },
  title: { width: 130, marginVertical: 3 },
  short: { width: 80 },
  long: { width: '60%', marginVertical: 3 },
  product: { flexDirection: 'row', gap: 12, minHeight: 85 },
  picture: { width: 75, height: 75, borderRadius: 8 },
  texts: { flex: 1, gap: 8 },
  amount: { ...row, justifyContent: 'space-between', marginVertical: -3 },
}));
