/*
 * Draws the outline of an order card out of bones, with thin lines between its parts and an empty
 * frame for the button. WrapperLoadList shows it for the type "transaction-list" when it is given
 * no other skeleton.
 */
import { View } from 'react-native';
import { makeStyles, outlined } from '../../foundation/theme';
import { Bone } from './Bone';

/** As high as the card of a new order. */
export function SkeletonCardTransaction() {
  const styles = useStyles();
  // One element, placed twice below: React mounts a separate copy at each place.
  const amount = (
    <View style={styles.amount}>
      <Bone style={styles.middle} />
      <Bone style={styles.short} />
    </View>
  );
  return (
    <View role="progressbar" aria-label="Memuat" style={styles.card}>
      <Bone style={styles.status} />
      <Bone style={styles.middle} />
      <Bone style={styles.long} />
      <View style={styles.line} />
      <View style={styles.product}>
        <Bone style={styles.picture} />
        <View style={styles.texts}>
          <Bone style={styles.long} />
          <Bone style={styles.short} />
          {amount}
          {amount}
        </View>
      </View>
      <View style={[styles.line, styles.wide]} />
      <View style={styles.button} />
    </View>
  );
}

/**
 * The margin of -12 in `wide` cancels the card's padding of 12, so the two have to change
 * together.
 */
const useStyles = makeStyles((c, _text, card) => ({
  card: { ...card, gap: 6, padding: 12 },
  status: { width: 96, height: 22 },
  short: { width: 64, height: 12 },
  middle: { width: 110, height: 12 },
  long: { width: '70%', height: 12 },
  line: { height: 1, backgroundColor: c.border },
  /** From edge to edge. */
  wide: { marginHorizontal: -12, marginVertical: 6 },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 52, height: 52, borderRadius: 8 },
  texts: { flex: 1, gap: 6 },
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { ...outlined(c), height: 44, borderRadius: 5 },
}));
