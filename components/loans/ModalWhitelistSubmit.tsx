import { Image, Text, View } from 'react-native';
import { ImageWhitelistSubmit } from '../../foundation/images';
import { makeStyles } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

type ModalWhitelistSubmitProps = { visible: boolean; onClose: () => void };

/** Says that the request for access was sent. Only its button ends it. */
export function ModalWhitelistSubmit({ visible, onClose }: ModalWhitelistSubmitProps) {
  const styles = useStyles();
  return (
    <Sheet
      visible={visible}
      nested
      label="Pengajuan Akses PO Financing Telah Dikirim"
      footer={<ButtonMain inverse title="Tutup" onPress={onClose} />}
    >
      <View style={styles.content}>
        <Image source={ImageWhitelistSubmit} resizeMode="contain" style={styles.picture} />
        <Text style={styles.title}>Pengajuan Akses PO Financing Telah Dikirim</Text>
        <Text style={styles.text}>
          Mohon menunggu, pengajuan sedang di proses. Anda akan segera kami hubungi kembali saat
          proses pengajuan telah disetujui.
        </Text>
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  content: { alignItems: 'center', gap: 12 },
  picture: { width: '100%', height: 160 },
  title: { ...text.bold16, lineHeight: 24, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
}));
