import { Text, View } from 'react-native';
import { CourierLogo } from '../../../components/shipping/CourierLogo';
import { CourierPrice } from '../../../components/shipping/CourierPrice';
import { JoinPostal } from '../../../components/shipping/JoinPostal';
import { OrderLocation } from '../../../components/shipping/OrderLocation';
import { PriceGap } from '../../../components/shipping/PriceGap';
import { IconPickup, IconStore } from '../../../foundation/icons';
import { getShippingAddress } from '../../../foundation/text';
import { lineAbove, makeStyles, outlined, row } from '../../../foundation/theme';
import { PickupAddress } from './PickupAddress';
import type { PickupBodyProps } from './PickupOptions';
import { RadioShipment } from './RadioShipment';

/** The couriers whose outlets take parcels. */
export const COURIER_AVAILABLE_DROPOFF = ['pos'];

export const isAvailDropoff = (courierCode = '') => COURIER_AVAILABLE_DROPOFF.includes(courierCode);

/** For the courier that the seller has just chosen. */
export function FormThirdPartyInfo(props: PickupBodyProps) {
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

const useStyles = makeStyles((c, text) => ({
  box: { ...outlined(c), overflow: 'hidden', borderRadius: 4 },
  service: { ...row, gap: 8, padding: 16 },
  texts: { flex: 1 },
  name: text.bold14,
  text: text.regular12,
  options: { ...lineAbove(c), gap: 8, padding: 16, backgroundColor: c.card },
}));
