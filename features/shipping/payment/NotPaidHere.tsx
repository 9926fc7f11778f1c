/*
 * Draws a notice that the given way of paying isn't available in the app and that the order should
 * be sent again, with Virtual Account or QRIS, once the payment's deadline is over.
 */
import { Text } from 'react-native';
import { NoticeBox } from '../../../components/badges/NoticeBox';
import { makeStyles } from '../../../foundation/theme';

/** The marketplace takes no payment of this kind from the app. */
export function NotPaidHere({ by }: { by: string }) {
  const styles = useStyles();
  return (
    <NoticeBox style={styles.box}>
      <Text style={styles.title}>{`Pembayaran dengan ${by} belum tersedia di aplikasi ini`}</Text>
      <Text style={styles.text}>
        Setelah batas waktu pembayaran berakhir, kirim kembali pesanan ini dan pilih Virtual Account
        atau QRIS.
      </Text>
    </NoticeBox>
  );
}

const useStyles = makeStyles((_c, text) => ({
  box: { margin: 16 },
  title: text.bold12,
  text: text.regular12,
}));
