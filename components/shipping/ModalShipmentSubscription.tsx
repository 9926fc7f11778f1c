/*
 * Draws a dialog that promotes the marketplace's couriers with a picture, a list of advantages and
 * two ways on. It keeps no state: the caller decides through visible when it appears, and has to
 * hide it after a press, because neither button calls onClose. Being shown only once is therefore
 * up to the caller too.
 */
import { Image, Text, View } from 'react-native';
import { IconCheckCircleYellow } from '../../foundation/icons';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { makeStyles, row, DIALOG, useRoom } from '../../foundation/theme';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { ButtonText } from '../buttons/ButtonText';
import { DialogCard } from '../dialogs/DialogCard';

type ModalShipmentSubscriptionProps = {
  visible: boolean;
  /** The back key and a tap beside it. */
  onClose: () => void;
  /**
   * The main button, by which the seller says the message is understood.
   */
  onPress: () => void;
  /**
   * The underlined link for more information. It is separate from onPress so that the caller can
   * tell reading on from agreeing.
   */
  onPressInfoVorna: () => void;
};

/**
 * Each text is also the React key of its line, so no two may be equal.
 */
const GAINS = [
  'Input No. resi otomatis dan bisa dilacak',
  'Harga bersaing integrasi banyak kurir',
  'Otomatis diterima pembeli gak pake lama ',
];

/** Tells a seller once what the marketplace's couriers are good for. */
export function ModalShipmentSubscription(props: ModalShipmentSubscriptionProps) {
  const { visible, onClose, onPress, onPressInfoVorna } = props;
  const styles = useStyles();
  // The width is the one useRoom gives for a dialog, not for the plain window. The button is 96
  // narrower: 360 leaves it 264.
  const { width } = useRoom(DIALOG);
  return (
    <DialogCard
      visible={visible}
      motion="rise"
      onClose={onClose}
      label="Pakai Kurir Ekspedisi Vorna UMKM"
      style={styles.card}
    >
      <Image source={{ uri: IMAGE_OSS.ModalInfoShipping }} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        Pakai Kurir Ekspedisi Vorna UMKM
      </Text>
      <Text style={styles.subtitle}>Banyak Untungnya!</Text>
      <View style={styles.gains}>
        {GAINS.map((gain) => (
          <View key={gain} style={styles.gain}>
            <IconCheckCircleYellow width={24} height={24} />
            <Text style={styles.text}>{gain}</Text>
          </View>
        ))}
      </View>
      <ButtonMainLine
        title="Ok Saya Mengerti"
        onPress={onPress}
        styleContainer={[styles.button, { width: width - 96 }]}
      />
      <ButtonText
        title="Lihat Info Selengkapnya"
        onPress={onPressInfoVorna}
        style={styles.moreText}
      />
    </DialogCard>
  );
}

/**
 * The card is filled with the secondary colour, so texts and link use the container colour, and
 * the button swaps the two by taking container as its background. The subtitle's yellow is fixed
 * and doesn't follow the theme; its fontSize of 26 stands after the spread and so replaces the
 * size from bold24.
 */
const useStyles = makeStyles((c, text) => ({
  card: { alignItems: 'center', backgroundColor: c.secondary },
  picture: { width: '100%', height: 164, borderRadius: 8 },
  title: { ...text.bold16, textAlign: 'center', color: c.container },
  subtitle: { ...text.bold24, fontSize: 26, textAlign: 'center', color: '#FFD966' },
  gains: { alignSelf: 'stretch', gap: 8 },
  gain: { ...row, gap: 8 },
  text: { ...text.regular14, flex: 1, color: c.container },
  button: { backgroundColor: c.container },
  moreText: { textDecorationLine: 'underline', color: c.container },
}));
