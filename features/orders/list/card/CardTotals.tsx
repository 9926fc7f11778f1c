/*
 * Shows two amounts of an order, the buyer's total above the seller's income. Both go through the
 * same row component, which prints 0 when the formatter returns nothing usable.
 */
import { Text, View } from 'react-native';
import { setCurrency } from '../../../../foundation/money';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';

/** What the buyer pays, and what of it reaches the seller. */
export function CardTotals({ order }: { order: TransactionOrder }) {
  const { price_total_buyer, seller_trx_fee } = order;
  const styles = useStyles();
  // Only a null or undefined seller_gain is replaced by the buyer's total. A gain of 0 is kept, so
  // an order of 50000 that brings nothing shows 50000 and 0.
  return (
    <View style={styles.box}>
      <Amount title="Total Nilai Pesanan" value={price_total_buyer} />
      <Amount title="Total Pendapatan" value={seller_trx_fee?.seller_gain ?? price_total_buyer} />
    </View>
  );
}

function Amount({ title, value }: { title: string; value: number | undefined }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.value}>{`Rp${setCurrency(value) || 0}`}</Text>
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  box: { paddingTop: 3 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { ...text.regular12, flexShrink: 1 },
  value: text.bold12,
}));
