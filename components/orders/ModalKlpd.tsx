/*
 * Explains that orders of government bodies need no tax invoice, as they go on to billing
 * automatically. It keeps no state: the parent holds visible, and its toggle has to turn that off
 * when the button is pressed.
 */
import { IllustrationGeneralDocument } from '../../foundation/illustrations';
import { makeStyles, ubuntu } from '../../foundation/theme';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { DialogCard } from '../dialogs/DialogCard';
import { MessageTexts } from '../dialogs/MessageTexts';

/**
 * Shown as the heading and also given to the dialog as its label.
 */
const TITLE = 'Transaksi dengan K/L/PD tidak perlu ungggah Faktur Pajak';

/** Orders of the government are billed by themselves. Only the button closes it. */
export function ModalKlpd({ visible, toggle }: { visible: boolean; toggle: () => void }) {
  const styles = useStyles();
  // The dialog gets no onClose. The text is a template string because plain JSX text would fold
  // the empty line between the two paragraphs into a space.
  return (
    <DialogCard visible={visible} backdrop={styles.backdrop} label={TITLE}>
      <Illustration source={IllustrationGeneralDocument} width={200} height={140} />
      <MessageTexts title={TITLE} titleStyle={styles.title} textStyle={styles.text}>
        {`Khusus transaksi dengan Kementerian, Lembaga, dan Pemerintah Daerah, ketika barang sudah diterima oleh pembeli, penjual tidak perlu mengunggah faktur pajak. Transaksi akan otomatis diteruskan ke penagihan.

Invoice digunakan sebagai pengganti Faktur Pajak (Faktur Pajak sudah dipersamakan dengan Invoice).`}
      </MessageTexts>
      <ButtonMain title="Ya, Saya Mengerti" onPress={toggle} />
    </DialogCard>
  );
}

/**
 * The two text styles change the font family alone; the backdrop is half transparent.
 */
const useStyles = makeStyles(() => ({
  backdrop: { backgroundColor: 'rgba(68, 75, 85, 0.5)' },
  title: { fontFamily: ubuntu.bold },
  text: { fontFamily: ubuntu.regular },
}));
