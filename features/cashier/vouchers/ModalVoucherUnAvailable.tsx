import { Image, StyleSheet } from 'react-native';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { IMAGE_OSS } from '../../../foundation/illustrations';

type ModalVoucherUnAvailableProps = { visible: boolean; onClose: () => void; onLanjut: () => void };

/** Asked before a sale with a voucher is paid in cash. */
export function ModalVoucherUnAvailable(props: ModalVoucherUnAvailableProps) {
  return (
    <ModalAlert
      isVisible={props.visible}
      illustration={
        <Image
          source={{ uri: IMAGE_OSS.NotAvailable }}
          style={styles.picture}
          resizeMode="contain"
        />
      }
      title="Lanjutkan tanpa voucher?"
      description="Voucher tidak dapat digunakan untuk pembayaran secara cash"
      titleSubmitButton="Kembali"
      onSubmitPress={props.onClose}
      titleCancelButton="Lanjutkan Dengan Cash"
      onCancelPress={props.onLanjut}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 240, height: 160 } });
