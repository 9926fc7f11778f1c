/*
 * Draws the money part of a loan: its amounts, then below a line what has to be repaid, with a
 * button to refresh it, and what is paid to the seller. It holds no state; a refresh is left to
 * the parent through onRefresh, and new figures come in with loan.
 */
import { Text, View } from 'react-native';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { makeStyles } from '../../../foundation/theme';
import { RowDetail } from './RowDetail';
import type { readLoan } from './readLoan';

type MoneyProps = { loan: ReturnType<typeof readLoan>; onRefresh: () => void };

export function Money({ loan, onRefresh }: MoneyProps) {
  const styles = useStyles();
  return (
    <View style={styles.money}>
      {loan.amounts.map(([label, amount]) => (
        <RowDetail key={label} label={label} value={amount} />
      ))}
      <View style={styles.line} />
      <RowDetail label="Nilai Pengembalian">
        <View style={styles.today}>
          <Text style={styles.sum}>{loan.toRepay}</Text>
          <ButtonText title="Refresh Data" style={styles.refresh} onPress={onRefresh} />
        </View>
      </RowDetail>
      <RowDetail label="Dibayarkan ke Penjual">
        <Text style={styles.sum}>{loan.paidOut}</Text>
      </RowDetail>
    </View>
  );
}

/**
 * flexWrap lets the refresh button drop below the sum where both don't fit on one line.
 */
const useStyles = makeStyles((c, text) => ({
  money: { gap: 21, padding: 16, backgroundColor: c.card },
  line: { height: 1, backgroundColor: c.border },
  today: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  sum: { ...text.bold14, lineHeight: 20, color: c.secondary },
  refresh: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline' },
}));
