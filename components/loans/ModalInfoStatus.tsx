/*
 * Explains in a fixed list what each status of a PO financing order means. It is opened over the
 * sheet of filter options, hence "nested", and its visibility belongs to the caller.
 */
import { Text, View } from 'react-native';
import { lineBelow, makeStyles } from '../../foundation/theme';
import { Sheet } from '../sheets/Sheet';

/**
 * Pairs of name and explanation, in display order. The names repeat those of FILTER.PO_FINANCING
 * in filterEntries.ts, so a status that is renamed or added there needs the same change here. Each
 * name is also the React key of its row and must be unique.
 */
const STATUSES = [
  ['Semua Status', 'Daftar pesanan yang memenuhi syarat untuk diajukan pinjaman PO Financing.'],
  [
    'Menunggu Persetujuan Pembeli',
    'Penjual membutuhkan kepastian bahwa pesanan pembelian (PO) tidak akan dibatalkan atau diubah. Penjual menunggu Pembeli untuk menyetujui hal tersebut.',
  ],
  [
    'Menunggu Proses Pengajuan',
    'Pengajuan Pinjaman telah disetujui oleh Pembeli dan sedang diproses oleh Penyedia Pinjaman.',
  ],
  [
    'Ditolak Pembeli',
    'Penjual membutuhkan kepastian bahwa pesanan pembelian (PO)  tidak akan dibatalkan atau diubah. Namun Pembeli tidak dapat menyanggupi hal tersebut.',
  ],
] as const;

type ModalInfoStatusProps = { visible: boolean; onClose: () => void };

/** What the statuses of the orders open for PO financing mean. Only "Tutup" closes it. */
export function ModalInfoStatus({ visible, onClose }: ModalInfoStatusProps) {
  const styles = useStyles();
  return (
    <Sheet visible={visible} title="Status" nested onClose={onClose} onGesture={null}>
      {STATUSES.map(([name, explanation]) => (
        <View key={name} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.explanation}>{explanation}</Text>
        </View>
      ))}
    </Sheet>
  );
}

/**
 * The line is part of each row's style, so the last row has one too.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...lineBelow(c), gap: 4, paddingVertical: 12 },
  name: text.medium14,
  explanation: { ...text.regular12, lineHeight: 18 },
}));
