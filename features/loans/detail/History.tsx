/*
 * Lists a loan's stages in a table of two columns, time and status, one row for each pair and in
 * the order given.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../../foundation/theme';
import type { Row } from './readLoan';

/** When the loan reached which stage. */
export function History({ stages }: { stages: readonly Row[] }) {
  // Rows have their index as key, since two stages may show the same text.
  const styles = useStyles();
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.header]}>
        <Text style={styles.cell}>Waktu</Text>
        <Text style={styles.cell}>Status</Text>
      </View>
      {stages.map(([time, stage], index) => (
        <View key={index} style={styles.row}>
          <Text style={styles.cell}>{time}</Text>
          <Text style={styles.cell}>{stage}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Each cell has flex 1, so header and rows keep equal columns.
 */
const useStyles = makeStyles((c, text) => ({
  table: { gap: 12 },
  row: { flexDirection: 'row' },
  header: { paddingBottom: 8, borderBottomWidth: 1, borderColor: c.border },
  cell: { ...text.bold14, flex: 1, textAlign: 'center', color: c.textInactive },
}));
