import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { makeStyles, ubuntu } from '../../../foundation/theme';

/** A label and its value, or what takes the value's place. */
export function RowDetail(props: { label: string; value?: string; children?: ReactNode }) {
  const { label, value, children } = props;
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.end}>{children ?? <Text style={styles.value}>{value}</Text>}</View>
    </View>
  );
}

/** Without `onPress` it only looks like a link. */
export function LinkText({ onPress, children }: { onPress?: () => void; children: string }) {
  const styles = useStyles();
  const text = <Text style={styles.link}>{children}</Text>;
  if (!onPress) return text;
  return (
    <Press isSmall role="link" style={styles.press} onPress={onPress} aria-label={children}>
      {text}
    </Press>
  );
}

// One line height for both fonts, or their baselines would differ.
const lineHeight = 20;

const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row' },
  label: {
    flex: 2,
    paddingRight: 16,
    fontFamily: ubuntu.medium,
    fontSize: 14,
    lineHeight,
    color: c.text,
  },
  end: { flex: 3 },
  value: { fontFamily: ubuntu.regular, fontSize: 14, lineHeight, color: c.text },
  press: { alignSelf: 'flex-start' },
  link: {
    ...text.bold14,
    lineHeight,
    color: c.secondary,
    textDecorationLine: 'underline',
    textDecorationStyle: 'dotted',
  },
}));
