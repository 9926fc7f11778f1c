/*
 * Supplies the card and the row of label and amount from which the payment pages are built.
 * Amounts arrive as finished text; nothing is calculated or formatted here.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../../foundation/theme';

/**
 * Without a `title` the heading is left out altogether, so it takes up no gap in the card.
 */
export function PaymentCard({ title, children }: { title?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {title !== undefined && <Text style={styles.title}>{title}</Text>}
      {children}
    </View>
  );
}

type AmountRowProps = { label: string; value?: string; children?: ReactNode };

/** An amount by its name; `children` take the place of its text. */
export function AmountRow({ label, value, children }: AmountRowProps) {
  const styles = useStyles();
  // `??` falls back to `value` only for null or undefined: a child of `false` would still take its
  // place and leave the row without an amount.
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {children ?? <Text style={styles.value}>{value}</Text>}
    </View>
  );
}

const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  title: text.bold14,
  row: { ...row, gap: 12 },
  label: { ...text.regular14, flex: 1 },
  value: { ...text.bold14, flexShrink: 1, textAlign: 'right' },
}));
