import { Text, View } from 'react-native';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { IconInfoWarn } from '../../../foundation/icons';
import { makeStyles, openSans } from '../../../foundation/theme';

/** Why the marketplace has sent the documents back. */
export function RejectionBox() {
  const styles = useStyles();
  const seller = useAppSelector(selectSeller);
  if (seller?.status !== SELLER_STATUS.REJECTED) return null;
  return (
    <View style={styles.box}>
      <IconInfoWarn />
      <View style={styles.texts}>
        <Text style={[styles.text, styles.bold]}>Pengajuan Dokumen Ditolak</Text>
        <Text style={styles.text}>
          {
            'Pengajuan dokumen perusahaan Anda ditolak oleh Admin Vorna UMKM dengan alasan penolakan: '
          }
          <Text style={styles.bold}>{`“${seller.reject_reason ?? ''}”.`}</Text>
          {' Silakan perbaiki dokumen perusahaan Anda sebelum mulai berjualan.'}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.warningAccent,
  },
  texts: { flex: 1, gap: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  bold: { fontFamily: openSans.bold },
}));
