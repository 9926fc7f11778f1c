/*
 * Chooses what the footer offers for an order that is to be sent. The cases are tried in turn and
 * the first that fits wins: a shipment that can be canceled, a shipping payment in progress, a
 * service, and then plain sending. Sending goes through operations.handleSendOrder, which the
 * first case also uses for selecting a courier.
 */
import { useStyles } from '../../../../components/orders/styles';
import { BadgeRemainPayment } from '../../../../components/shipping/BadgeRemainPayment';
import { ButtonCancelShipment } from '../../../../components/shipping/ButtonCancelShipment';
import { useNav } from '../../../../core/navigation/navigation';
import { isServiceType } from '../../../../foundation/orderShipping';
import type { OrderViewProps } from '../useOrderDetail';
import { ButtonExtraTime } from './ButtonExtraTime';
import { FooterButton } from './FooterButton';

/** "Kirim Pesanan" with what belongs to it: payment, cancellation, more time. */
export function SendFooter(props: OrderViewProps) {
  const { order, facts, operations } = props;
  const nav = useNav();
  const { btnSendOrderJasa, textColorJasa } = useStyles();
  const { invoice_number, shipment } = order;
  if (facts.canCancelShipment) {
    return (
      <ButtonCancelShipment
        useButtonText
        invoiceNumber={invoice_number}
        orderName={order.sales_order_number}
        onSelectCourier={operations.handleSendOrder}
        onFulfilled={operations.onFetchData}
      />
    );
  }
  // When the countdown ends, the order is fetched again, so that the footer can be chosen anew
  // from its current state.
  if (shipment?.is_inprogress_payment_shipping_seller) {
    const pay = () => nav.navigate('payment-confirmation', { invoice_number, from: 'detail' });
    return (
      <>
        <BadgeRemainPayment
          expiredAt={shipment.expired_at_payment_shipping_seller}
          onEnd={operations.onFetchData}
        />
        <FooterButton title="Bayar Pengiriman" isLoad={false} onPress={pay} />
      </>
    );
  }
  if (isServiceType(order)) {
    return (
      <FooterButton
        title="Selesaikan Pekerjaan"
        customStylesBtn={btnSendOrderJasa}
        customStylesTitle={textColorJasa}
        onPress={operations.handleSendOrder}
      />
    );
  }
  // The button for more time decides by itself whether it shows, so no condition is needed here.
  return (
    <>
      <FooterButton title="Kirim Pesanan" onPress={operations.handleSendOrder} />
      <ButtonExtraTime {...props} />
    </>
  );
}
