/*
 * Tells the seller that a product needs correcting and quotes the marketplace's reason inside a
 * fixed sentence; without a reason the quotation marks stand empty.
 */
import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { IconWarning } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';

/** Why the marketplace has sent a product back. */
export function RevisionNotice({ reason = '' }: { reason?: string }) {
  const styles = useStyles();
  return (
    <NoticeBox icon={<IconWarning />}>
      <Text style={styles.title}>Revisi</Text>
      <Text style={styles.text}>
        {'Alasan Revisi : "'}
        <Text style={styles.reason}>{reason}</Text>
        {'". Saat ini produk sedang tidak aktif, lakukan perbaikan agar produk Anda kembali aktif.'}
      </Text>
    </NoticeBox>
  );
}

/**
 * `reason` takes just the font family of the bold style, so it keeps the size and line height of
 * the text around it.
 */
const useStyles = makeStyles((_, text) => ({
  title: { ...text.bold14, marginBottom: 4 },
  text: { ...text.regular12, lineHeight: 18 },
  reason: { fontFamily: text.bold14.fontFamily },
}));
