/*
 * Chooses one button for the delivery: tracking, proof of sending or proof of receipt. A tap opens
 * the view of that name.
 */
import { DeliveryHint } from '../../delivery/DeliveryHint';
import type { OrderViewProps } from '../view.types';
import { FooterButton } from './FooterButton';

const READY = 37;

/** Proves the delivery by the seller's own courier, or follows any other. */
export function DeliveryFooter({ order, facts, operations }: OrderViewProps) {
  // A subscription shipment is tracked even if isOwnCourier is set.
  const isProven = facts.isOwnCourier && !facts.isShippingSubscription;
  if (!isProven) {
    const track = () => operations.openDelivery('tracking');
    // Overrides the busy state of FooterButton, so tracking stays possible during a change.
    return <FooterButton inverse title="Lacak" isLoad={false} onPress={track} />;
  }
  return order.status?.id === READY ? (
    <DeliveryHint name="proof">
      <FooterButton title="Upload Bukti Kirim" onPress={() => operations.openDelivery('proof')} />
    </DeliveryHint>
  ) : (
    <DeliveryHint name="receipt">
      <FooterButton
        title="Upload Bukti Penerimaan"
        onPress={() => operations.openDelivery('receipt')}
      />
    </DeliveryHint>
  );
}
