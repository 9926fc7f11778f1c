import { View } from 'react-native';
import { ImageWhitelistSubmit } from '../../foundation/images';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageTexts } from '../dialogs/MessageTexts';
import { Sheet } from '../sheets/Sheet';

const TITLE = 'Pengajuan Akses PO Financing Telah Dikirim';

type ModalWhitelistSubmitProps = { visible: boolean; onClose: () => void };

/** Says that the request for access was sent. Only its button ends it. */
export function ModalWhitelistSubmit({ visible, onClose }: ModalWhitelistSubmitProps) {
  return (
    <Sheet
      visible={visible}
      nested
      label={TITLE}
      footer={<ButtonMain inverse title="Tutup" onPress={onClose} />}
    >
      <View style={{ gap: 12 }}>
        <Illustration source={ImageWhitelistSubmit} height={160} />
        <MessageTexts title={TITLE}>
          Mohon menunggu, pengajuan sedang di proses. Anda akan segera kami hubungi kembali saat
          proses pengajuan telah disetujui.
        </MessageTexts>
      </View>
    </Sheet>
  );
}
