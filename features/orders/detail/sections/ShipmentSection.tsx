import { Text, View } from 'react-native';
import { SectionTitle } from '../../../../components/orders/SectionTitle';
import { formatDate } from '../../../../foundation/dates';
import { setPhoneNumber } from '../../../../foundation/numbers';
import { isCollected } from '../../../../foundation/orderShipping';
import { makeStyles } from '../../../../foundation/theme';
import type { ShippingAddress, TransactionOrder } from '../../../../services/types/order';
import { DeliveryHint } from '../../delivery/DeliveryHint';
import type { OrderViewProps } from '../view.types';
import { CourierRows } from './CourierRows';

/** "Pengiriman" or "Ambil di Tempat". */
export function ShipmentSection(props: OrderViewProps) {
  const styles = useStyles();
  const { shipping_address: to = {}, self_shipment_info } = props.order;
  const isPickup = isCollected(props.order);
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

function recipientOf(to: ShippingAddress) {
  const { recipient = '', address = '', district = '', city = '', province = '' } = to;
  const phone = `0${setPhoneNumber(to.recipient_phone)}`;
  const place = `${address} ${district}, ${city}, ${province}, ${to.zipcode ?? ''}`;
  return [recipient, phone, place].join('\n');
}

const useStyles = makeStyles((c, text) => ({
  group: { gap: 4 },
  label: text.semiBold12,
  text: { ...text.regular12, lineHeight: 18 },
  courier: {
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: c.border,
    backgroundColor: c.card,
  },
}));
