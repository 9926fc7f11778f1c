/*
 * Shows what identifies an order that can be financed, in two independent pieces that a screen can
 * place apart. One lists labelled facts such as the order number and the due date, the other the
 * order's value and its buyer. Both read the same loan record and hold no state. The kind of
 * financing changes only the first piece: it decides the label of the number and which optional
 * facts appear.
 */
import { Text, View } from 'react-native';
import { formatDate } from '../../foundation/dates';
import { handleStatusPoFinancing } from '../../foundation/financers';
import { rupiahIfKnown } from '../../foundation/money';
import { makeStyles } from '../../foundation/theme';
import type { AvailableLoan, FinancingKind } from '../../services/types/loan';
import { Press } from '../base/Press';
import { Fact } from '../orders/Fact';

/**
 * The second component borrows only "data" from this type.
 */
type LoanOrderFactsProps = {
  data: AvailableLoan;
  pageType: FinancingKind;
  /** Opens the order. */
  onPress?: () => void;
  /**
   * Counts for financing by invoice only; with "po_financing" the invoice number stays out even
   * when this is set.
   */
  withInvoice?: boolean;
};

/** Number and term of an order that is open for financing. */
export function LoanOrderFacts({ data, pageType, onPress, withInvoice }: LoanOrderFactsProps) {
  const styles = useStyles();
  // Switches three things at once: the label of the number, the invoice fact (never for a PO) and
  // the chosen tenor (for a PO only, and only in the statuses that handleStatusPoFinancing
  // accepts).
  const isPo = pageType === 'po_financing';
  // Negative once the due date has passed: -3 reads "(terlambat 3 hari)", 0 reads "(0 hari lagi)"
  // and 5 reads "(5 hari lagi)". When undefined, the date stands without a remark.
  const { payment_remaining: days } = data;
  return (
    <View style={styles.facts}>
      <Fact label={isPo ? 'Nomor Transaksi' : 'No. Sales Order'}>
        {Boolean(data.vso) && (
          <Press isSmall role="link" onPress={onPress}>
            <Text style={styles.link}>{data.vso}</Text>
          </Press>
        )}
      </Fact>
      {withInvoice && !isPo && <Fact label="No. Invoice" value={data.invoice_number} />}
      <Fact label="Tanggal Tempo Bayar" value={formatDate(data.due_at, 'DD MMMM YYYY')}>
        {days !== undefined && (
          <Text style={styles.left}>
            {days < 0 ? `(terlambat ${-days} hari)` : `(${days} hari lagi)`}
          </Text>
        )}
      </Fact>
      {isPo && handleStatusPoFinancing(data.status) && (
        <Fact label="Tenor Yang Dipilih" value={`${data.tenor_proposed ?? '-'} hari`} />
      )}
    </View>
  );
}

/** Its value, and who buys. */
export function LoanOrderFigures({ data }: Pick<LoanOrderFactsProps, 'data'>) {
  const styles = useStyles();
  // The labels double as React keys below, so they have to differ from one another.
  const figures = [
    ['Total Transaksi', rupiahIfKnown(data.grand_total)],
    ['Pembeli', data.buyer_name],
    ['Buyer Group', data.buyer_group],
  ];
  // Returns a bare array without a wrapper, so the parent decides how the figures are laid out and
  // spaced.
  return figures.map(([label, value]) => (
    <View key={label} style={styles.figure}>
      <Text style={styles.left}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  ));
}

const useStyles = makeStyles((c, text) => ({
  facts: { gap: 8 },
  link: {
    ...text.bold12,
    lineHeight: 18,
    textAlign: 'right',
    textDecorationLine: 'underline',
    color: c.secondaryLight,
  },
  left: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  figure: { gap: 2 },
  value: text.bold14,
}));
