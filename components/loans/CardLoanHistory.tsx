/*
 * Lays out one history entry in three equal columns: the time, the status with its notes, and the
 * lender's logo. Missing times and statuses become a dash, while empty notes leave no line behind.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { makeStyles } from '../../foundation/theme';
import type { PoFinancingDetail } from '../../services/types/loan';
import { LenderLogo } from './LenderLogo';

/**
 * Taken from the element type of the detail's history, so the row follows the service's type by
 * itself; NonNullable is needed because history may be absent.
 */
type CardLoanHistoryProps = { data: NonNullable<PoFinancingDetail['history']>[number] };

/** One step of an application: when, what, and with which lender. */
export function CardLoanHistory({ data }: CardLoanHistoryProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={[styles.column, styles.text]}>
        {formatDate(data.created_at, 'DD MMMM YYYY HH:mm:ss') || '-'}
      </Text>
      <View style={styles.column}>
        <Text style={styles.text}>{data.status || '-'}</Text>
        {Boolean(data.notes) && <Text style={[styles.text, styles.notes]}>{data.notes}</Text>}
      </View>
      <View style={styles.column}>
        <LenderLogo icon={data.financier} style={styles.logo} />
      </View>
    </View>
  );
}

/**
 * Equal flex keeps the columns of successive rows aligned, whatever their texts. The logo aligns
 * itself to the start, since it would otherwise stretch across its column.
 */
const useStyles = makeStyles((c, text) => ({
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1 },
  text: { ...text.regular12, lineHeight: 18 },
  notes: { fontStyle: 'italic' },
  logo: { alignSelf: 'flex-start', borderColor: c.border, backgroundColor: c.card },
}));
