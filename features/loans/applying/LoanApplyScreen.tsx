/*
 * Puts together the screen on which a seller applies for a loan for one order. `useOrderOfLoan`
 * finds the order from the route's parameters and gives its load and that of its PO terms. The
 * content then passes three gates: the tax number in `WrapperLoanApply`, the order's load, and an
 * order that has an invoice number. Behind them come the order itself, its lenders and, for PO
 * financing, its earlier applications.
 */
import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { BadgeInformation } from '../../../components/badges/BadgeInformation';
import { EmptyList } from '../../../components/list/EmptyList';
import { WrapperLoadList } from '../../../components/list/WrapperLoadList';
import { BadgeLoan } from '../../../components/loans/BadgeLoan';
import { CardLoan } from '../../../components/loans/CardLoan';
import { Page } from '../../../components/page/Page';
import { useNav, type ScreenProps } from '../../../core/navigation/navigation';
import { asText } from '../../../foundation/text';
import { makeStyles, row } from '../../../foundation/theme';
import type { AvailableLoan, FinancingKind } from '../../../services/types/loan';
import { InfoListApplyLoan } from './InfoListApplyLoan';
import { InfoListHistoryLoan } from './InfoListHistoryLoan';
import { WrapperLoanApply } from './WrapperLoanApply';
import { useOrderOfLoan } from './useOrderOfLoan';

/** The lenders that one order may go to. */
export function LoanApply({ route }: ScreenProps<'loanApply'>) {
  // The screen can be opened without parameters or without a kind, for example from an order's own
  // page, and then counts as invoice financing.
  const { pageType = 'invoice_financing' } = route.params ?? {};
  // `state` and `reload` belong to the order, `terms` to its PO financing. The hook runs before
  // the tax number gate, so the order may already be loading while that gate is closed.
  const { order, state, terms, reload } = useOrderOfLoan(route.params);
  // The key makes React build the content anew when the invoice number changes: going from
  // INV-0009 to INV-0016 drops an open dialog or a typed tenor. `asText` is needed because
  // `toUpperCase` fails on a missing lender name.
  return (
    <Page title="Ajukan Pinjaman" white>
      <WrapperLoanApply>
        <WrapperLoadList state={state} onErrorPress={reload}>
          {order.invoice_number ? (
            // What one order's lenders have shown, asked and answered never goes over to the next.
            <Fragment key={order.invoice_number}>
              {Boolean(order.submitted_note) && (
                <BadgeLoan financerName={asText(order.submitted_loan_to).toUpperCase()} />
              )}
              <InfoApplyLoan order={order} pageType={pageType} />
              <InfoListApplyLoan order={order} pageType={pageType} terms={terms} />
              {pageType === 'po_financing' && <InfoListHistoryLoan order={order} />}
            </Fragment>
          ) : (
            <EmptyList
              title="Pesanan tidak ditemukan"
              description="Pilih pesanan yang ingin diajukan di Pinjaman Tersedia."
            />
          )}
        </WrapperLoadList>
      </WrapperLoanApply>
    </Page>
  );
}

/**
 * `pageType` changes both the heading and what `CardLoan` shows of the order.
 */
type InfoApplyLoanProps = { order: AvailableLoan; pageType: FinancingKind };

/** The order that the seller applies for. */
function InfoApplyLoan({ order, pageType }: InfoApplyLoanProps) {
  // The card leads to the transaction page, where the invoice number serves as the transaction id.
  const nav = useNav();
  const styles = useStyles();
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
 * -16 outside and 16 inside cancel out for the content, so only the border gets wider.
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
