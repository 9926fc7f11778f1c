/*
 * Draws two titled lists of points, the tax cases above their legal sources, for the screens that
 * explain income taxes. The texts come in as props; both lists go through `Points`, so they look
 * the same.
 */
import { Text, View } from 'react-native';
import { disc, makeStyles, openSans } from '../../../foundation/theme';

/**
 * The description also serves as the key of its row, so it must be unique within a list. An empty
 * title is left out together with the space after it.
 */
type Point = { title?: string; description: string };
type ClassificationProps = { cases: readonly Point[]; sources: readonly Point[] };

/** What the income taxes distinguish, and the regulations that say so. */
export function Classification({ cases, sources }: ClassificationProps) {
  return (
    <>
      <Points title="Berikut informasi klasifikasi PPh yang berlaku:" points={cases} />
      <Points title="Sumber peraturan perundangan:" points={sources} />
    </>
  );
}

function Points({ title, points }: { title: string; points: readonly Point[] }) {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      <Text style={styles.text}>{title}</Text>
      {points.map((point) => (
        <View key={point.description} style={styles.row}>
          <View style={styles.dot} />
          <Text style={[styles.text, styles.point]}>
            {Boolean(point.title) && <Text style={styles.title}>{point.title} </Text>}
            {point.description}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` makes a long text wrap beside its dot.
 */
const useStyles = makeStyles((c, text) => ({
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  // Level with the first line.
  dot: { ...disc(6), marginTop: 8, backgroundColor: c.text },
  text: { ...text.regular14, lineHeight: 21 },
  point: { flex: 1 },
  title: { fontFamily: openSans.bold },
}));
