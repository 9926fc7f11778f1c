import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import type { SellerRating } from '../../services/types/dashboard';
import type { DocumentCheck } from '../../services/types/document';
import { useInsets } from '../base/useInsets';
import { ButtonMain } from '../buttons/ButtonMain';
import { Presented } from '../presenter/Presented';

type ModalDetailRatingTokoProps = {
  isVisible: boolean;
  onClose: () => void;
  data: { data?: SellerRating };
  document: { data?: DocumentCheck };
};

const TITLE = 'Ringkasan Persentase Rating';

/** The four figures that make up the store's rating. */
export function ModalDetailRatingToko(props: ModalDetailRatingTokoProps) {
  const { isVisible, onClose } = props;
  const styles = useStyles();
  const { bottom } = useInsets();
  const rating = props.data.data;
  const rows = [
    ['Transaksi Berhasil', rating?.transaction?.progress],
    ['Tingkat Pinjaman Disetujui', rating?.financing?.progress],
    ['Kecepatan Pengiriman Barang', rating?.delivery?.details?.[1]?.percentage],
    ['Kelengkapan Dokument', props.document.data?.progress],
  ] as const;
  return (
    <Presented
      visible={isVisible}
      onBackdrop={onClose}
      onBack={onClose}
      style={[styles.sheet, { paddingBottom: bottom + 16 }]}
      label={TITLE}
    >
      <View style={styles.handle} />
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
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
      <View style={styles.footer}>
        <ButtonMain title="Tutup" onPress={onClose} />
      </View>
    </Presented>
  );
}

const useStyles = makeStyles((c, text) => ({
  sheet: {
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: c.container,
  },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginVertical: 12,
    borderRadius: 2,
    backgroundColor: c.secondary,
  },
  title: { ...text.bold16, marginBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 12,
  },
  lined: { borderBottomWidth: 1, borderColor: c.border },
  head: text.bold14,
  label: { ...text.regular14, flex: 1 },
  figure: { ...text.bold14, color: c.success },
  footer: { flexDirection: 'row', paddingTop: 12 },
}));
