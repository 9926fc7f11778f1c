import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { getCourierName } from '../../../../foundation/orderShipping';
import { makeStyles, row } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import type { OrderFlows } from '../../useOrderFlows';
import { CardActions } from './CardActions';
import { CardNotes } from './CardNotes';
import { CardProduct } from './CardProduct';
import { CardDeadlines, CardStatus } from './CardStatus';
import { EFakturBadge } from './EFakturBadge';
import type { CardTour } from './TourStep';

export type OrderCardProps = {
  order: TransactionOrder;
  flows: () => OrderFlows;
  /** The seller doesn't collect value added tax. */
  isNonPkp: boolean;
  onOpen: (order: TransactionOrder) => void;
  /** The order has changed by a way of its own. */
  onReload: () => void;
  /** Points at the card's button. */
  tour?: CardTour;
};

/** One order of a list. All of it but its buttons opens the order. */
export function OrderCard({ onOpen, ...card }: OrderCardProps) {
  const { order, flows, isNonPkp } = card;
  const styles = useStyles();
  const open = () => onOpen(order);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Press style={styles.status} onPress={open}>
          <CardStatus order={order} />
        </Press>
        <EFakturBadge order={order} />
        <CardDeadlines order={order} />
      </View>
      <Press style={styles.body} onPress={open}>
        <Parties order={order} />
        <View style={styles.line} />
        <CardProduct order={order} />
      </Press>
      <CardNotes
        order={order}
        isNonPkp={isNonPkp}
        onHelp={(paid) => flows().payout.handleOnPress(paid)}
      />
      <CardActions {...card} />
    </View>
  );
}

/** Who brings the order to whom, and how it is paid. */
function Parties({ order }: Pick<OrderCardProps, 'order'>) {
  const { shipment, users, payment_type, payment_term, sales_order_number } = order;
  const styles = useStyles();
  const looks = useOrderStyles();
  const payment =
    payment_type === 'postpaid'
      ? `Pembelian Tempo ${payment_term ?? ''} Hari`
      : 'Pembelian Langsung';
  return (
    <View>
      {FEATURE_FLAG.TRX_LIST_COURIER_INFO && Boolean(shipment?.shipping_agency_name) && (
        <Text numberOfLines={2} adjustsFontSizeToFit style={styles.fact}>
          {getCourierName(shipment)}
        </Text>
      )}
      <View style={styles.row}>
        <View style={styles.buyer}>
          <Text numberOfLines={1} style={styles.name}>
            {users?.profile?.name}
          </Text>
          <View style={looks.viewDot}>
            <View style={looks.dot} />
          </View>
          <Text style={[styles.fact, styles.payment]}>{payment}</Text>
        </View>
        <Text style={styles.number}>{sales_order_number}</Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card,
  // What has no room beside the status is below it: on small phones the time that is left.
  head: {
    ...row,
    flexWrap: 'wrap',
    columnGap: 8,
    rowGap: 4,
    paddingHorizontal: 12,
    paddingTop: 12,
  },
  status: { flexGrow: 1, maxWidth: '100%' },
  body: { gap: 4, paddingHorizontal: 12, paddingTop: 4, paddingBottom: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  buyer: { ...row, maxWidth: '100%' },
  fact: text.regular12,
  // Of the two the name is cut.
  name: { ...text.bold12, flexShrink: 1 },
  payment: { flexShrink: 0 },
  number: { ...text.regular12, color: c.secondary },
  line: { height: 1, backgroundColor: c.border },
}));
