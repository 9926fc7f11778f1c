import { Text, View } from 'react-native';
import { Press } from '../../../../components/base/Press';
import { useStyles as useOrderStyles } from '../../../../components/orders/styles';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { getCourierName } from '../../../../foundation/orderShipping';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder } from '../../../../services/types/order';
import type { OrderFlows } from '../../useOrderFlows';
import { CardActions } from './CardActions';
import { CardDeadlines } from './CardDeadlines';
import { CardNotes } from './CardNotes';
import { CardProduct } from './CardProduct';
import { CardStatus } from './CardStatus';
import { CardTotals } from './CardTotals';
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
      <Press style={styles.status} onPress={open}>
        <CardStatus order={order} />
      </Press>
      <EFakturBadge order={order} />
      <CardDeadlines order={order} />
      <Press style={styles.body} onPress={open}>
        <Parties order={order} />
        <View style={styles.line} />
        <CardProduct order={order} />
        <CardTotals order={order} />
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
    <>
      {FEATURE_FLAG.TRX_LIST_COURIER_INFO && Boolean(shipment?.shipping_agency_name) && (
        <Text numberOfLines={2} adjustsFontSizeToFit style={styles.fact}>
          {getCourierName(shipment)}
        </Text>
      )}
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.buyer}>
          {users?.profile?.name}
        </Text>
        <View style={looks.viewDot}>
          <View style={looks.dot} />
        </View>
        <Text style={[styles.fact, styles.payment]}>{payment}</Text>
      </View>
      <Text style={styles.number}>{sales_order_number}</Text>
    </>
  );
}

const useStyles = makeStyles((c, text, card) => ({
  card: { ...card },
  status: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  body: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fact: text.regular12,
  // Of the two the name is cut.
  buyer: { ...text.bold12, flexShrink: 1 },
  payment: { flexShrink: 0 },
  number: { ...text.regular12, color: c.secondary },
  line: { height: 1, backgroundColor: c.border },
}));
