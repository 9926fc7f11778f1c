/*
 * Renders one order in two forms: a plain summary for the application, or a card for the list with
 * badges, lenders and buttons. The order's data and the page's financing kind flow down from
 * CardLoan into small helpers, each of which decides for itself whether it has something to show.
 * Nothing is stored here; presses go straight to the caller's handlers. In the card, the financing
 * kind decides on badges, on the grouping of lenders and on which buttons there are.
 */
import { Text, View } from 'react-native';
import { handleRegisterPo, handleStatusPoFinancing } from '../../foundation/financers';
import { asText } from '../../foundation/text';
import { makeStyles, tag } from '../../foundation/theme';
import type { AvailableLoan, FinancingKind } from '../../services/types/loan';
import { ButtonMain } from '../buttons/ButtonMain';
import { FinancerLists } from './FinancerLists';
import { LoanOrderFacts, LoanOrderFigures } from './LoanOrderFacts';
import { isShariaLender } from './lenderTints';

type CardLoanProps = {
  data: AvailableLoan;
  /** "apply-loan" is the summary of the order that the seller applies for. */
  type?: 'apply-loan';
  pageType: FinancingKind;
  /** The order's number, and the summary's button. */
  onPress?: () => void;
  /**
   * Used just for invoice financing, where there is a button for comparing lenders.
   */
  onComparePress?: () => void;
  /**
   * Serves the main button of the card for both kinds, whatever its title is. The summary doesn't
   * use it.
   */
  onShowListPress?: () => void;
};

/** An order that is open for financing. */
export function CardLoan(props: CardLoanProps) {
  const { data, type, pageType, onPress } = props;
  const styles = useStyles();
  // The summary leaves before the card is built, so it has no badges, lenders or note. Its onPress
  // serves both the order facts and the button, while in the card it reaches the facts alone.
  if (type === 'apply-loan') {
    return (
      <View style={styles.summary}>
        <LoanOrderFacts data={data} pageType={pageType} onPress={onPress} withInvoice />
        <LoanOrderFigures data={data} />
        <View style={styles.buttons}>
          <ButtonMain inverse title="Lihat Detail Pesanan" onPress={onPress} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        {pageType === 'po_financing' && <Badges data={data} />}
        <LoanOrderFacts data={data} pageType={pageType} onPress={onPress} />
      </View>
      <View style={styles.body}>
        <LoanOrderFigures data={data} />
        <View style={styles.line} />
        <Lenders data={data} pageType={pageType} />
        <Choices {...props} />
      </View>
      {Boolean(data.submitted_note) && (
        <Text style={styles.note}>
          Anda telah mengajukan ke{' '}
          <Text style={styles.lender}>{asText(data.submitted_loan_to).toUpperCase() || '-'}</Text>
        </Text>
      )}
    </View>
  );
}

/** The application's state; before there is one, nothing. */
function Badges({ data }: Pick<CardLoanProps, 'data'>) {
  const styles = useStyles();
  // This lookup is the gate for both badges: without a label for the status the registration badge
  // stays away too, even if registration_status is set.
  const status = handleStatusPoFinancing(data.status);
  if (!status) return null;
  // The second lookup may give nothing, and then its falsy result renders nothing. The label is
  // also the key, so the two badges need different labels.
  return [status, handleRegisterPo(data.registration_status)].map(
    (badge) =>
      badge && (
        <Text
          key={badge.label}
          style={[styles.badge, { color: badge.color, backgroundColor: badge.backgroundColor }]}
        >
          {badge.label}
        </Text>
      ),
  );
}

/** The sharia lenders come before the others; for a purchase order all are one group. */
function Lenders({ data: { vendors }, pageType }: Pick<CardLoanProps, 'data' | 'pageType'>) {
  const styles = useStyles();
  const isInvoiceFinancing = pageType === 'invoice_financing';
  // For a purchase order this is false whatever the lender's type, so the first group ends up
  // empty and the second holds every lender. An invoice order really is split by type.
  const isSharia = (lender: { type?: string }) => isInvoiceFinancing && isShariaLender(lender);
  const all = vendors ?? [];
  // Both groups use the same test, once plain and once negated, so a lender lands in exactly one
  // of them. Empty groups drop out, which keeps the count that max depends on true: with 3 sharia
  // lenders and 2 others, each group shows 1 logo, followed by +2 and +1. A single group of 5
  // shows 2 logos and +3.
  const groups = [
    { isSharia: true, data: all.filter(isSharia) },
    { isSharia: false, data: all.filter((lender) => !isSharia(lender)) },
  ].filter((group) => group.data.length > 0);
  // Absent and empty vendors both end here, so no empty row takes up a gap in the card's body.
  if (groups.length === 0) return null;
  return (
    <View style={styles.groups}>
      {groups.map((group) => (
        <FinancerLists
          key={String(group.isSharia)}
          {...group}
          {...{ isInvoiceFinancing }}
          max={groups.length > 1 ? 1 : 2}
        />
      ))}
    </View>
  );
}

function Choices({ data, pageType, onComparePress, onShowListPress }: CardLoanProps) {
  const styles = useStyles();
  // An invoice order can be compared until it has a submitted_note; the same field brings up the
  // note at the foot of the card. The details stay open in either case.
  if (pageType === 'invoice_financing') {
    return (
      <View style={styles.buttons}>
        <ButtonMain
          inverse
          title="Bandingkan Pinjaman"
          disabled={Boolean(data.submitted_note)}
          onPress={onComparePress}
          customStylesBtn={styles.tight}
          customStylesTitle={styles.small}
        />
        <ButtonMain
          title="Lihat Rincian"
          onPress={onShowListPress}
          customStylesTitle={styles.small}
        />
      </View>
    );
  }
  // The title follows the same status lookup as the badges, so an order without a status badge
  // offers to apply and one with a badge offers the details. The handler is the same for both.
  const hasApplied = handleStatusPoFinancing(data.status) !== null;
  return (
    <>
      <View style={styles.buttons}>
        <ButtonMain
          title={hasApplied ? 'Rincian Pinjaman' : 'Ajukan Pinjaman'}
          onPress={onShowListPress}
        />
      </View>
      {data.status === 'rejected_buyer' && (
        <Text style={styles.refusal}>{`Alasan Penolakan: ${data.rejected_reason || '-'}`}</Text>
      )}
    </>
  );
}

/**
 * The card clips its content, because the header and the note have backgrounds of their own that
 * would otherwise cover its rounded corners.
 */
const useStyles = makeStyles((c, text, card) => ({
  summary: { gap: 16, backgroundColor: c.container },
  card: { ...card, overflow: 'hidden' },
  header: { gap: 8, padding: 16, backgroundColor: c.card },
  body: { gap: 16, padding: 16 },
  badge: {
    ...text.medium12,
    alignSelf: 'flex-start',
    ...tag,
    paddingVertical: 4,
  },
  line: { height: 1, backgroundColor: c.border },
  groups: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  // "Bandingkan Pinjaman" stays on one line on a narrow phone.
  tight: { paddingHorizontal: 4 },
  small: { fontSize: 12 },
  refusal: { ...text.regular12, marginTop: -4, fontStyle: 'italic', color: '#F1594F' },
  note: {
    ...text.regular12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    fontStyle: 'italic',
    backgroundColor: c.containerOrange,
  },
  lender: text.bold12,
}));
