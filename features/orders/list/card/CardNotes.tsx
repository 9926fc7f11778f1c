/*
 * Picks at most one note for an order card. A verified payment whose payout code has an entry in
 * the help table gets a button that hands the order to the caller; otherwise a prepaid, taxed
 * order without its tax invoice gets a reminder to upload one. The payout check comes first and
 * returns, so the two never appear together.
 */
import { Text, View } from 'react-native';
import { ButtonMainLine } from '../../../../components/buttons/ButtonMainLine';
import { isTaxed } from '../../../../components/orders/billOf';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { STEP } from '../../../../foundation/orderStatus';
import { lineAbove, makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import { PAYOUT_HELP } from '../cardRules';

type CardNotesProps = {
  order: TransactionOrder;
  isNonPkp: boolean;
  /** Helps with a payout that failed. */
  onHelp: (order: TransactionOrder) => void;
};

/** What keeps the income of a paid order back. */
export function CardNotes({ order, isNonPkp, onHelp }: CardNotesProps) {
  const { status, status_id, payment_type, disbursement_status } = order;
  const styles = useStyles();
  const looks = useOrderStyles();
  // A code that the table lacks gives undefined, and the check below then falls through to the
  // invoice reminder.
  const help = PAYOUT_HELP[disbursement_status?.code ?? ''];
  if (status?.slug === 'payment-verified' && help) {
    return (
      <View style={styles.help}>
        <ButtonOrderCard title={help} onButtonPress={() => onHelp(order)} />
      </View>
    );
  }
  // All four conditions must hold. A missing is_tax_invoice_exists counts as no invoice, so a
  // paid, prepaid, taxed order without that field shows the reminder, while a postpaid one
  // doesn't.
  const owesInvoice =
    status_id === STEP.PAID &&
    payment_type === 'prepaid' &&
    isTaxed(order, !isNonPkp) &&
    !order.is_tax_invoice_exists;
  if (!owesInvoice) return null;
  return (
    <View style={styles.note}>
      <View style={looks.taxDescContainer}>
        <Text style={looks.uploadTaxDesc}>Unggah faktur pajak untuk proses disbursement</Text>
      </View>
    </View>
  );
}

type ButtonOrderCardProps = { title: string; onButtonPress: () => void };

function ButtonOrderCard({ title, onButtonPress }: ButtonOrderCardProps) {
  const styles = useStyles();
  return <ButtonMainLine title={title} onPress={onButtonPress} styleContainer={styles.button} />;
}

const useStyles = makeStyles((c) => ({
  help: { ...lineAbove(c), alignItems: 'flex-end', padding: 12 },
  button: { borderRadius: 4, backgroundColor: c.container },
  note: { paddingHorizontal: 12, paddingBottom: 12 },
}));
