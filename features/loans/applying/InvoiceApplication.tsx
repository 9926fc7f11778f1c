import { View } from 'react-native';
import { ButtonMain } from '../../../components/basic';
import { useNav } from '../../../core/navigation/navigation';
import type { AvailableLoan, Financer } from '../../../services/types/loan';
import { useInvoiceApplication } from './useInvoiceApplication';

type InvoiceApplicationProps = { order: AvailableLoan; lender: Financer };

/** For a loan against an invoice: compare the lenders, or go to this one's own page. */
export function InvoiceApplication({ order, lender }: InvoiceApplicationProps) {
  const nav = useNav();
  const { isBusy, apply } = useInvoiceApplication(order, lender);
  return (
    <View style={{ flexDirection: 'row', gap: 12, marginTop: 8 }}>
      <ButtonMain
        inverse
        title="Simulasi Pinjaman"
        isLoad={isBusy}
        onPress={() => nav.navigate('loan-compare')}
      />
      <ButtonMain
        title="Ajukan Pinjaman"
        disabled={Boolean(order.submitted_note)}
        isLoad={isBusy}
        onPress={apply}
      />
    </View>
  );
}
