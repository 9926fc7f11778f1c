/*
 * Shows one fee invoice with its billed orders, its sums and a footer leading to the tax invoices.
 * The route's id goes into the service call, and the resulting state feeds the wrapper, the blocks
 * and the footer. Pulling down and retrying after an error run the same load. Postpaid and prepaid
 * orders are merged into one list before they are shown.
 */
import { Text, View } from 'react-native';
import { WrapperLoadList } from '../../components/list/WrapperLoadList';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { useGetService } from '../../core/state/useGetService';
import { usePulled } from '../../core/state/usePulled';
import { formatDate } from '../../foundation/dates';
import { rupiah } from '../../foundation/money';
import { asText } from '../../foundation/text';
import { lineBelow, makeStyles } from '../../foundation/theme';
import { hasMembers } from '../../foundation/values';
import { TRANSACTION } from '../../services/transaction';
import type { SellerTrxFeeDetail } from '../../services/types/fee';
import { FooterTransactionFee } from './detail/FooterTransactionFee';
import { InfoTransactionFee } from './detail/InfoTransactionFee';

/** One monthly invoice: the orders that it bills, its sums and its tax invoices. */
export function TransactionFeeDetail({ route }: ScreenProps<'transaction-fee-detail'>) {
  const styles = useStyles();
  const { state, load } = useGetService(TRANSACTION.getTransactionFeeDetail);
  // Reads the id at the time of the call, so a retry asks for the invoice that the route names in
  // the current render.
  const open = () => load(route.params?.id);
  const pulled = usePulled(open);
  const data: SellerTrxFeeDetail = state.data;
  // The footer appears on success, or as long as data has members, so it need not vanish when a
  // reload of held data is not successful. A missing order count shows as 0.
  return (
    <Page
      white
      title="Detail Biaya Transaksi Penjual"
      {...pulled}
      footer={(state.isSuccess || hasMembers(data)) && <FooterTransactionFee data={data} />}
    >
      <WrapperLoadList state={state} onErrorPress={() => void open()}>
        <View style={[styles.block, styles.head]}>
          <Text style={styles.number}>{data.invoice_number}</Text>
          <Text style={styles.month}>{formatDate(data.invoice_date, 'MMMM YYYY')}</Text>
        </View>
        <InfoTransactionFee title="Daftar Pembayaran" data={paidOrders(data)} />
        <View style={styles.block}>
          <ListTransaction label="Jumlah Transaksi" value={data.trx_number ?? 0} />
          <ListTransaction label="Biaya Transaksi (DPP)" value={rupiah(data.seller_trx_fee_dpp)} />
          <ListTransaction label="PPN" value={rupiah(data.seller_trx_fee_dpp_ppn)} />
          <ListTransaction
            label="Total Biaya Transaksi Penjual"
            notes="*sudah termasuk PPN"
            value={rupiah(data.total_trx_fee_dpp)}
          />
        </View>
      </WrapperLoadList>
    </Page>
  );
}

type ListTransactionProps = { label: string; notes?: string; value: string | number };

/** One line of the invoice's sums. */
function ListTransaction({ label, notes, value }: ListTransactionProps) {
  // The note is left out only when undefined; an empty string would still render a line.
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        {notes !== undefined && <Text style={styles.notes}>{notes}</Text>}
      </View>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/** Newest first. */
function paidOrders({ seller_trx_fee_postpaid, seller_trx_fee_prepaid }: SellerTrxFeeDetail) {
  // Spreading into a new array keeps sort from reordering the lists held in state. Comparing b
  // with a puts the later text first: postpaid '2024-01-05' and prepaid '2024-01-20' give the
  // prepaid order first. On equal dates postpaid orders stay ahead, as the sort is stable. Text
  // order matches time order only for dates written year first in one format.
  return [...(seller_trx_fee_postpaid ?? []), ...(seller_trx_fee_prepaid ?? [])].sort((a, b) =>
    asText(b.order_date).localeCompare(asText(a.order_date)),
  );
}

const useStyles = makeStyles((c, text) => ({
  block: { ...lineBelow(c), gap: 12, paddingBottom: 16 },
  head: { flexDirection: 'row' },
  number: { ...text.bold14, flex: 1, color: c.secondary },
  month: { ...text.regular14, color: c.textAshen },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1 },
  label: text.regular14,
  notes: { ...text.regular10, fontStyle: 'italic', color: c.textAshen },
  value: text.bold14,
}));
