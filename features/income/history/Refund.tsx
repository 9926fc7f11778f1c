/*
 * Draws one history row for money that came in: the amount, the order number, the time and the
 * status. The order number works as a link only if the order can be opened, and a press then hands
 * the invoice number to onPressNavigateDetail.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { formatDate } from '../../../foundation/dates';
import { setCurrency } from '../../../foundation/money';
import { makeStyles, row } from '../../../foundation/theme';
import { StatusBadge } from './StatusBadge';

type RefundProps = {
  amount?: number;
  poNumber?: string;
  updateAt?: string;
  status?: string;
  invNumber?: string;
  /** "termin": the order has no page of its own. */
  orderType?: string;
  onPressNavigateDetail?: (invoice: string) => void;
};

/** Money that came into the balance. */
export function Refund(props: RefundProps) {
  const { amount = 0, poNumber, updateAt, status, invNumber, orderType } = props;
  const styles = useStyles();
  // The press hands on invNumber, not the poNumber that is shown, so both conditions count. With
  // orderType 'termin' and invNumber 'INV-1' this is false: the number loses its link colour and
  // Press is disabled.
  const opensOrder = orderType !== 'termin' && Boolean(invNumber);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>Saldo Masuk</Text>
        <Text style={styles.amount}>{`+Rp${setCurrency(amount)}`}</Text>
        <Press
          isSmall
          role="link"
          disabled={!opensOrder}
          onPress={() => props.onPressNavigateDetail?.(invNumber ?? '')}
          style={styles.order}
        >
          <Text style={[styles.text, opensOrder && styles.link]}>{poNumber || '-'}</Text>
        </Press>
        <Text style={styles.text}>{formatDate(updateAt, 'Do MMMM YYYY, hh:mm:ss A') || '-'}</Text>
      </View>
      <View style={styles.status}>
        <StatusBadge status={status} />
      </View>
    </View>
  );
}

/**
 * In the order number's style array link comes after text, so its colour wins.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 8 },
  texts: { flex: 2, gap: 4 },
  status: { flex: 0.8, alignItems: 'center' },
  title: text.bold14,
  amount: { ...text.semiBold14, color: c.success },
  order: { alignSelf: 'flex-start' },
  text: { ...text.regular12, color: c.textAshen },
  link: { color: c.secondary },
}));
