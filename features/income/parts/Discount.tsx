/*
 * Shows promos as pages that are swiped sideways, or a short message when none is active. The list
 * goes through firstActive first, and what is left becomes one page each. Pressing a page hands
 * its whole note to the parent, as the card itself cuts it at three lines.
 */
import { ScrollView, Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { IconDiscount } from '../../../foundation/icons';
import { makeStyles, row, useRoom } from '../../../foundation/theme';
import type { IncomePromo } from '../../../services/types/income';
import { firstActive } from './firstActive';

type DiscountProps = {
  data?: readonly IncomePromo[];
  /**
   * Gets '' for a promo without a note. The second argument tells the parent that the text comes
   * from a promo.
   */
  onPressDiscount?: (note: string, kind: 'promo') => void;
};

/**
 * Made once, so that rendering without data does not create a new array each time.
 */
const NONE: readonly IncomePromo[] = [];

/** The promos on withdrawals, one at a time. */
export function Discount({ data = NONE, onPressDiscount }: DiscountProps) {
  const styles = useStyles();
  const { width } = useRoom();
  // Emptiness is checked after this step, so a list with nothing but inactive promos shows the
  // message, too. If the first of five is inactive and the others are active, the second, third
  // and fourth show.
  const shown = firstActive(data);
  if (shown.length === 0) return <ListEmptyComponent />;
  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
      {shown.map(({ title, note = '' }, index) => (
        <View key={index} style={[styles.page, { width }]}>
          <Press style={styles.card} onPress={() => onPressDiscount?.(note, 'promo')}>
            <View style={styles.row}>
              <IconDiscount />
              <Text style={styles.title}>{title}</Text>
            </View>
            <Text numberOfLines={3} style={styles.note}>
              {note}
            </Text>
          </Press>
        </View>
      ))}
    </ScrollView>
  );
}

function ListEmptyComponent() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Text style={styles.title}>Tidak Dapat Menampilkan Promo</Text>
      <Text style={styles.note}>Tidak ada promo yang tersedia</Text>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  page: { padding: 16 },
  card: { ...card, flexGrow: 1, gap: 8, padding: 12 },
  row: { ...row, gap: 8 },
  title: { ...text.bold14, flexShrink: 1 },
  note: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  empty: { alignItems: 'center', gap: 4, padding: 16 },
}));
