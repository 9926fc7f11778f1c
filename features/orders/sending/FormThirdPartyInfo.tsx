/*
 * Shows the courier and service that the seller picked, with the address, the price and, for the
 * postal courier, the ways to hand over the parcel. It keeps no state: the radios report to the
 * parent through onDeliveryChange, and the parent's delivery value comes back to mark one of them.
 * Taking a radio back reports undefined, which hides the pickup address and disables the parent's
 * button. Other couriers get no radios, so the parent's initial 'pickup' stands and the address
 * shows.
 */
import { Text, View } from 'react-native';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { CourierLogo } from '../../../components/shipping/CourierLogo';
import { CourierPrice } from '../../../components/shipping/CourierPrice';
import { JoinPostal } from '../../../components/shipping/JoinPostal';
import { OrderLocation } from '../../../components/shipping/OrderLocation';
import { PriceGap } from '../../../components/shipping/PriceGap';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { IconPickup, IconStore } from '../../../foundation/icons';
import { getSellerAddress, getShippingAddress } from '../../../foundation/text';
import { lineAbove, makeStyles, outlined, row } from '../../../foundation/theme';
import type { PickupBodyProps } from './PickupOptions';
import { RadioShipment } from './RadioShipment';

/** The couriers whose outlets take parcels. */
export const COURIER_AVAILABLE_DROPOFF = ['pos'];

/**
 * Needs the exact code, whereas the parent's isPostal accepts a code that merely contains 'pos'.
 * So 'pos' gets both radios, while a longer code such as 'pos2' would get the pickup radio alone.
 * A missing code becomes an empty string and yields false.
 */
export const isAvailDropoff = (courierCode = '') => COURIER_AVAILABLE_DROPOFF.includes(courierCode);

/** For the courier that the seller has just chosen. */
export function FormThirdPartyInfo(props: PickupBodyProps) {
  // The price gap is left out when isTempo is set, though the service's price still shows.
  const { detail, dataShippingSubs: choice, isPostal, isTempo, delivery } = props;
  const styles = useStyles();
  const courierName = choice.courier_name ?? '';
  return (
    <>
      <OrderLocation
        address={detail.shipping_address && getShippingAddress(detail.shipping_address)}
        cost={props.shippingCost}
        isTempo={isTempo}
      />
      <View style={styles.box}>
        <View style={styles.service}>
          <CourierLogo {...choice} />
          <View style={styles.texts}>
            <Text style={styles.name}>{choice.service_type_name}</Text>
            <Text style={styles.text}>{choice.service_type_desc}</Text>
          </View>
          <CourierPrice price={choice.price} before={choice.price_before_discount} />
        </View>
        {!isTempo && <PriceGap gap={choice.price_gap} />}
        {isPostal && (
          <View style={styles.options}>
            <RadioShipment
              active={delivery === 'pickup'}
              icon={<IconPickup />}
              title="Dijemput Kurir"
              description={`${courierName} akan menjemput paket ke alamat Anda`}
              onRadioChange={(isOn) => props.onDeliveryChange(isOn ? 'pickup' : undefined)}
            />
            {isAvailDropoff(choice.courier_code) && (
              <RadioShipment
                active={delivery === 'dropoff'}
                icon={<IconStore />}
                title="Antar ke Gerai"
                description={`Drop paket ke gerai ${courierName} terdekat`}
                onRadioChange={(isOn) => props.onDeliveryChange(isOn ? 'dropoff' : undefined)}
              />
            )}
          </View>
        )}
      </View>
      {delivery === 'pickup' && <PickupAddress />}
      {isPostal && <JoinPostal />}
    </>
  );
}

/** Where the courier fetches the parcel, and whom it calls. */
function PickupAddress() {
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  // The user may have no seller record; name and number then fall back to a dash, and the phone
  // line reads "(+-)".
  const { name, phone_number } = user.seller ?? {};
  return (
    <View style={styles.pickupBox}>
      <SectionTitle>Alamat Penjemputan</SectionTitle>
      <Text style={styles.pickupName}>{name || '-'}</Text>
      <Text style={styles.text}>{`(+${phone_number || '-'})`}</Text>
      <Text style={styles.text}>{getSellerAddress(user)}</Text>
    </View>
  );
}

/**
 * Hiding the overflow keeps the shaded options area inside the rounded corners of the box.
 */
const useStyles = makeStyles((c, text) => ({
  box: { ...outlined(c), overflow: 'hidden', borderRadius: 4 },
  service: { ...row, gap: 8, padding: 16 },
  texts: { flex: 1 },
  name: text.bold14,
  text: text.regular12,
  options: { ...lineAbove(c), gap: 8, padding: 16, backgroundColor: c.card },
  pickupBox: { ...outlined(c), gap: 4, padding: 16, borderRadius: 4 },
  pickupName: text.regular14,
}));
