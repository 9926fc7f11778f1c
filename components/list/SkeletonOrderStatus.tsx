/*
 * Outlines a block of paired texts, with a thin line between two equal rows. WrapperLoadList falls
 * back on it for types other than "transaction-list".
 */
import { View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Bone } from './Bone';

export function SkeletonOrderStatus() {
  const styles = useStyles();
  // Held once and used on both sides of the line, which keeps the rows alike.
  const row = (
    <View style={styles.row}>
      <Bone style={styles.middle} />
      <Bone style={styles.short} />
    </View>
  );
  return (
    <View role="progressbar" aria-label="Memuat" style={styles.block}>
      <Bone style={styles.short} />
      {row}
      <View style={styles.line} />
      {row}
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  block: { gap: 12, width: '100%', padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  short: { width: 80 },
  middle: { width: 140 },
  line: { height: 1, backgroundColor: c.border },
}));
