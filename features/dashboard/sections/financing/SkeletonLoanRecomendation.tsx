/*
 * Draws three placeholder rows with two columns of bars each, and presents them as one progress
 * indicator.
 */
import { View } from 'react-native';
import { SkeletonTextLoader } from '../../../../components/dashboard/SkeletonTextLoader';
import { makeStyles, outlined, row } from '../../../../foundation/theme';

/** The bars of the left and the right column. */
const COLUMNS = [
  [80, 140],
  [100, 80],
];

/** Three orders that load. */
export function SkeletonLoanRecomendation() {
  // Inside the map `row` is a number from 1 to 3 and hides the imported style of that name. Bars
  // use their width as key, so widths within one column must differ.
  const styles = useStyles();
  return (
    <View role="progressbar" aria-label="Memuat" style={styles.rows}>
      {[1, 2, 3].map((row) => (
        <View key={row} style={styles.row}>
          {COLUMNS.map((bars, column) => (
            <View key={column} style={styles.column}>
              {bars.map((width) => (
                <SkeletonTextLoader key={width} width={width} height={12} borderRadius={4} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * Height 62 and gap 8 match the loaded rows.
 */
const useStyles = makeStyles((c) => ({
  rows: { gap: 8 },
  row: {
    ...row,
    ...outlined(c),
    justifyContent: 'space-between',
    width: '100%',
    height: 62,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  column: { gap: 4 },
}));
