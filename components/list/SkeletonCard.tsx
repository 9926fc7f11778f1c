import { View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { Bone } from './Bone';

/** A card as most lists have it, while they load: its name and state, a picture, two lines. */
export function SkeletonCard() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Bone style={styles.name} />
        <Bone style={styles.state} />
      </View>
      <View style={styles.row}>
        <Bone style={styles.picture} />
        <View style={styles.lines}>
          <Bone />
          <Bone style={styles.short} />
        </View>
      </View>
    </View>
  );
}

const useStyles = makeStyles((_c, _text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  row: { ...row, gap: 12 },
  name: { flex: 1, marginRight: '20%' },
  state: { width: 64, height: 20 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  lines: { flex: 1, gap: 8 },
  short: { width: '60%' },
}));
