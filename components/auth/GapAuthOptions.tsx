/*
 * Draws the word 'atau' between two thin lines.
 */
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';

/** Separates two ways to sign in. */
export function GapAuthOptions() {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text style={styles.text}>atau</Text>
      <View style={styles.line} />
    </View>
  );
}

/**
 * The lines share what the word and two gaps of 12 leave: with 300 in all and a word of 40, each
 * gets 118.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 12, width: '100%' },
  line: { flex: 1, height: 1, backgroundColor: c.border },
  text: { ...text.regular12, color: c.textInactive },
}));
