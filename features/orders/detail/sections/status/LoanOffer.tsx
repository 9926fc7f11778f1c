/*
 * Offers the seller a loan while the order waits for payment, and otherwise draws nothing. The
 * button opens the application screen with the grand total and the whole order, so that screen
 * starts from this bill.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../../../components/buttons/ButtonMain';
import { useNav } from '../../../../../core/navigation/navigation';
import { makeStyles } from '../../../../../foundation/theme';
import type { TransactionOrder } from '../../../../../services/types/order';

const UNPAID = ['prepaid-pending-payment', 'postpaid-pending-payment'];

/** While the buyer hasn't paid, the seller can borrow on the bill. */
export function LoanOffer({ order }: { order: TransactionOrder }) {
  const nav = useNav();
  const styles = useStyles();
  // Compares the slug, so both payment types are covered by name; an order without a status
  // becomes an empty slug and gets no offer.
  if (!UNPAID.includes(order.status?.slug ?? '')) return null;
  // The amount is the order's grand total, not what the seller keeps after fees.
  const apply = () =>
    nav.navigate('loanApply', { invoice_total: order.price_grandtotal, detail: order });
  return (
    <View style={styles.box}>
      <Text style={styles.title}>Tagihan belum dibayar, perlu modal untuk diputar?</Text>
      <Text style={styles.text}>
        Ajukan pinjaman modal dengan mudah, cepat, dan aman hanya dengan KTP & Invoice pesanan ini.
      </Text>
      <View style={styles.button}>
        <ButtonMain inverse title="Ajukan Pinjaman" onPress={apply} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.containerMilky },
  title: { ...text.bold14, lineHeight: 21 },
  text: { ...text.regular12, lineHeight: 18 },
  button: { flexDirection: 'row', marginTop: 4 },
}));
