/*
 * Lists the figures behind the store's rating in a sheet, as rows of a label and a percentage
 * under a small table head. The values come from two separate replies, one for the rating and one
 * for the documents. The parent decides when the sheet shows, and both the gesture and the button
 * only call its `onClose`.
 */
import { Text, View } from 'react-native';
import { lineBelow, makeStyles, row } from '../../foundation/theme';
import type { SellerRating } from '../../services/types/dashboard';
import type { DocumentCheck } from '../../services/types/document';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

type ModalDetailRatingTokoProps = {
  isVisible: boolean;
  onClose: () => void;
  data: { data?: SellerRating };
  document: { data?: DocumentCheck };
};

/** The four figures that make up the store's rating. */
export function ModalDetailRatingToko(props: ModalDetailRatingTokoProps) {
  const { isVisible, onClose } = props;
  const styles = useStyles();
  const rating = props.data.data;
  // Each row pairs a label with its figure, and the label is also the row's key, so no two may be
  // the same. The delivery figure is the second entry of `details`. Any part that is absent makes
  // the figure undefined, which shows as 0%, as does null.
  const rows = [
    ['Transaksi Berhasil', rating?.transaction?.progress],
    ['Tingkat Pinjaman Disetujui', rating?.financing?.progress],
    ['Kecepatan Pengiriman Barang', rating?.delivery?.details?.[1]?.percentage],
    ['Kelengkapan Dokument', props.document.data?.progress],
  ] as const;
  return (
    <Sheet
      visible={isVisible}
      title="Ringkasan Persentase Rating"
      onGesture={onClose}
      footer={<ButtonMain title="Tutup" onPress={onClose} />}
    >
      <View style={styles.row}>
        <Text style={styles.head}>Data Rekap</Text>
        <Text style={styles.head}>Nilai</Text>
      </View>
      {rows.map(([label, figure], index) => (
        <View key={label} style={[styles.row, index < rows.length - 1 && styles.lined]}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.figure}>{`${figure || 0}%`}</Text>
        </View>
      ))}
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, justifyContent: 'space-between', gap: 16, paddingVertical: 12 },
  lined: lineBelow(c),
  head: text.bold14,
  label: { ...text.regular14, flex: 1 },
  figure: { ...text.bold14, color: c.success },
}));
