/*
 * Draws a single bullet: a dot and, beside it, text that may open with a bold title.
 */
import { Text, View } from 'react-native';
import { makeStyles, openSans } from '../../../foundation/theme';

/**
 * Only an undefined title is left out; an empty one still puts a space before the text.
 */
type PointProps = {
  /** In bold, before the text. */
  title?: string;
  description: string;
};

/** One point of a list. */
export function Point({ title, description }: PointProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text style={styles.text}>
        {title !== undefined && <Text style={styles.title}>{title} </Text>}
        {description}
      </Text>
    </View>
  );
}

/**
 * The dot's centre lies at 8 + 3 = 11, about half the line height of 21.
 */
const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 8 },
  // Level with the first line.
  dot: { width: 6, height: 6, marginTop: 8, borderRadius: 3, backgroundColor: c.text },
  text: { ...text.regular14, flex: 1, lineHeight: 21 },
  title: { fontFamily: openSans.bold },
}));
