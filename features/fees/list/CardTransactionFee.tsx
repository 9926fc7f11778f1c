/*
 * Draws an invoice's number, date and total with a button for the details. It keeps no state, and
 * everything but the button's handler may be missing, so an incomplete invoice still gives a card.
 */
import { Text, View } from 'react-native';
import { ButtonMainLine } from '../../../components/buttons/ButtonMainLine';
import { formatDate } from '../../../foundation/dates';
import { setCurrency } from '../../../foundation/money';
import { lineBelow, makeStyles, row } from '../../../foundation/theme';

type CardTransactionFeeProps = {
  /**
   * Missing or empty, it is replaced by a dash.
   */
  invoice?: string;
  date?: string;
  /**
   * If `setCurrency` gives nothing for it, "Rp" stands alone.
   */
  total?: number;
  onDetailPress: () => void;
};

/** One monthly invoice. */
export function CardTransactionFee(props: CardTransactionFeeProps) {
  const { invoice, date, total, onDetailPress } = props;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={[styles.row, styles.head]}>
        <Text style={styles.number}>{invoice || '-'}</Text>
        <Text style={styles.muted}>{formatDate(date, 'DD MMMM YYYY')}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.muted}>Total</Text>
          <Text style={styles.total}>{`Rp${setCurrency(total) ?? ''}`}</Text>
        </View>
        <ButtonMainLine
          title="Lihat Detail"
          onPress={onDetailPress}
          styleContainer={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The spreads come first, so the sizes written after them win. `flex: 1` on the number and the
 * texts pushes the date and the button to the right edge.
 */
const useStyles = makeStyles((c, text, card) => ({
  card: { ...card, gap: 12, padding: 16 },
  row: { ...row, gap: 12 },
  head: { ...lineBelow(c), paddingBottom: 12 },
  number: { ...text.bold14, flex: 1 },
  texts: { flex: 1, gap: 2 },
  muted: { ...text.regular12, color: c.textAshen },
  total: text.bold14,
  button: { width: 120 },
}));
