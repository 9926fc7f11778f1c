/*
 * Explains the statuses "Siap Dikirim" and "Dalam Pengiriman", in one wording for a courier of the
 * marketplace and another for the seller's own. The type chooses the subtitle, the text and the
 * flag together. The button saves that flag and then calls onClose; closing the dialog otherwise
 * calls onClose without saving. The parent holds visible and decides when to show it.
 */
import { Text } from 'react-native';
import { usePutProfileFlagging } from '../../core/session/profile';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { makeStyles, openSans } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { Illustration } from '../base/Illustration';
import { ButtonMain } from '../buttons/ButtonMain';
import { DialogCard } from '../dialogs/DialogCard';

type ModalShipmentInformationProps = {
  visible: boolean;
  /** "biteship" for a courier of the marketplace; the seller's own when left out. */
  type?: 'biteship' | (string & {});
  onClose: () => void;
};

/**
 * Both the heading and the dialog's label.
 */
const TITLE = 'Informasi Perubahan Status';

/**
 * Explains the two statuses on the way to the buyer. Its button remembers that the seller knows.
 */
export function ModalShipmentInformation(props: ModalShipmentInformationProps) {
  const { visible, type, onClose } = props;
  const styles = useStyles();
  const { putProfileFlagging, putProfileFlaggingService } = usePutProfileFlagging();
  // Only the exact text "biteship" counts; any other type is treated like a missing one, as the
  // seller's own courier.
  const isCarried = type === 'biteship';
  const acknowledge = async () => {
    // Each kind has its own flag, so having read about one does not mark the other as read.
    const flagging = isCarried ? 'dlvr_stat_info' : 's_dlvr_stat_info';
    // Without the mark it shows once more: no reason for a message.
    await putProfileFlaggingService({ flagging }).catch(noop);
    // Reached after a failed request too, since the rejection is caught above. Without that catch
    // the dialog would stay open.
    onClose();
  };
  // The {' '} at the line ends keep the space before the next words, which JSX would otherwise
  // drop with the line break.
  return (
    <DialogCard visible={visible} onClose={onClose} label={TITLE} style={styles.card}>
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Illustration source={IMAGE_OSS.SellerSuccess} width={270} height={150} />
      <Text style={styles.subtitle}>
        {isCarried ? 'Informasi Kurir Pihak Ke-3' : 'Informasi Kurir Pribadi'}
      </Text>
      {isCarried ? (
        <Text style={styles.text}>
          Saat ini terdapat status baru yaitu “Siap Dikirim” dan “Dalam Pengiriman”.{' '}
          <Text style={styles.bold}>
            Status akan berubah secara otomatis menjadi “Dalam Pengiriman” ketika kurir mengambil
            paket.
          </Text>
        </Text>
      ) : (
        <Text style={styles.text}>
          Terdapat status baru yaitu “Siap Dikirim” dan “Dalam Pengiriman”. Untuk tipe{' '}
          <Text style={styles.bold}>kurir pribadi</Text>, silakan ke halaman{' '}
          <Text style={styles.bold}>detail transaksi</Text>.
        </Text>
      )}
      <ButtonMain
        title="Mengerti"
        isLoad={putProfileFlagging.isLoading}
        onPress={() => void acknowledge()}
      />
    </DialogCard>
  );
}

/**
 * The bold style names only a font family: nested in another Text, it takes size, line height and
 * alignment from there.
 */
const useStyles = makeStyles((_, text) => ({
  card: { width: 320 },
  title: { ...text.bold16, textAlign: 'center' },
  subtitle: { ...text.bold14, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
  bold: { fontFamily: openSans.bold },
}));
