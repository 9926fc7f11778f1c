/*
 * Shows one loan as a card: its numbers in the header, then the amount, dates, term, lender and a
 * button. The loan's data passes through helpers from loanStatus, which supply the countdown, the
 * sharia test and the badge, so the card itself holds no rule about states. The header's link
 * navigates to the order on its own, while the button leaves the next step to the caller. React
 * Native's Text is imported as PlainText because the status badge needs the app's own Text.
 */
import { Text as PlainText, View } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { formatDate } from '../../foundation/dates';
import { rupiah } from '../../foundation/money';
import { lineBelow, makeStyles, openSans, row, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { ButtonMain } from '../buttons/ButtonMain';
import { Fact } from '../orders/Fact';
import { LenderLogo } from './LenderLogo';
import { countdown, isShariaLoan, loanBadge, type MyLoan } from './loanStatus';

type CardMyLoanProps = {
  /**
   * Carries both the loan and its order: finance_number is shown as the loan's number, vso as the
   * link's text, and invoice_number is what the link navigates with.
   */
  data: MyLoan;
  /** 1 for a loan against a purchase order. */
  type?: number;
  onPress?: () => void;
};

/**
 * Keeps the day and drops the time of day. The processing date adds a dash where this gives an
 * empty text; the due date is handed to Fact as it comes.
 */
const dayOf = (date: string | undefined) => formatDate(date, 'DD MMMM YYYY');

/** One loan of the seller. */
export function CardMyLoan({ data, type, onPress }: CardMyLoanProps) {
  const styles = useStyles();
  const nav = useNav();
  // The default covers an absent duration, which then reads "0 Hari". The countdown gets the whole
  // loan instead, so it doesn't see this default.
  const { invoice_number, duration_day = 0 } = data;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <PlainText style={styles.number}>{`No. Pinjaman ${data.finance_number || '-'}`}</PlainText>
        <Press
          isSmall
          role="link"
          style={styles.order}
          onPress={() => nav.navigate('detailTransaction', { transaction_id: invoice_number })}
        >
          <PlainText style={styles.link}>{data.vso}</PlainText>
        </Press>
      </View>
      <View style={styles.body}>
        <Fact label="Nominal Pinjaman" value={rupiah(data.total)} />
        <View style={styles.line} />
        <View style={styles.processed}>
          <View style={styles.date}>
            <PlainText style={styles.label}>Tanggal Diproses</PlainText>
            <PlainText style={styles.value}>{dayOf(data.bank_process_date) || '-'}</PlainText>
          </View>
          <Status loan={data} isPo={type === 1} />
        </View>
        <View style={styles.line} />
        <Fact label="Tanggal Jatuh Tempo" value={dayOf(data.due_date)} />
        <Fact label="Tempo">
          <PlainText style={styles.value}>
            {`${duration_day} Hari`}
            <PlainText style={styles.left}>{countdown(data)}</PlainText>
          </PlainText>
        </Fact>
        <View style={styles.line} />
        <View style={styles.lender}>
          <PlainText style={styles.label}>Penyedia Pinjaman</PlainText>
          <LenderLogo icon={data.icon} name={data.bank_name} isSharia={isShariaLoan(data)} />
        </View>
        <View style={styles.buttons}>
          <ButtonMain inverse title="Lihat Rincian" onPress={onPress} />
        </View>
      </View>
    </View>
  );
}

function Status({ loan, isPo }: { loan: MyLoan; isPo: boolean }) {
  const colors = useColors();
  const styles = useStyles();
  // Which states exist depends on the kind of loan, hence isPo. A loan without a badge renders
  // nothing, and the date beside it then has the row to itself.
  const badge = loanBadge(loan, isPo);
  if (!badge) return null;
  const { label, look } = badge;
  // Keyed by the names that look can have, so one value picks both the colour and the flag on
  // Text: 'error' sets the prop error and takes the theme's danger colour. Without a look no flag
  // is set and the label has the ordinary text colour.
  const color = { success: colors.success, warning: colors.warning, error: colors.danger };
  return (
    <Text
      withBadge
      semiBold
      fontSize={12}
      {...(look && { [look]: true })}
      style={{ color: look ? color[look] : colors.text }}
      containerStyle={styles.status}
    >
      {label}
    </Text>
  );
}

/**
 * In the header the loan's number grows into the space that the order link leaves, and the link
 * shrinks and wraps at its limit. In the processed row it is the other way round: the date never
 * shrinks, so a long status has to give way.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, overflow: 'hidden' },
  header: { ...row, ...lineBelow(c), gap: 8, padding: 12, backgroundColor: c.card },
  number: { ...text.bold12, flex: 1, lineHeight: 18 },
  // It may take twice the width of the loan's number, but leaves what it doesn't need.
  order: { flexShrink: 1, maxWidth: '66%' },
  link: {
    ...text.semiBold12,
    lineHeight: 18,
    textAlign: 'right',
    textDecorationLine: 'underline',
    color: c.secondary,
  },
  body: { gap: 12, padding: 12 },
  line: { height: 1, backgroundColor: c.border },
  processed: { ...row, gap: 12 },
  // Beside it the marketplace's longest status wraps.
  date: { flexGrow: 1, flexShrink: 0, gap: 2 },
  status: { flexShrink: 1 },
  label: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  value: { ...text.semiBold12, lineHeight: 18 },
  left: { fontFamily: openSans.regular, color: c.textInactive },
  lender: { ...row, justifyContent: 'space-between', gap: 12 },
  buttons: { flexDirection: 'row' },
}));
