import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles, openSans } from '../../foundation/theme';

type ListNumberProps = { number?: number | string; value?: ReactNode };

/** One step of an explanation; wrapped lines stay clear of the number. */
export function ListNumber({ number, value }: ListNumberProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {Boolean(number) && <Text style={styles.text}>{`${number}. `}</Text>}
      <Text style={[styles.text, styles.value]}>{value}</Text>
    </View>
  );
}

const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { fontFamily: openSans.regular, fontSize: 14, lineHeight: 21, color: c.text },
  value: { flex: 1 },
}));
