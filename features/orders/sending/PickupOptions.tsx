/*
 * Offers the ways to hand over the parcel as radio buttons, with the pickup address below while
 * pickup is chosen. The parent owns the choice: a press reports the new way through
 * onDeliveryChange, and the returned delivery value marks the button. The postal courier gets a
 * header with logo and service plus a second option for its outlets; other couriers get one option
 * with the logo beside it. Names and logo come from the subscription's choice for an own courier
 * and from the order's shipment otherwise.
 */
import { Text, View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { RadioButton } from '../../../components/choices/RadioButton';
import { SectionTitle } from '../../../components/orders/SectionTitle';
import { NoteBox } from '../../../components/shipping/NoteBox';
import type { ShipsubsChoice } from '../../../components/shipping/choice';
import { analyticsShipSubs } from '../../../core/reporting/analytics';
import { selectUser } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { asText, getSellerAddress } from '../../../foundation/text';
import { makeStyles, outlined, row } from '../../../foundation/theme';
import type { TransactionOrder } from '../../../services/types/order';
import type { DeliveryType } from './flow';

export type PickupBodyProps = {
  detail: TransactionOrder;
  /** The subscription's courier; an empty record when the buyer chose one. */
  dataShippingSubs: ShipsubsChoice;
  /**
   * Both callers set this when the order's payment type is 'postpaid'.
   */
  isTempo: boolean;
  /** What the buyer paid for shipping. */
  shippingCost: number;
  /** The buyer left the delivery to the seller. */
  isOwn: boolean;
  /** Only the postal courier leaves a choice. */
  isPostal: boolean;
  /**
   * The parent passes an empty string when no name is known, so it can go straight into the texts.
   */
  courierName: string;
  /**
   * Undefined means that nothing is chosen: no option is marked and the address is hidden.
   */
  delivery: DeliveryType | undefined;
  onDeliveryChange: (delivery: DeliveryType | undefined) => void;
};

/** For the courier that the buyer chose; in some builds for the subscription's, too. */
export function PickupOptions(props: PickupBodyProps) {
  const { detail, dataShippingSubs, isOwn, isPostal, courierName, delivery } = props;
  const styles = useStyles();
  const user = useAppSelector(selectUser);
  const { name, phone_number } = user.seller ?? {};
  // Either source may lack an image; Logo then draws nothing.
  const logo = isOwn ? dataShippingSubs.logo : detail.shipment?.image;
  // Takes the way first and returns the press handler. It never reports undefined, so pressing the
  // chosen way again keeps it. An own courier also logs the press, for example as
  // m_ss_3_sel_dropoff.
  const choose = (next: DeliveryType) => () => {
    props.onDeliveryChange(next);
    if (isOwn) analyticsShipSubs(`m_ss_3_sel_${next}`);
  };
  // Only the postal courier's options are highlighted; with a single option there is nothing to
  // tell apart.
  const look = (kind: DeliveryType) => [
    styles.option,
    isPostal && delivery === kind && styles.active,
  ];
  // The trailing space belongs to the name, so that a missing name leaves no double space. An own
  // courier called Pos Nusantara gives "gerai Pos Nusantara terdekat", and one without a name
  // gives "gerai terdekat".
  const outlet = isOwn ? courierName && `${courierName} ` : 'PosAja! ';
  return (
    <>
      <SectionTitle>Kurir</SectionTitle>
      {isPostal && (
        <View style={styles.row}>
          <Logo address={logo} style={styles.square} />
          <Text style={styles.courier}>
            {isOwn
              ? `${courierName} ${dataShippingSubs.courier_service_name ?? ''}`
              : `${courierName} - ${detail.shipment?.shipping_method_name ?? ''}`}
          </Text>
        </View>
      )}
      {isPostal && <SectionTitle>Metode Pengiriman Barang</SectionTitle>}
      <View style={look('pickup')}>
        <RadioButton
          active={delivery === 'pickup'}
          notPOS={!isPostal}
          label="Dijemput Kurir"
          labelDesc={
            isPostal
              ? 'PosAja! akan menjemput paket ke alamat Anda'
              : `${courierName} - akan menjemput paket ke alamat Anda`
          }
          onPress={choose('pickup')}
          customStyles={styles.radio}
        />
        {!isPostal && <Logo address={logo} style={styles.wide} />}
      </View>
      {isPostal && (
        <View style={look('dropoff')}>
          <RadioButton
            active={delivery === 'dropoff'}
            label="Diantar ke gerai"
            labelDesc={`Drop paket ke gerai ${outlet}terdekat`}
            onPress={choose('dropoff')}
            customStyles={styles.radio}
          />
        </View>
      )}
      {delivery === 'pickup' && (
        <>
          <SectionTitle>Alamat Penjemputan</SectionTitle>
          <View style={styles.address}>
            <Text style={styles.name}>{`${asText(name)} - ${asText(phone_number)}`}</Text>
            <Text style={styles.text}>{getSellerAddress(user)}</Text>
          </View>
        </>
      )}
      {isOwn && props.isTempo && <WhySellerPays />}
    </>
  );
}

/**
 * Tells the seller why shipping on a credit order is charged to them for the time being; shown for
 * an own courier only.
 */
function WhySellerPays() {
  const styles = useStyles();
  return (
    <NoteBox>
      <Text style={styles.question}>Mengapa Penjual Perlu Membayar Biaya Pengiriman?</Text>
      <Text style={styles.text}>
        Biaya pengiriman akan dibebankan sementara ke penjual dalam skema pembayaran tempo untuk
        menghindari keterlambatan dana biaya pengiriman dari pembeli ke pihak ekspedisi.
      </Text>
    </NoteBox>
  );
}

/**
 * Width and height are required, so each use has to fix the size of its image.
 */
type LogoProps = { address?: string; style: { width: number; height: number } };

/**
 * Boolean turns a missing or empty address into false, which React renders as nothing; a bare
 * string would be text outside a Text element, which React Native doesn't accept.
 */
const Logo = ({ address, style }: LogoProps) =>
  Boolean(address) && <FileImage source={{ uri: address }} style={style} resizeMode="contain" />;

/**
 * The option draws the frame around the radio button and the logo, hence the zero border width on
 * the radio itself. The active colours work because they come later in the style array.
 */
const useStyles = makeStyles((c, text) => ({
  question: { ...text.bold14, color: '#1D2939' },
  row: { ...row, gap: 12 },
  square: { width: 64, height: 64 },
  wide: { width: 100, height: 50, marginRight: 12 },
  courier: { ...text.regular14, flex: 1 },
  option: { ...row, ...outlined(c), borderRadius: 5 },
  active: { borderColor: c.secondary, backgroundColor: c.containerMilky },
  radio: { flex: 1, borderWidth: 0 },
  address: { ...outlined(c), gap: 4, padding: 12, borderRadius: 4 },
  name: text.bold12,
  text: text.regular12,
}));
