/*
 * Draws one row of a timeline: a clock with the connecting line under it, and beside it a card
 * with the status, the reason for the rejection and the time. It loads nothing and keeps no state;
 * what it shows comes from its props, and the card's look from the shared order styles.
 */
import { Text, View } from 'react-native';
import { useStyles } from '../../../../../components/orders/styles';
import { formatDate } from '../../../../../foundation/dates';
import { IconClock } from '../../../../../foundation/icons';
import { makeStyles, useColors, useRoom } from '../../../../../foundation/theme';

/**
 * All are optional, so a caller can pass fields straight from a step that lacks some.
 */
type TaxInvoiceStepProps = { status?: string; reason?: string; date?: string };

/** The newest step of an order whose buyer wants another tax invoice. */
export function TaxInvoiceStep({ status, reason = '', date }: TaxInvoiceStepProps) {
  // The default for reason matters because it goes into a template string, where undefined would
  // be printed as a word.
  const { secondary } = useColors();
  const { width } = useRoom();
  const look = useStyles();
  const styles = useOwnStyles();
  // The card takes 65% of the width from useRoom: 400 gives 260.
  return (
    <View style={styles.row}>
      <View style={styles.pointer}>
        <IconClock width={30} height={30} color={secondary} />
        <View style={look.timeline} />
      </View>
      <View style={[look.fakturCard, look.fakturCardNewest, styles.card, { width: width * 0.65 }]}>
        <View style={look.fakturWarning}>
          <Text style={look.fakturTextWarning}>{status}</Text>
        </View>
        <Text style={look.reason}>{`Alasan ditolak: ${reason}`}</Text>
        <Text style={look.reason}>{`${formatDate(date, 'DD MMM YYYY, HH:mm:ss')} WIB`}</Text>
      </View>
    </View>
  );
}

const useOwnStyles = makeStyles(() => ({
  row: { flexDirection: 'row', gap: 8 },
  pointer: { alignItems: 'center' },
  card: { gap: 4 },
}));
