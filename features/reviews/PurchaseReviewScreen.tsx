/*
 * Shows one finished purchase and the stars given to it. Texts and stars are fixed in the code,
 * and the route decides just whether the footer appears. `DetailReview` stacks `Row`s inside a
 * `Page`: first the facts of the order, then, below a thick line, the comment and one row of stars
 * for each label in `RATED`. `Row` sets the label on the left and its content on the right, so
 * both halves share one layout.
 */
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { BadgeStar } from '../../components/badges/BadgeStar';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { ImageExample } from '../../foundation/images';
import { makeStyles, tag } from '../../foundation/theme';
import { noop } from '../../foundation/values';

/**
 * Each label is also the React key of its row, so no two may be equal. The `\n` breaks the long
 * ones by hand.
 */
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
  // The footer shows unless `single` is exactly `true`, so a route without params has it too.
  return (
    <Page title="Detail Penilaian Pembelian" white contentStyle={styles.page}>
      <Row label="Status">
        <Text style={styles.done}>Selesai</Text>
      </Row>
      <Row label="Nomor SO" value="VSO-2021-12-15-0001185" />
      <Row label="Pembeli" value={'Staff (Divisi Pengadaan -\nPT Sumber Makmur)'} />
      <Row label="Nama Barang" value={'Asus ROG Strix G G713IE-\n7R5B7T-O11 Gaming Laptop'}>
        <Image source={ImageExample} style={styles.picture} />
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

/**
 * `value` and `children` can stand alone or together: the status has just children, the order
 * number just a value, and the goods have both.
 */
type RowProps = { label: string; value?: string; children?: ReactNode };

/**
 * Children come before the value, which puts the picture above the name of the goods. An empty
 * string still draws its text, since only `undefined` is left out.
 */
function Row({ label, value, children }: RowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.end}>
        {children}
        {value !== undefined && <Text style={styles.value}>{value}</Text>}
      </View>
    </View>
  );
}

/**
 * In `done` the colours follow the spreads, so they win over whatever `text.bold12` and `tag`
 * bring. The negative margin lets `line` reach 16 beyond its neighbours on both sides.
 */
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
