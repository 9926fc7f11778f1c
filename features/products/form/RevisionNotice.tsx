import { Text, View } from 'react-native';
import { IconWarning } from '../../../foundation/icons';
import { makeStyles } from '../../../foundation/theme';

/** Why the marketplace has sent a product back. */
export function RevisionNotice({ reason = '' }: { reason?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <IconWarning />
      <View style={styles.texts}>
        <Text style={styles.title}>Revisi</Text>
        <Text style={styles.text}>
          {'Alasan Revisi : "'}
          <Text style={styles.reason}>{reason}</Text>
          {
            '". Saat ini produk sedang tidak aktif, lakukan perbaikan agar produk Anda kembali aktif.'
          }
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
  title: text.bold14,
  text: { ...text.regular12, lineHeight: 18 },
  reason: { fontFamily: text.bold14.fontFamily },
}));
