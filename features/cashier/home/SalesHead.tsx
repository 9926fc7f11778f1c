/*
 * Draws what stands above the list: a card with the total, the button that opens the filter, and a
 * chip for each choice in force. The total and its period come from the store, the chips from the
 * `filter` prop, so the two parts don't depend on each other here. Chips and the reset button
 * appear when `isFiltered` holds.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { useAppSelector } from '../../../core/state/appState';
import { setFullDate } from '../../../foundation/dates';
import { IconFilterOffline } from '../../../foundation/icons/controls';
import { rupiahIfKnown } from '../../../foundation/money';
import { asText } from '../../../foundation/text';
import { chip, makeStyles, row } from '../../../foundation/theme';
import { isFiltered, rangeText, type SaleFilter } from '../saleFilter';
import { selectSalesSummary } from '../selectors';

type SalesHeadProps = {
  /**
   * The filter in force, not the choices still being made in the sheet.
   */
  filter: SaleFilter;
  onFilter: () => void;
  onReset: () => void;
};

/** The head of the list of sales: their total, and by what they are narrowed. */
export function SalesHead({ filter, onFilter, onReset }: SalesHeadProps) {
  const styles = useStyles();
  return (
    <View style={styles.head}>
      <Total />
      <View style={styles.row}>
        <Text role="heading" style={styles.title}>
          Daftar Transaksi
        </Text>
        <Press style={styles.filter} onPress={onFilter} aria-label="Filter">
          <IconFilterOffline />
          <Text style={styles.link}>Filter</Text>
        </Press>
      </View>
      {isFiltered(filter) && (
        <View style={styles.chips}>
          <Press isSmall style={[styles.chip, styles.reset]} onPress={onReset} aria-label="Reset">
            <Text style={styles.link}>Reset</Text>
          </Press>
          {chipsOf(filter).map((text) => (
            <View key={text} style={styles.chip}>
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Choices that are not made drop out: no range text, the status Expired and the payment CASH give
 * `['Expired', 'Cash']`. A payment value other than CASH reads QRIS. The texts serve as React keys
 * too, so they have to differ.
 */
const chipsOf = ({ range, status, payment }: SaleFilter) =>
  [rangeText(range), status?.label, payment && (payment.value === 'CASH' ? 'Cash' : 'QRIS')].filter(
    (text) => typeof text === 'string' && text !== '',
  );

/** The server's sum over the period that it names itself. */
function Total() {
  const styles = useStyles();
  // Before there is a summary both fields are undefined, and `rupiahIfKnown` gets that instead of
  // a zero.
  const { list_price_total, filter_date } = useAppSelector(selectSalesSummary) ?? {};
  // Splits at a hyphen with blanks around it, so hyphens within a date stay. An empty
  // `filter_date` leaves `last` undefined, but then neither day is used.
  const [first, last] = asText(filter_date).split(' - ');
  return (
    <View style={styles.card}>
      <Text style={styles.text}>Total Transaksi</Text>
      <Text style={styles.total}>{rupiahIfKnown(list_price_total)}</Text>
      {/* The blank keeps its room. */}
      <Text style={styles.small}>
        {filter_date ? `${setFullDate(first)} - ${setFullDate(last)}` : ' '}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  head: { gap: 8 },
  card: { ...card, gap: 4, padding: 16, marginBottom: 8 },
  total: text.bold20,
  text: text.regular12,
  small: { ...text.regular12, color: c.textAshen },
  row,
  title: { ...text.bold16, flex: 1 },
  filter: { ...row, gap: 4, minHeight: 44 },
  link: { ...text.semiBold12, color: c.secondary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { ...chip(c), minHeight: 32, backgroundColor: c.container },
  reset: { borderColor: c.secondary },
}));
