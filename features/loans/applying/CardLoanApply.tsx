/*
 * Draws one lender's card for an order: a tinted header, the lender's terms and the way to apply.
 * `data` brings the lender and the order together, and `pageType` picks the flow below the terms.
 * For PO financing that is `PoApplication`, which stays in the app; otherwise it is
 * `InvoiceApplication`, which leads to a comparison or to the lender's page. `status` is used in
 * the PO flow only.
 */
import { Text, View } from 'react-native';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { LenderLogo } from '../../../components/loans/LenderLogo';
import { interestName, isShariaLender, lenderTints } from '../../../components/loans/lenderTints';
import { useNav } from '../../../core/navigation/navigation';
import { IconCheckBlue, IconInfoWarn } from '../../../foundation/icons';
import { makeStyles, row, tag } from '../../../foundation/theme';
import type { AvailableLoan, Financer, FinancingKind } from '../../../services/types/loan';
import { PoApplication } from './PoApplication';
import { useInvoiceApplication } from './useInvoiceApplication';

type CardLoanApplyProps = {
  /**
   * The order travels inside the lender's own fields. The flows get the whole object as `lender`,
   * and the order once more on its own.
   */
  data: Financer & { order: AvailableLoan };
  /** The state of the order's PO financing. */
  status?: string;
  pageType: FinancingKind;
};

/** What one lender offers for an order, and the way to apply for it. */
export function CardLoanApply({ data, status, pageType }: CardLoanApplyProps) {
  const styles = useStyles();
  // This one flag decides the tints, the name of the interest row and the "Syariah" pill, so the
  // three can't contradict each other.
  const isSharia = isShariaLender(data);
  const { light, border, strong } = lenderTints(isSharia);
  return (
    <View style={styles.card}>
      <View style={[styles.header, { backgroundColor: light, borderColor: border }]}>
        <LenderLogo icon={data.icon} isSharia={isSharia} />
        <Text numberOfLines={2} style={styles.name}>
          {data.name}
        </Text>
        {isSharia && <Text style={[styles.pill, { backgroundColor: strong }]}>Syariah</Text>}
      </View>
      <View style={styles.body}>
        <Term label="Plafon" value={data.plafon} isStrong />
        <Term label={interestName(isSharia)} value={data.interest} />
        <Term label="Tenor" value={data.tenor} />
        {Boolean(data.notes) && (
          <View style={styles.row}>
            <IconInfoWarn />
            <Text style={styles.notes}>{data.notes}</Text>
          </View>
        )}
        {pageType === 'po_financing' ? (
          <PoApplication lender={data} order={data.order} status={status} />
        ) : (
          <InvoiceApplication lender={data} order={data.order} />
        )}
      </View>
    </View>
  );
}

/**
 * `value` may be missing, in which case the row still shows its label with nothing after the
 * colon.
 */
type TermProps = { label: string; value?: string; isStrong?: boolean };

/**
 * The value is a Text nested in the label's Text, so both wrap as one paragraph. When `isStrong`
 * is off the style becomes `false`, which React Native ignores.
 */
function Term({ label, value, isStrong = false }: TermProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <IconCheckBlue width={16} height={16} />
      <Text style={styles.text}>
        {`${label} : `}
        <Text style={isStrong && styles.strong}>{value}</Text>
      </Text>
    </View>
  );
}

/**
 * The order is handed to the comparison as a parameter, so that screen gets this order and not one
 * chosen elsewhere. An order with a `submitted_note` can't be applied for again, but its lenders
 * can still be compared.
 */
type InvoiceApplicationProps = { order: AvailableLoan; lender: Financer };

/** For a loan against an invoice: compare the lenders, or go to this one's own page. */
function InvoiceApplication({ order, lender }: InvoiceApplicationProps) {
  const nav = useNav();
  const styles = useStyles();
  // Both buttons share `isBusy`, so the comparison shows as loading too while the application is
  // under way.
  const { isBusy, apply } = useInvoiceApplication(order, lender);
  return (
    <View style={styles.buttons}>
      <ButtonMain
        inverse
        title="Simulasi Pinjaman"
        isLoad={isBusy}
        customStylesTitle={styles.title}
        onPress={() => nav.navigate('loan-compare', { order })}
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

/**
 * `overflow` clips the tinted header to the card's outline. `flexShrink` lets a long lender name
 * give way, so that the pill beside it keeps its room.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, overflow: 'hidden' },
  header: { ...row, gap: 8, paddingHorizontal: 16, paddingVertical: 8, borderBottomWidth: 1 },
  name: { ...text.semiBold14, flexShrink: 1 },
  pill: {
    ...text.semiBold10,
    ...tag,
    borderRadius: 10,
    color: c.container,
  },
  body: { gap: 8, padding: 16 },
  row: { ...row, gap: 8 },
  text: { ...text.regular12, flex: 1, lineHeight: 18 },
  strong: { color: c.secondary },
  notes: { ...text.regular10, flex: 1, fontStyle: 'italic' },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 8 },
  // Both stay on one line each on a narrow phone.
  title: { fontSize: 12 },
}));
