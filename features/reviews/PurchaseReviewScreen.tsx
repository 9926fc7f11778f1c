import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { BadgeStar } from '../../components/badges/BadgeStar';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { ImageExample } from '../../foundation/images';
import { makeStyles, tag } from '../../foundation/theme';
import { noop } from '../../foundation/values';

const RATED = [
  'Respon Seller',
  'Kecepatan Pengiriman',
  'Kualitas Produk',
  'Kemasan Produk',
  'Kesesuaian Produk yang\nDikirimkan',
  'Kesesuaian Jumlah Produk yang\nDikirimkan',
];

/** How a buyer rates a purchase: one example, which only a push message opens. */
export function DetailReview({ route }: ScreenProps<'reviewDetail'>) {
  const styles = useStyles();
  return (
    <Page title="Detail Penilaian Pembelian" white contentStyle={styles.page}>
      <Row label="Status">
        <Text style={styles.done}>Selesai</Text>
      </Row>
      <Row label="Nomor SO">
        <Text style={styles.value}>VSO-2021-12-15-0001185</Text>
      </Row>
      <Row label="Pembeli">
        <Text style={styles.value}>{'Staff (Divisi Pengadaan -\nPT Sumber Makmur)'}</Text>
      </Row>
      <Row label="Nama Barang">
        <Image source={ImageExample} style={styles.picture} />
        <Text style={styles.value}>{'Asus ROG Strix G G713IE-\n7R5B7T-O11 Gaming Laptop'}</Text>
      </Row>
      <View style={styles.line} />
      <Text role="heading" style={styles.title}>
        Rating
      </Text>
      <Row label="Komentar">
        <Text style={styles.comment}>Bagus</Text>
      </Row>
      {RATED.map((label) => (
        <Row key={label} label={label}>
          <BadgeStar rate={3} size="md" />
        </Row>
      ))}
      {route.params?.single !== true && (
        <View style={styles.footer}>
          <ButtonMain title="Lihat Detail Transaksi" onPress={noop} />
        </View>
      )}
    </Page>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.end}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  page: { gap: 16 },
  done: { ...text.bold12, ...tag, color: c.success, backgroundColor: c.successAccent },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { ...text.regular12, flexShrink: 1, lineHeight: 18 },
  end: { alignItems: 'flex-end', gap: 4 },
  footer: { flexDirection: 'row' },
  picture: { width: 42, height: 32 },
  value: { ...text.regular12, lineHeight: 18, textAlign: 'right' },
  line: { height: 5, marginHorizontal: -16, backgroundColor: c.border },
  title: text.bold16,
  comment: text.bold12,
}));
