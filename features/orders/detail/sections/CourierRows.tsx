/*
 * Draws the courier row and the waybill row of an order, with at most one button beside the
 * waybill number. The courier text is put together from the shipment and the pickup label, while
 * the button is chosen from the derived facts and a feature flag. The props are handed on whole,
 * because the button also needs the operations.
 */
import { ButtonText } from '../../../../components/buttons/ButtonText';
import { CopyFact, Fact } from '../../../../components/orders/Fact';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useNav } from '../../../../core/navigation/navigation';
import { analyticsLog } from '../../../../core/reporting/analytics';
import type { TransactionOrder } from '../../../../services/types/order';
import type { OrderViewProps } from '../view.types';

/** Courier and waybill, with "Lacak" or "Ubah AWB". */
export function CourierRows(props: OrderViewProps) {
  const { order, facts } = props;
  return (
    <>
      <Fact label="Kurir" value={getKurirName(order.shipment, facts.pickupLabel)} />
      <CopyFact label="No Resi" number={order.shipment?.shipping_awb}>
        <WaybillButton {...props} />
      </CopyFact>
    </>
  );
}

/**
 * Own courier without a shipping subscription means the number can be edited. With a subscription,
 * tracking is offered only if the flag is on, even for an own courier. Other orders get tracking.
 */
function WaybillButton({ order, facts, operations }: OrderViewProps) {
  const nav = useNav();
  if (facts.isOwnCourier && !facts.isShippingSubscription) {
    const change = () => {
      const callback = operations.callbackFunction;
      nav.navigate('formAwb', { detail: order, action: 'edit', callback });
      analyticsLog('detail_transaksi_ubah_awb');
    };
    return <ButtonText title="Ubah AWB" onPress={change} />;
  }
  if (facts.isShippingSubscription && !FEATURE_FLAG.SHIPMENT_SUBSCRIPTION_TRACK) return null;
  return <ButtonText title="Lacak" onPress={() => operations.openDelivery('tracking')} />;
}

/**
 * Empty parts are dropped before joining, so no stray dash appears: ('A', undefined, 'B') gives "A
 * - B".
 */
const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' - ');

/** The buyer's courier and, in a line of its own, the one that the seller has chosen instead. */
function getKurirName(shipment: TransactionOrder['shipment'] = {}, pickupLabel: string) {
  const { shipping_agency_name, shipping_agency_name_seller } = shipment;
  // Without a seller's choice the result is a single line, and the method shown is the buyer's.
  if (!shipping_agency_name_seller) {
    return join(shipping_agency_name, shipment.shipping_method_name, pickupLabel);
  }
  const { shipping_method_name_seller } = shipment;
  const chosen = join(shipping_agency_name_seller, shipping_method_name_seller, pickupLabel);
  return `${shipping_agency_name ?? ''}\n${chosen}`;
}
