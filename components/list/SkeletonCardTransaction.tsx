import { View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { Bone } from './Bone';

export function SkeletonCardTransaction() {
  const styles = useStyles();
  const row = (
    <View style={styles.row}>
      <Bone style={styles.middle} />
      <Bone style={styles.short} />
    </View>
  );
  return (
    <View role="progressbar" aria-label="Memuat" style={styles.card}>
      <Bone style={styles.header} />
      {row}
      <View style={styles.line} />
      <Bone style={styles.middle} />
      <Bone style={styles.header} />
      {row}
      <View style={styles.button}>
        <Bone style={styles.short} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, _text, card) => ({
  card: { ...card, gap: 14, padding: 16 },
  header: { width: '70%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  short: { width: 72 },
  middle: { width: 130 },
  line: { height: 1, backgroundColor: c.border },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: c.secondary,
  },
}));
