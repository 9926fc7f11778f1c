/*
 * Shows one of four fixed messages about how a payment ended. The route's status picks an entry of
 * a table, and picture, title and text are read from that same entry; nothing is fetched or
 * dispatched here. A status that the table lacks leaves the page with its heading alone.
 */
import { Image, Text } from 'react-native';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { IMAGE_OSS } from '../../foundation/illustrations';
import { makeStyles } from '../../foundation/theme';

type Outcome = { title: string; description: string; illus: string };

const content: Readonly<Record<string, Outcome>> = {
  success: {
    title: 'Terima Kasih',
    description: 'Pesanan Anda sudah selesai dan akan diteruskan kepada Penjual',
    illus: IMAGE_OSS.TransactionSuccess,
  },
  error: {
    title: 'Pembayaran Gagal',
    description: 'Proses pembayaran belanja Anda gagal, silahkan lakukan transaksi kembali',
    illus: IMAGE_OSS.GeneralError,
  },
  cancel: {
    title: 'Pembayaran Belum Selesai',
    description:
      'Silahkan menyelesaikan pembayaran Anda agar pesanan dapat diproses Penjual. Lihat Pesanan untuk melanjutkan pembayaran',
    illus: IMAGE_OSS.GeneralError,
  },
  pending: {
    title: 'Pembayaran Sedang Dalam Proses',
    description:
      'Transaksi masih dalam pemeriksaan, mohon tunggu beberapa waktu, dan periksa kembali status pesanan dengan klik tombol "Lihat Pesanan" di bawah ini',
    illus: IMAGE_OSS.TransactionSuccess,
  },
};

/** How a payment ended. Push messages open it. */
export function PaymentStatus({ route }: ScreenProps<'payment-status'>) {
  const styles = useStyles();
  // An empty status counts as success too, since `||` replaces it where `??` would keep it.
  const status = route.params?.status || 'success';
  // Only the table's own keys count. A status such as "toString" would otherwise find the method
  // that every plain object inherits; here it gives undefined, and the optional chaining below
  // then renders no texts.
  const outcome = Object.hasOwn(content, status) ? content[status] : undefined;
  return (
    <Page white title="Pembayaran" contentStyle={styles.page}>
      <Image source={{ uri: outcome?.illus }} style={styles.picture} resizeMode="contain" />
      <Text style={styles.title}>{outcome?.title}</Text>
      <Text style={styles.text}>{outcome?.description}</Text>
    </Page>
  );
}

const useStyles = makeStyles((_c, text) => ({
  page: { alignItems: 'center' },
  picture: { width: 192, height: 120, marginBottom: 32 },
  title: { ...text.bold20, marginBottom: 8, textAlign: 'center' },
  text: { ...text.regular14, lineHeight: 21, textAlign: 'center' },
}));
