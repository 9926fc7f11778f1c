/*
 * Shows the seller the marketplace's reason for refusing the company documents, and draws nothing
 * unless the session's seller has the rejected status.
 */
import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { selectSeller } from '../../../core/session/selectors';
import { useAppSelector } from '../../../core/state/appState';
import { SELLER_STATUS } from '../../../foundation/constants/sellerStatus';
import { IconInfoWarn } from '../../../foundation/icons';
import { makeStyles, openSans } from '../../../foundation/theme';

/** Why the marketplace has sent the documents back. */
export function RejectionBox() {
  const styles = useStyles();
  const seller = useAppSelector(selectSeller);
  // Both hooks run before this return, so their order stays the same when the status changes. A
  // missing seller gives undefined here and counts as not rejected.
  if (seller?.status !== SELLER_STATUS.REJECTED) return null;
  return (
    <NoticeBox icon={<IconInfoWarn />}>
      <Text style={[styles.text, styles.title]}>Pengajuan Dokumen Ditolak</Text>
      <Text style={styles.text}>
        {
          'Pengajuan dokumen perusahaan Anda ditolak oleh Admin Vorna UMKM dengan alasan penolakan: '
        }
        <Text style={styles.bold}>{`“${seller.reject_reason ?? ''}”.`}</Text>
        {' Silakan perbaiki dokumen perusahaan Anda sebelum mulai berjualan.'}
      </Text>
    </NoticeBox>
  );
}

/**
 * The nested bold text inherits size and line height from the text around it, so it sets the font
 * alone.
 */
const useStyles = makeStyles((_, text) => ({
  text: { ...text.regular12, lineHeight: 18 },
  title: { marginBottom: 4, fontFamily: openSans.bold },
  bold: { fontFamily: openSans.bold },
}));
