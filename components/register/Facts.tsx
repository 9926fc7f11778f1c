/*
 * Turns a record's review state and the caller's facts into one column of label and value rows.
 * The review's rows are built on each render but join the list only when `approval_status` is
 * truthy, so an empty entry leaves just the caller's facts.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import { ChangePill, OldValue, StatusPill } from './pills';
import type { Entry, Fact } from './register.types';

type FactsProps = {
  reviewed: Entry;
  /** Said where no change waits. */
  unchanged?: string;
  /**
   * Labels are the React keys, so they must differ from one another, and from 'Status' and 'Tipe
   * Perubahan' where the review's rows show.
   */
  facts: Fact[];
};

/** The lines of a record's detail. Those of its review come first. */
export function Facts({ reviewed, unchanged, facts }: FactsProps) {
  const styles = useStyles();
  const { approval_status, changes } = reviewed;
  const review: Fact[] = [
    { label: 'Status', value: <StatusPill {...reviewed} /> },
    {
      label: 'Tipe Perubahan',
      value: changes?.desc ? <ChangePill changes={changes} /> : unchanged,
    },
  ];
  return (
    <View style={styles.facts}>
      {[...(approval_status ? review : []), ...facts].map(({ label, value, before }) => (
        <View key={label} style={styles.fact}>
          <Text style={styles.label}>{label}</Text>
          <View style={styles.values}>
            {isPlain(value) ? <Text style={styles.value}>{value}</Text> : value}
            {Boolean(before) && <OldValue>{before}</OldValue>}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * React Native allows bare text only inside a `Text`, so strings and numbers get wrapped; other
 * nodes go in as they are.
 */
const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';

const useStyles = makeStyles((_, text) => ({
  facts: { gap: 16 },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...text.regular12, flexShrink: 0 },
  values: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
  value: { ...text.semiBold12, textAlign: 'right' },
}));
