/*
 * Shows a titled amount above a foot with the number of invoices. While loading, bars stand in for
 * the amount and the count, but the title stays, as it is known beforehand. Minimum heights keep
 * the card from jumping when the values replace the bars.
 */
import { Text, View } from 'react-native';
import { rupiah, setCurrency } from '../../foundation/money';
import { lineAbove, makeStyles } from '../../foundation/theme';
import { SkeletonTextLoader } from '../dashboard/SkeletonTextLoader';

type CardSummaryLoanProps = {
  title: string;
  /**
   * Not looked at while isLoading is set, so a stale or absent amount doesn't show up in the
   * meantime.
   */
  price?: number;
  /** How many invoices the amount is about. */
  invoice?: number;
  /**
   * Takes precedence over both values. Once it is off, a count of 0 and an absent count read the
   * same: that there are no invoices yet.
   */
  isLoading?: boolean;
};

/** An amount that the seller owes on loans. */
export function CardSummaryLoan({ title, price, invoice, isLoading }: CardSummaryLoanProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.body}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.amountRow}>
          {isLoading ? (
            <SkeletonTextLoader height={14} />
          ) : (
            <Text style={styles.amount}>{rupiah(price)}</Text>
          )}
        </View>
      </View>
      <View style={styles.foot}>
        {isLoading ? (
          <SkeletonTextLoader width={70} />
        ) : (
          <Text style={styles.count}>
            {invoice ? `${setCurrency(invoice)} Invoice` : 'Belum Ada Invoice'}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The minimum heights match the texts: 20 is the amount's line height, and 34 is the count's line
 * of 18 plus a padding of 8 above and below. The body grows, so the foot stays at the bottom when
 * a taller neighbour stretches the card.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, flex: 1, overflow: 'hidden' },
  body: { flexGrow: 1, gap: 4, padding: 12 },
  title: { ...text.regular12, color: c.textInactive },
  amountRow: { justifyContent: 'center', minHeight: 20 },
  amount: { ...text.bold14, lineHeight: 20 },
  // As high with a bar as with its text.
  foot: {
    ...lineAbove(c),
    justifyContent: 'center',
    minHeight: 34,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: c.card,
  },
  count: { ...text.regular12, lineHeight: 18 },
}));
