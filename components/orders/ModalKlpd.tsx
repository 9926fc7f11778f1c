import { IllustrationGeneralDocument } from '../../foundation/illustrations';
import { makeStyles, ubuntu, SHEET, useRoom } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { MessageTexts } from '../dialogs/MessageTexts';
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
      <Illustration source={IllustrationGeneralDocument} width={200} height={140} />
      <MessageTexts title={TITLE} titleStyle={styles.title} textStyle={styles.text}>
        {`Khusus transaksi dengan Kementerian, Lembaga, dan Pemerintah Daerah, ketika barang sudah diterima oleh pembeli, penjual tidak perlu mengunggah faktur pajak. Transaksi akan otomatis diteruskan ke penagihan.

Invoice digunakan sebagai pengganti Faktur Pajak (Faktur Pajak sudah dipersamakan dengan Invoice).`}
      </MessageTexts>
      <ButtonMain title="Ya, Saya Mengerti" onPress={toggle} />
    </Presented>
  );
}

const useStyles = makeStyles((c) => ({
  backdrop: { backgroundColor: 'rgba(68, 75, 85, 0.5)' },
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: c.container },
  title: { fontFamily: ubuntu.bold },
  text: { fontFamily: ubuntu.regular },
}));
