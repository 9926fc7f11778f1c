/*
 * Shows the orders billed by an invoice as pressable rows, folded to a short list at first. The
 * fold state lives here and decides both the slice of data and the look of the toggle. Data is
 * shown in the order given, so sorting is up to the caller. Pressing a row opens the order's
 * transaction.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonText } from '../../../components/buttons/ButtonText';
import { useNav } from '../../../core/navigation/navigation';
import { formatDate } from '../../../foundation/dates';
import { IconChevronDown, IconChevronUp } from '../../../foundation/icons';
import { setCurrency } from '../../../foundation/money';
import { lineBelow, makeStyles, useColors } from '../../../foundation/theme';
import type { SellerTrxFeeOrder } from '../../../services/types/fee';

type InfoTransactionFeeProps = { title: string; data: readonly SellerTrxFeeOrder[] };

/**
 * Used for the slice and for the toggle, so the button appears exactly when rows are hidden by
 * folding. Five orders show two and a button; two orders show both and none, as 2 > 2 is false.
 */
const FOLDED = 2;

/** The orders that the invoice bills; the first two until the seller wants all. */
export function InfoTransactionFee({ title, data }: InfoTransactionFeeProps) {
  const nav = useNav();
  const styles = useStyles();
  const { secondary } = useColors();
  const [isExpanded, setExpanded] = useState(false);
  // Capitalised because JSX takes a lowercase tag for a built-in element, not for a variable.
  const Chevron = isExpanded ? IconChevronUp : IconChevronDown;
  // The row is titled with the order number, but its key and the navigation use the invoice
  // number. A missing fee counts as 0, and one sent as text is converted: '2500' becomes 2500.
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {(isExpanded ? data : data.slice(0, FOLDED)).map((order, index) => (
        <ListTransactionFee
          key={order.invoice_number ?? index}
          title={order.order_number}
          date={order.order_date}
          total={Number(order.fee ?? 0)}
          onPress={() =>
            nav.navigate('detailTransaction', { transaction_id: order.invoice_number })
          }
        />
      ))}
      {data.length > FOLDED && (
        <View style={styles.toggle}>
          <ButtonText
            title={isExpanded ? 'Tutup' : 'Lihat Semua'}
            onPress={() => setExpanded(!isExpanded)}
            iconRight={<Chevron width={16} height={16} color={secondary} />}
          />
        </View>
      )}
    </View>
  );
}

type ListTransactionFeeProps = {
  title?: string;
  date?: string;
  total: number;
  onPress: () => void;
};

/** An order and what it has cost in fees. */
function ListTransactionFee({ title, date, total, onPress }: ListTransactionFeeProps) {
  // The dash stands in for an empty title as well as for a missing one, since || is used.
  const styles = useStyles();
  return (
    <Press style={styles.row} onPress={onPress}>
      <View style={styles.start}>
        <Text style={styles.title}>{title || '-'}</Text>
        <Text style={styles.muted}>{formatDate(date, 'DD MMMM YYYY')}</Text>
      </View>
      <View style={styles.end}>
        <Text style={styles.muted}>Total</Text>
        <Text style={styles.title}>{`Rp${setCurrency(total)}`}</Text>
      </View>
    </Press>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  block: { ...lineBelow(c), gap: 12, paddingVertical: 16 },
  title: text.bold14,
  toggle: { alignItems: 'center' },
  row: { ...card, flexDirection: 'row', gap: 12, padding: 12 },
  start: { flex: 3, gap: 2 },
  end: { flex: 2, alignItems: 'flex-end', gap: 2 },
  muted: { ...text.regular12, color: c.textAshen },
}));
