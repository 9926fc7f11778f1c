/*
 * Draws the two cards about money on an invoice: how the total is made up, and where to pay it.
 * Both read the grand total from the payment's calculation and format it with rupiah, so they show
 * the same figure. The second card gets the account owner and biller from receiverOf and adds a
 * due date for one invoice type only.
 */
import { Text, View } from 'react-native';
import { Fact } from '../../../../components/orders/Fact';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { formatDate } from '../../../../foundation/dates';
import { rupiah } from '../../../../foundation/money';
import { makeStyles, outlined } from '../../../../foundation/theme';
import type { PaymentInformation } from '../../../../services/types/payment';
import { Rule } from '../Rule';
import { receiverOf, TYPES, type InvoiceType } from './invoiceFacts';

type CardProps = { payment: PaymentInformation };

/** "Detail Pembelian": how the total comes about. */
export function PurchaseCard({ payment: { invoice_number = '', calculation = {} } }: CardProps) {
  // Thanks to the defaults in the signature, a payment without a calculation still draws every
  // row, with rupiah given undefined. The first row takes its price from the first entry of
  // invoices alone.
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <SectionTitle>Detail Pembelian</SectionTitle>
      <Fact label={`#${invoice_number}`} value={rupiah(calculation.invoices?.[0]?.price_total)} />
      <Fact label="PPN dipungut pembeli" value={rupiah(calculation.ppn_by_buyer)} />
      <Fact label="PPh" value={rupiah(calculation.pph)} />
      <Fact label="PPh 23 atas Biaya Pengiriman" value={rupiah(calculation.shipping_pph)} />
      <Rule />
      <Fact label="Total Pembayaran">
        <Text style={styles.total}>{rupiah(calculation.grand_total)}</Text>
      </Fact>
    </View>
  );
}

/** "Informasi Pembayaran": where to pay, and until when. */
export function PaymentCard({ payment, type }: CardProps & { type: InvoiceType }) {
  const styles = useStyles();
  // Only payment_info has a default here, hence the optional chaining on calculation below. An
  // empty result of formatDate shows as "-", and so does an absent account number, while an absent
  // bank name is passed on as it is.
  const { payment_info = {}, calculation, dueAt } = payment;
  const { owner, biller } = receiverOf(payment);
  return (
    <View style={styles.card}>
      <SectionTitle>Informasi Pembayaran</SectionTitle>
      {type === TYPES.PAY_INSTRUCTION && (
        <>
          <View>
            <Text style={styles.label}>Tanggal Jatuh Tempo</Text>
            <Text style={styles.due}>{formatDate(dueAt, 'dddd, DD MMMM YYYY HH:mm') || '-'}</Text>
          </View>
          <Rule />
        </>
      )}
      <Fact label="Nama Bank" value={payment_info.bank_name} />
      <Rule />
      <Fact label="Atas Nama" value={owner} />
      <Rule />
      <Fact label="Biller" value={biller} />
      <Rule />
      <Fact label="Nomor Rekening" value={payment_info.bank_account ?? '-'} />
      <Rule />
      <Fact
        label="Total Pembayaran (Setelah Pemotongan Pajak)"
        value={rupiah(calculation?.grand_total)}
      />
    </View>
  );
}

/**
 * outlined(c) is spread first, so the padding, gap and radius given here win over any it sets.
 */
const useStyles = makeStyles((c, text) => ({
  card: { ...outlined(c), gap: 12, padding: 16, borderRadius: 8 },
  total: text.bold16,
  label: { ...text.regular12, textAlign: 'center', color: c.textAshen },
  due: { ...text.bold14, lineHeight: 21, textAlign: 'center' },
}));
