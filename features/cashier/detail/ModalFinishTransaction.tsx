/*
 * Asks the seller to confirm that the cash was received, and reports a yes through
 * `handleConfirmation`. It keeps no state: the caller decides when it shows, loads and closes.
 */
import { Image, Text } from 'react-native';
import { IMAGE_OSS } from '../../../foundation/illustrations';
import { makeStyles } from '../../../foundation/theme';
import { QuestionSheet } from './QuestionSheet';

type ModalFinishTransactionProps = {
  visible: boolean;
  onClose: () => void;
  handleConfirmation: () => void;
  /**
   * May be left out; the question sheet requires it, so it becomes false below.
   */
  isLoading?: boolean;
};

/** Asks whether the cash is there. */
export function ModalFinishTransaction(props: ModalFinishTransactionProps) {
  // Closing and confirming stay separate callbacks: confirming doesn't close the sheet, so it can
  // stay open after a failure.
  const { visible, onClose, handleConfirmation, isLoading = false } = props;
  const styles = useStyles();
  return (
    <QuestionSheet
      visible={visible}
      title="Selesaikan Transaksi"
      onClose={onClose}
      onConfirm={handleConfirmation}
      isLoading={isLoading}
    >
      <Image source={{ uri: IMAGE_OSS.SetujuiOrder }} style={styles.picture} resizeMode="contain" />
      <Text style={styles.question}>Yakin Sudah Menerima Pembayaran?</Text>
      <Text style={styles.text}>
        Pastikan nominal yang diterima sesuai dengan nominal total transaksi.
      </Text>
    </QuestionSheet>
  );
}

/**
 * The full width with a fixed height reserves the picture's room before it has loaded.
 */
const useStyles = makeStyles((_, text) => ({
  picture: { width: '100%', height: 132 },
  question: { ...text.bold16, marginTop: 16, textAlign: 'center' },
  text: { ...text.regular14, marginTop: 8, lineHeight: 21, textAlign: 'center' },
}));
