/*
 * Lays out buttons that add rupiah notes and coins to an amount held by the caller. Each press
 * reports the new sum, and Reset reports 0.
 */
import { View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { rupiah } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';

/**
 * The first value of a row is also its React key, so no two rows may begin with the same one.
 */
const ROWS = [
  [100_000, 50_000],
  [20_000, 10_000],
  [5000, 2000],
];
const SMALLEST = [1000, 500];

type NotesProps = { received: number; onChange: (received: number) => void };

/** The notes and coins that a buyer hands over: each press adds one. */
export function Notes({ received, onChange }: NotesProps) {
  const styles = useStyles();
  // With 15_000 received, a press on 500 reports 15_500. The sum builds on the `received` of the
  // last render, so the caller has to pass each new amount back in.
  const note = (value: number) => (
    <ButtonMain
      key={value}
      inverse
      title={rupiah(value)}
      onPress={() => onChange(received + value)}
    />
  );
  return (
    <View style={styles.notes}>
      {ROWS.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map(note)}
        </View>
      ))}
      <View style={styles.row}>
        {SMALLEST.map(note)}
        <ButtonMain inverse title="Reset" disabled={received === 0} onPress={() => onChange(0)} />
      </View>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  notes: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
}));
