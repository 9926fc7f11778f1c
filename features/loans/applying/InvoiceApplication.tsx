import { StyleSheet, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { useNav } from '../../../core/navigation/navigation';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { useInvoiceApplication } from './useInvoiceApplication';

type InvoiceApplicationProps = { order: AvailableLoan; lender: Financer };

/** For a loan against an invoice: compare the lenders, or go to this one's own page. */
export function InvoiceApplication({ order, lender }: InvoiceApplicationProps) {
  const nav = useNav();
  const { isBusy, apply } = useInvoiceApplication(order, lender);
  return (
    <View style={styles.buttons}>
      <ButtonMain
        inverse
        title="Simulasi Pinjaman"
        isLoad={isBusy}
        customStylesTitle={styles.title}
        onPress={() => nav.navigate('loan-compare')}
      />
      <ButtonMain
        title="Ajukan Pinjaman"
        disabled={Boolean(order.submitted_note)}
        isLoad={isBusy}
        customStylesTitle={styles.title}
        onPress={apply}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8, marginTop: 8 },
  // Both stay on one line each on a narrow phone.
  title: { fontSize: 12 },
});
