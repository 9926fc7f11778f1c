/*
 * Draws one order as a card with its number, status, shipping summary and the actions that its
 * current state permits. The conditions are worked out on each render from the order alone; the
 * card keeps no state of its own. Pressing a button either navigates or hands the order to the
 * sending object or a callback from the parent.
 */
import { Text, View } from 'react-native';
import { BadgeRemainPayment, ButtonMainLine } from '../../../components/basic';
import { ButtonCancelShipment } from '../../../components/shipping/ButtonCancelShipment';
import { useNav } from '../../../core/navigation/navigation';
import type { Sending, SendingHost } from '../../../features/orders/sending/types';
import {
  checkShippingSubscriptionOrder,
  getCourierName,
  isOwnCourier,
} from '../../../foundation/orderShipping';
import { makeStyles } from '../../../foundation/theme';
import type { TransactionOrder } from '../../../services/types/order';

type OrderCardProps = {
  order: TransactionOrder;
  /**
   * Passed on as from when paying, and it turns on useButtonText when it is 'detail'.
   */
  host: SendingHost['name'];
  sending: Sending;
  onTrack: (order: TransactionOrder) => void;
  /**
   * Called once a shipment cancellation is fulfilled, so that the parent can fetch the order
   * again.
   */
  reload: () => void;
};

/** An order with the buttons that the order screens give it. */
export function OrderCard({ order, host, sending, onTrack, reload }: OrderCardProps) {
  const styles = useStyles();
  const nav = useNav();
  // The default covers a missing shipment, so the reads below give undefined instead of throwing.
  const { invoice_number, status_id, shipment = {} } = order;
  const isPaying = shipment.is_inprogress_payment_shipping_seller;

  // Titles double as React keys and must stay unique. Status 5 with no payment in progress shows
  // "Kirim Pesanan"; with one in progress, "Bayar Pengiriman" takes its place. "Ubah AWB" excludes
  // status 5, so it never appears beside "Kirim Pesanan". Boolean() turns the AWB text into a
  // flag, since an empty string would otherwise reach the View as a bare text child.
  const buttons: [title: string, isShown: boolean | undefined, onPress: () => void][] = [
    ['Kirim Pesanan', status_id === 5 && !isPaying, () => sending.start(order)],
    [
      'Bayar Pengiriman',
      isPaying,
      () => nav.navigate('payment-confirmation', { invoice_number, from: host }),
    ],
    [
      'Ubah AWB',
      status_id !== 5 && isOwnCourier(order) && !checkShippingSubscriptionOrder(order),
      () => nav.navigate('formAwb', { detail: order, action: 'edit' }),
    ],
    ['Lacak', Boolean(shipment.shipping_awb), () => onTrack(order)],
    [
      'Lihat Detail',
      status_id === 6 || status_id === 38,
      () => nav.navigate('deliveryStatus', { detail: order }),
    ],
  ];
  // Empty summary parts are filtered out before joining, so an order without an AWB shows courier
  // and payment type with one separator between them. The cancel button stands outside the list
  // because it is a component with its own props.
  return (
    <View style={styles.card} role="group" aria-label={invoice_number}>
      <View style={styles.row}>
        <Text style={styles.title}>{invoice_number}</Text>
        <Text style={styles.text}>{order.status?.name}</Text>
      </View>
      <Text style={styles.text}>
        {[getCourierName(shipment), shipment.shipping_awb, order.payment_type]
          .filter(Boolean)
          .join(' · ')}
      </Text>
      {isPaying && <BadgeRemainPayment expiredAt={shipment.expired_at_payment_shipping_seller} />}
      <View style={styles.buttons}>
        {buttons.map(
          ([title, isShown, onPress]) =>
            isShown && <ButtonMainLine key={title} title={title} onPress={onPress} />,
        )}
        {status_id === 37 && shipment.is_cancel_shipping_cost_seller && (
          <ButtonCancelShipment
            invoiceNumber={invoice_number}
            useButtonText={host === 'detail'}
            withBorder
            onSelectCourier={() => sending.chooseCourier(order)}
            onFulfilled={reload}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Defined after the component that uses it, which works because useStyles is called only on
 * render. The card theme is spread first so that gap and padding here win.
 */
const useStyles = makeStyles((_, text, card) => ({
  card: { ...card, gap: 8, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  title: text.bold14,
  text: text.regular12,
}));
