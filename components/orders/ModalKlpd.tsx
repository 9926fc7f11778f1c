import { Image, Text } from 'react-native';
import { IllustrationGeneralDocument } from '../../foundation/illustrations';
import { makeStyles, ubuntu, SHEET, useRoom } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';

const TITLE = 'Transaksi dengan K/L/PD tidak perlu ungggah Faktur Pajak';

/** Orders of the government are billed by themselves. Only the button closes it. */
export function ModalKlpd({ visible, toggle }: { visible: boolean; toggle: () => void }) {
  const styles = useStyles();
  const { width } = useRoom(SHEET);
  return (
    <Presented
      visible={visible}
      kind="dialog"
      motion="fade"
      backdrop={styles.backdrop}
      label={TITLE}
      style={[styles.card, { width: width - 40 }]}
    >
      <Image source={IllustrationGeneralDocument} style={styles.picture} resizeMode="contain" />
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>
        {`Khusus transaksi dengan Kementerian, Lembaga, dan Pemerintah Daerah, ketika barang sudah diterima oleh pembeli, penjual tidak perlu mengunggah faktur pajak. Transaksi akan otomatis diteruskan ke penagihan.

Invoice digunakan sebagai pengganti Faktur Pajak (Faktur Pajak sudah dipersamakan dengan Invoice).`}
      </Text>
      <ButtonMain title="Ya, Saya Mengerti" onPress={toggle} />
    </Presented>
  );
}

const useStyles = makeStyles((c, text) => ({
  backdrop: { backgroundColor: 'rgba(68, 75, 85, 0.5)' },
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: c.container },
  picture: { alignSelf: 'center', width: 200, height: 140 },
  title: { ...text.bold16, fontFamily: ubuntu.bold, textAlign: 'center' },
  text: { ...text.regular14, fontFamily: ubuntu.regular, lineHeight: 21, textAlign: 'center' },
}));
