/*
 * Draws one record as a card from optional parts: a head, the children, the facts and a button at
 * the foot. It keeps no state, and presses go straight to the caller's callbacks. The head needs a
 * title, a status or `onMore`; a line or a mark alone doesn't bring it up.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { IconKebab } from '../../foundation/icons';
import { makeStyles } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonMain } from '../buttons/ButtonMain';

type RegisterCardProps = {
  title?: ReactNode;
  /** Under the title, with dots between them. */
  line?: readonly (string | number | undefined)[];
  /** After that: what a change waits for. */
  mark?: ReactNode;
  /** At the right: the record's state. */
  status?: ReactNode;
  /** Of the dots, which show only with it. */
  onMore?: () => void;
  /**
   * Each label is a React key, so no two in one card may be alike. The value is put inside a
   * `Text`.
   */
  facts?: readonly (readonly [label: string, value: ReactNode])[];
  /** A button across the card's foot. */
  button?: { text: string; onPress: () => void };
  children?: ReactNode;
};

/** One record of a register. */
export function RegisterCard(props: RegisterCardProps) {
  // Falsy parts of `line` are dropped before joining, so ['A', undefined, 'B'] gives 'A • B'
  // without a stray dot; a 0 is dropped too.
  const { title, line = [], mark, status, onMore, facts = [], button, children } = props;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {Boolean(title || status || onMore) && (
        <View style={styles.head}>
          <View style={styles.names}>
            <Text style={styles.title}>{title}</Text>
            {line.length > 0 && (
              <Text style={styles.label}>{line.filter(Boolean).join(' • ')}</Text>
            )}
            {mark}
          </View>
          {status}
          {onMore && (
            <ButtonIcon
              icon={<IconKebab width={20} height={20} />}
              onPress={onMore}
              label="Pilihan"
            />
          )}
        </View>
      )}
      {children}
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      {button && <ButtonMain inverse title={button.text} onPress={button.onPress} />}
    </View>
  );
}

/**
 * `names` takes the width that the status and the dots leave, which keeps those at the right edge.
 * `value` may shrink, so a long one wraps instead of running out of the card.
 */
const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, gap: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  names: { flex: 1, gap: 4 },
  title: text.semiBold14,
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: text.regular12,
  value: { ...text.semiBold12, flexShrink: 1, textAlign: 'right' },
}));
