/*
 * Confirms that the request for PO financing access went out. It lies over the form that sent it,
 * hence "nested", and has no state of its own.
 */
import { ImageWhitelistSubmit } from '../../foundation/images';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageSheet } from '../dialogs/MessageSheet';

/**
 * ModalApplyWhitelist passes a handler that clears its sent flag and closes the form too, so one
 * press ends both sheets.
 */
type ModalWhitelistSubmitProps = { visible: boolean; onClose: () => void };

/** Says that the request for access was sent. Only its button ends it. */
export function ModalWhitelistSubmit({ visible, onClose }: ModalWhitelistSubmitProps) {
  return (
    <MessageSheet
      visible={visible}
      nested
      picture={<Illustration source={ImageWhitelistSubmit} height={160} />}
      heading="Pengajuan Akses PO Financing Telah Dikirim"
      footer={<ButtonMain inverse title="Tutup" onPress={onClose} />}
    >
      Mohon menunggu, pengajuan sedang di proses. Anda akan segera kami hubungi kembali saat proses
      pengajuan telah disetujui.
    </MessageSheet>
  );
}
