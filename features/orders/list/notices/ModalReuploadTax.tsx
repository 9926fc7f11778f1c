/*
 * Draws the dialog that asks the seller to upload tax invoices again. It keeps no state:
 * visibility comes in as a prop, and each way out is handed to the caller through its own
 * callback.
 */
import { Text, View } from 'react-native';
import { Illustration } from '../../../../components/base/Illustration';
import { ButtonMain } from '../../../../components/buttons/ButtonMain';
import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { IMAGE_OSS } from '../../../../foundation/illustrations';
import { makeStyles } from '../../../../foundation/theme';

type ModalReuploadTaxProps = {
  /**
   * A press doesn't hide the card by itself; it stays until the caller turns this false.
   */
  visible: boolean;
  /**
   * Kept apart from `onBackgroundPressed` so that the caller can take this button as an answer and
   * a tap beside the card as a mere delay.
   */
  onClosePress: () => void;
  /**
   * The caller has to close the card as well as lead to the orders.
   */
  onCheckTransaction: () => void;
  /** A tap beside it or the back key. */
  onBackgroundPressed: () => void;
};

/** Buyers ask for a tax invoice again. */
export function ModalReuploadTax(props: ModalReuploadTaxProps) {
  const { visible, onClosePress, onCheckTransaction, onBackgroundPressed } = props;
  const styles = useStyles();
  return (
    <DialogCard
      visible={visible}
      motion="slide"
      onClose={onBackgroundPressed}
      label="Info Penting"
      style={styles.card}
    >
      <Text role="heading" style={styles.heading}>
        Info Penting
      </Text>
      <Illustration source={IMAGE_OSS.GeneralError} height={180} />
      <Text style={styles.title}>Permintaan Upload Ulang Faktur Pajak</Text>
      <Text style={styles.text}>
        Terdapat permintaan baru di status Faktur Pajak yang harus dilakukan. Silakan upload ulang
        Faktur Pajak produk di halaman transaksi.
      </Text>
      <View style={styles.buttons}>
        <ButtonMain inverse title="Tutup" onPress={onClosePress} />
        <ButtonMain title="Cek Transaksi" onPress={onCheckTransaction} />
      </View>
    </DialogCard>
  );
}

/**
 * The text presets are spread first, so the colour and alignment after them win.
 */
const useStyles = makeStyles((c, text) => ({
  card: { width: '90%' },
  heading: { ...text.bold16, color: c.primary },
  title: { ...text.bold16, textAlign: 'center', color: c.textBlack },
  text: { ...text.regular14, textAlign: 'center', color: c.textBlack },
  buttons: { flexDirection: 'row', gap: 12 },
}));
