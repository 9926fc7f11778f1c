/*
 * Warns that a voucher can't be used with cash and lets the seller go back or go on without it.
 * The submit button is the way back and the cancel button goes on, so the callbacks look swapped
 * but match their titles.
 */
import { Illustration } from '../../../components/base/Illustration';
import { ModalAlert } from '../../../components/dialogs/ModalAlert';
import { IMAGE_OSS } from '../../../foundation/illustrations';

/**
 * Nothing here changes `visible`; hiding the dialog is up to the owner of the callbacks.
 */
type ModalVoucherUnAvailableProps = { visible: boolean; onClose: () => void; onLanjut: () => void };

/** Asked before a sale with a voucher is paid in cash. */
export function ModalVoucherUnAvailable(props: ModalVoucherUnAvailableProps) {
  return (
    <ModalAlert
      isVisible={props.visible}
      illustration={<Illustration source={IMAGE_OSS.NotAvailable} width={240} height={160} />}
      title="Lanjutkan tanpa voucher?"
      description="Voucher tidak dapat digunakan untuk pembayaran secara cash"
      titleSubmitButton="Kembali"
      onSubmitPress={props.onClose}
      titleCancelButton="Lanjutkan Dengan Cash"
      onCancelPress={props.onLanjut}
    />
  );
}
