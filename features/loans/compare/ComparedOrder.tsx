/*
 * Sums up the order above the offers: its invoice number, value and payment term, with a dash
 * where the number or the term is missing. The number doubles as a link to the transaction.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { Fact } from '../../../components/orders/Fact';
import { useNav } from '../../../core/navigation/navigation';
import { rupiahIfKnown } from '../../../foundation/money';
import { makeStyles } from '../../../foundation/theme';
import type { AvailableLoan } from '../../../services/types/loan';

/** What the lenders' offers are for. */
export function ComparedOrder({ order }: { order: AvailableLoan }) {
  const styles = useStyles();
  const nav = useNav();
  // An empty invoice number counts as missing and gives a dash without a link. The term is
  // compared with undefined instead, so 0 still reads '0 hari'.
  const { invoice_number, grand_total, payment_duration } = order;
  // The transaction page is opened by invoice number, so this is only reachable when there is one.
  const open = () => nav.navigate('detailTransaction', { transaction_id: invoice_number });
  return (
    <View style={styles.box}>
      <Fact label="No. Invoice" value={invoice_number ? undefined : '-'}>
        {Boolean(invoice_number) && (
          <Press isSmall role="link" onPress={open}>
            <Text style={styles.link}>{invoice_number}</Text>
          </Press>
        )}
      </Fact>
      <Fact label="Nilai Invoice" value={rupiahIfKnown(grand_total)} />
      <Fact
        label="Batas Waktu Pembayaran"
        value={payment_duration === undefined ? '-' : `${payment_duration} hari`}
      />
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, gap: 12, padding: 16, borderColor: c.info, backgroundColor: c.containerInfo },
  link: {
    ...text.bold12,
    lineHeight: 18,
    color: c.secondaryLight,
    textDecorationLine: 'underline',
  },
}));
