/*
 * Draws one step of an order's history: a tick with a line down to the next step, and beside it a
 * card with the status, a note and the time. The status type, or else its text, picks the colours
 * of the label, and the newest step stands out by its background while the others are greyed. A
 * sent order's step also gets a link to its delivery, which takes the order from the store and not
 * from the props.
 */
import { Text, View } from 'react-native';
import { useNav } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/state/appState';
import { formatDate, type Moment } from '../../foundation/dates';
import { IconTickCircle } from '../../foundation/icons';
import { STEP } from '../../foundation/orderStatus';
import { asText } from '../../foundation/text';
import { makeStyles, tag, ubuntu } from '../../foundation/theme';
import type { TransactionLog } from '../../services/types/order';
import { ButtonText } from '../buttons/ButtonText';
import { useStyles as useOrderStyles } from './styles';

type CardOrderStatusProps = {
  /** Given where the step of a sent order leads to its delivery. */
  data?: TransactionLog;
  /** The newest step. */
  active?: boolean;
  statusType?: 'rejected' | 'success' | '';
  statusText?: string;
  description?: string;
  date?: Moment;
  /** No step follows. */
  end?: boolean;
};

/**
 * Compared letter for letter: with other words, a step without a type gets the plain colours.
 */
const FAILED = 'Penarikan Dana Gagal';

/** One step of an order's history. */
export function CardOrderStatus(props: CardOrderStatusProps) {
  const { data, active = false, statusType = '', statusText = '', end = false } = props;
  const { timeline } = useOrderStyles();
  const styles = useStyles();
  // The result is the name of a style below, so a new kind needs a style too. A given type wins
  // over the text: 'success' stays as it is, '' with the text of `FAILED` becomes 'rejected', and
  // '' with any other text becomes 'other'.
  const kind = statusType || (statusText === FAILED ? 'rejected' : 'other');
  // A description of nothing but spaces counts as none, and leaves no empty line in the card.
  const note = asText(props.description).trim();
  // False for the newest step, which React Native skips in a list of styles. Else it comes after
  // `text` and replaces only its colour.
  const fade = !active && styles.former;
  return (
    <View style={styles.row}>
      <View style={styles.pointer}>
        <IconTickCircle width={20} height={20} />
        {!end && <View style={timeline} />}
      </View>
      <View style={[styles.card, active && styles.active]}>
        <Text style={[styles.status, styles[kind]]}>{statusText}</Text>
        {Boolean(note) && <Text style={[styles.text, fade]}>{note}</Text>}
        <Text style={[styles.text, fade]}>{formatDate(props.date, 'DD MMM YYYY, HH:mm:ss')}</Text>
        {data?.status_id === STEP.SENT && <DeliveryLink />}
      </View>
    </View>
  );
}

/**
 * A component of its own, so that only a card with the link reads the store. It hands over the
 * order of the detail screen, so the card has to belong to that order.
 */
function DeliveryLink() {
  const nav = useNav();
  const detail = useAppSelector((state) => state.transaction.detailTransaction.data);
  return (
    <ButtonText title="Lihat Detail" onPress={() => nav.navigate('deliveryStatus', { detail })} />
  );
}

/**
 * `active` replaces the white of `card`, and so has to follow it in the list.
 */
const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', gap: 8 },
  pointer: { alignItems: 'center', paddingTop: 12 },
  card: { flex: 1, gap: 4, padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' },
  active: { backgroundColor: c.containerMilky },
  status: { ...tag, alignSelf: 'flex-start', fontFamily: ubuntu.medium, fontSize: 12 },
  rejected: { color: c.textError, backgroundColor: c.errorAccent },
  success: { color: c.success, backgroundColor: c.successAccent },
  other: { color: c.text, backgroundColor: c.containerTint },
  text: { fontFamily: ubuntu.regular, fontSize: 12, lineHeight: 18, color: c.text },
  former: { color: c.textPlaceholder },
}));
