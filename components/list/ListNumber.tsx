/*
 * Sets a number and its text side by side, the text taking the width that is left.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';

type ListNumberProps = { number?: number | string; value?: ReactNode };

/** One step of an explanation; wrapped lines stay clear of the number. */
export function ListNumber({ number, value }: ListNumberProps) {
  const styles = useStyles();
  // 3 gives the prefix "3. ", while 0, an empty string or no number at all leaves the prefix out.
  return (
    <View style={styles.row}>
      {Boolean(number) && <Text style={styles.text}>{`${number}. `}</Text>}
      <Text style={[styles.text, styles.value]}>{value}</Text>
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { ...text.regular14, lineHeight: 21 },
  value: { flex: 1 },
}));
