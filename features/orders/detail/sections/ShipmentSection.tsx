/*
 * Shows where an order goes and who brings it. An order to be collected gets the name and address
 * of the place; otherwise the courier, the waybill and the recipient are listed, with the courier
 * rows left out for service orders. The facts and a feature flag decide which button stands beside
 * the waybill number, and its press leads either to the edit form or into the delivery flow.
 * Courier details entered by the seller close the section in both cases.
 */
import { Text, View } from 'react-native';
import { ButtonText } from '../../../../components/buttons/ButtonText';
import { CopyFact, Fact } from '../../../../components/orders/Fact';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { FEATURE_FLAG } from '../../../../core/flags/featureFlag';
import { useNav } from '../../../../core/navigation/navigation';
import { analyticsLog } from '../../../../core/reporting/analytics';
import { formatDate } from '../../../../foundation/dates';
import { setPhoneNumber } from '../../../../foundation/numbers';
import { isCollected } from '../../../../foundation/orderShipping';
import { makeStyles } from '../../../../foundation/theme';
import type { TransactionOrder, ShippingAddress } from '../../../../services/types/order';
import { DeliveryHint } from '../../delivery/DeliveryHints';
import { joined } from '../../documents/texts';
import type { OrderViewProps } from '../useOrderDetail';

/** "Pengiriman" or "Ambil di Tempat". */
export function ShipmentSection(props: OrderViewProps) {
  const styles = useStyles();
  const { shipping_address: to = {}, self_shipment_info } = props.order;
  // Decides both the title and the body, so the two cannot disagree.
  const isPickup = isCollected(props.order);
  // The block with the seller's courier stands outside the pickup choice and needs only a
  // filled-in name. That check also means the card below can print the name without a fallback.
  return (
    <>
      <SectionTitle>{isPickup ? 'Ambil di Tempat' : 'Pengiriman'}</SectionTitle>
      {isPickup ? (
        <Text style={styles.text}>{`${to.address_name ?? ''}\n${to.address ?? ''}`}</Text>
      ) : (
        <>
          {!props.facts.isServiceOrder && <CourierRows {...props} />}
          <View style={styles.group}>
            <Text style={styles.label}>Alamat Penerima</Text>
            <Text style={styles.text}>{recipientOf(to)}</Text>
          </View>
        </>
      )}
      {Boolean(self_shipment_info?.sent?.name) && <Courier {...self_shipment_info} />}
    </>
  );
}

/** Who brings the order, as the seller has entered it. */
function Courier({ sent = {} }: NonNullable<TransactionOrder['self_shipment_info']>) {
  const styles = useStyles();
  // The date and the time are separate fields, so they are put side by side on the last line; a
  // missing time leaves the date alone.
  const day = formatDate(sent.date, 'YYYY-MM-DD');
  return (
    <DeliveryHint name="courier">
      <View style={styles.courier}>
        <Text style={styles.label}>Detail Kurir</Text>
        <Text
          style={styles.text}
        >{`${sent.name}\n${sent.phone ?? ''}\n${day} ${sent.time ?? ''}`}</Text>
      </View>
    </DeliveryHint>
  );
}

/**
 * Builds three lines: name, phone and place. The 0 is put in front of whatever setPhoneNumber
 * returns.
 */
function recipientOf(to: ShippingAddress) {
  const { recipient = '', address = '', district = '', city = '', province = '' } = to;
  const phone = `0${setPhoneNumber(to.recipient_phone)}`;
  // The separators are fixed: address 'a', district 'b', city 'c', province 'd' and zipcode '1'
  // give "a b, c, d, 1", and an empty part still leaves its comma.
  const place = `${address} ${district}, ${city}, ${province}, ${to.zipcode ?? ''}`;
  return [recipient, phone, place].join('\n');
}

/** Courier and waybill, with "Lacak" or "Ubah AWB". */
function CourierRows(props: OrderViewProps) {
  // The props are also kept whole, because the waybill button needs the operations and flows
  // besides these two.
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
 * The order of the checks matters: own delivery wins and offers editing even with a subscription.
 * After that, a subscription with its flag off shows no button, and the rest can be tracked.
 */
function WaybillButton({ order, facts, operations, flows }: OrderViewProps) {
  const nav = useNav();
  if (facts.isOwnDelivery) {
    const change = () => {
      // The form gets the callback as a navigation parameter, along with the order to edit.
      const callback = operations.callbackFunction;
      nav.navigate('formAwb', { detail: order, action: 'edit', callback });
      analyticsLog('detail_transaksi_ubah_awb');
    };
    return <ButtonText title="Ubah AWB" onPress={change} />;
  }
  if (facts.isShippingSubscription && !FEATURE_FLAG.SHIPMENT_SUBSCRIPTION_TRACK) return null;
  return <ButtonText title="Lacak" onPress={() => flows.delivery.open('tracking', order)} />;
}

/** The buyer's courier and, in a line of its own, the one that the seller has chosen instead. */
function getKurirName(shipment: TransactionOrder['shipment'] = {}, pickupLabel: string) {
  const { shipping_agency_name, shipping_agency_name_seller } = shipment;
  // The seller's agency alone decides this: a seller's method without an agency is ignored, and
  // the buyer's agency and method are shown on one line.
  if (!shipping_agency_name_seller) {
    return joined(' - ', shipping_agency_name, shipment.shipping_method_name, pickupLabel);
  }
  const { shipping_method_name_seller } = shipment;
  const chosen = joined(
    ' - ',
    shipping_agency_name_seller,
    shipping_method_name_seller,
    pickupLabel,
  );
  // With buyer's agency 'A', seller's agency 'B' and method 'C', the first line is 'A' and the
  // second starts with 'B' and 'C'. The pickup label goes with the seller's choice, not with the
  // buyer's. A missing buyer's agency leaves the first line empty.
  return `${shipping_agency_name ?? ''}\n${chosen}`;
}

const useStyles = makeStyles((c, text, card) => ({
  group: { gap: 4 },
  label: text.semiBold12,
  text: { ...text.regular12, lineHeight: 18 },
  courier: { ...card, gap: 4, padding: 12, backgroundColor: c.card },
}));
