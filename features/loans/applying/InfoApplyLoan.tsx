/*
 * Shows the order that is being applied for as a card, under a heading that follows `pageType`.
 * Pressing the card opens the order's transaction page by its invoice number.
 */
import { Text, View } from 'react-native';
import { BadgeInformation } from '../../../components/badges/BadgeInformation';
import { CardLoan } from '../../../components/loans/CardLoan';
import { useNav } from '../../../core/navigation/navigation';
import { makeStyles, row } from '../../../foundation/theme';
import type { AvailableLoan, FinancingKind } from '../../../services/types/loan';

type InfoApplyLoanProps = { order: AvailableLoan; pageType: FinancingKind };

/** The order that the seller applies for. */
export function InfoApplyLoan({ order, pageType }: InfoApplyLoanProps) {
  const nav = useNav();
  const styles = useStyles();
  // Any kind other than PO financing gets the invoice heading, with a badge explaining that the
  // order meets the minimum for invoice financing.
  return (
    <View style={styles.section}>
      {pageType === 'po_financing' ? (
        <Text style={styles.title}>Ringkasan Purchase Order (PO) Financing</Text>
      ) : (
        <View style={styles.row}>
          <Text style={styles.title}>Ringkasan Pesanan</Text>
          <BadgeInformation information="Pesanan ini memenuhi syarat minimal invoice untuk dapat diajukan invoice financing" />
        </View>
      )}
      <CardLoan
        type="apply-loan"
        data={order}
        pageType={pageType}
        onPress={() => nav.navigate('detailTransaction', { transaction_id: order.invoice_number })}
      />
    </View>
  );
}

/**
 * The margin of -16 cancels the page's side padding and the padding of 16 puts it back for the
 * content. The border thus spans the page while the text stays in line with the rest, so the two
 * numbers must change together.
 */
const useStyles = makeStyles((c, text) => ({
  // The thick line reaches both side edges of the page.
  section: {
    gap: 16,
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderBottomWidth: 8,
    borderColor: c.containerInactive,
  },
  row: { ...row, gap: 8 },
  title: text.bold16,
}));
