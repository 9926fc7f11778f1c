/*
 * Draws a fixed picture of a timeline: two titles, a line between two rings, and two times below.
 * It takes no props and its texts are constant. From Friday 14.35 to Thursday 14.35 is four
 * working days, as the weekend doesn't count.
 */
import { Text, View } from 'react-native';
import { disc, makeStyles, openSans, row } from '../../foundation/theme';

/** The example of an order that is cancelled after its four working days. */
export function CardTimeline() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={[styles.title, styles.start]}>{'Pesanan\nmasuk'}</Text>
        <Text style={[styles.title, styles.end]}>{'Dibatalkan\nOtomatis'}</Text>
      </View>
      <View style={styles.line}>
        <View style={styles.ring} />
        <View style={styles.bar} />
        <View style={[styles.ring, styles.lastRing]} />
      </View>
      <View style={styles.row}>
        <Text style={styles.time}>Jumat 14.35</Text>
        <Text style={[styles.time, styles.end]}>Kamis 14.35</Text>
      </View>
    </View>
  );
}

/**
 * The bar stretches between the two rings, whatever the card's width. `lastRing` and `end` share
 * the danger colour, so the cancelled end matches its title and time.
 */
const useStyles = makeStyles((c, text) => ({
  card: { gap: 8, width: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { fontFamily: openSans.bold, fontSize: 12 },
  start: { color: c.secondary },
  end: { color: c.danger, textAlign: 'right' },
  time: text.regular12,
  line: row,
  ring: { ...disc(14), borderWidth: 3, borderColor: c.secondary, backgroundColor: c.container },
  lastRing: { borderColor: c.danger },
  bar: { flex: 1, height: 3, backgroundColor: c.secondary },
}));
