/*
 * Lays out one label, a colon and a value in a row.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../../foundation/theme';

type LineProps = {
  label: string;
  /**
   * Without a value the label and colon still show, so the row keeps its place.
   */
  value: string | undefined;
  /** For short labels. */
  isNarrow?: boolean;
};

/** "Label : value", with all values of a block under one another. */
export function Line({ label, value, isNarrow = false }: LineProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={[styles.text, isNarrow ? styles.narrow : styles.wide]}>{label}</Text>
      <Text style={styles.text}>:</Text>
      <Text style={[styles.text, styles.value]}>{value}</Text>
    </View>
  );
}

/**
 * Fixed label widths line up the colons. Rows of one block must therefore agree on isNarrow.
 */
const useStyles = makeStyles((_, text) => ({
  row: { flexDirection: 'row', gap: 8 },
  text: { ...text.regular12, lineHeight: 18 },
  wide: { width: 130 },
  narrow: { width: 50 },
  value: { flex: 1 },
}));
