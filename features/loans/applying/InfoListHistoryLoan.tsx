/*
 * Shows the earlier PO financing applications of one order as a small table: a row of headings,
 * then one `CardLoanHistory` for each entry. The entries come from the order's terms in the store.
 */
import { Text, View } from 'react-native';
import { CardLoanHistory } from '../../../components/loans/CardLoanHistory';
import { useAppSelector } from '../../../core/state/appState';
import { lineBelow, makeStyles } from '../../../foundation/theme';
import type { AvailableLoan } from '../../../services/types/loan';
import { selectPoDetail } from '../selectors';

/** How the order's applications went. */
export function InfoListHistoryLoan({ order }: { order: AvailableLoan }) {
  const styles = useStyles();
  const { history } = useAppSelector((state) => selectPoDetail(state, order));
  // A history that hasn't been loaded shows the headings alone, while an empty one adds a row of
  // dashes. The dashes therefore mean that there were no applications, never that the answer is
  // unknown.
  return (
    <View style={styles.box}>
      <Text style={styles.title}>Riwayat Pinjaman</Text>
      <Columns texts={['Waktu', 'Status', 'Penyedia Pinjaman']} isHead />
      {history?.length === 0 && <Columns texts={['-', '-', '-']} />}
      {history?.map((entry, index) => (
        <View key={index} style={styles.entry}>
          <CardLoanHistory data={entry} />
        </View>
      ))}
    </View>
  );
}

/**
 * Draws both the headings and the row of dashes. Each text takes an equal share of the width,
 * which keeps the two rows aligned.
 */
function Columns({ texts, isHead = false }: { texts: string[]; isHead?: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.row, isHead && styles.entry]}>
      {texts.map((text, index) => (
        <Text key={index} style={[styles.column, isHead && styles.head]}>
          {text}
        </Text>
      ))}
    </View>
  );
}

/**
 * `entry` also goes under the headings, so they are set off by the same line as the entries.
 */
const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, gap: 12, padding: 16 },
  title: text.bold14,
  row: { flexDirection: 'row', gap: 8 },
  column: { ...text.regular12, flex: 1, lineHeight: 18 },
  head: text.semiBold12,
  entry: { ...lineBelow(c), paddingBottom: 12 },
}));
