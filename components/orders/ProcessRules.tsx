/*
 * Shows a bottom sheet with the numbered rules on how long an order may stay in processing,
 * followed by an example picture. The rules are fixed texts numbered by their position, and one of
 * them links to more about pre-orders. The sheet keeps no state: closing it and pressing "Saya
 * Mengerti" are separate callbacks, and the parent decides what each does.
 */
import { Text, View } from 'react-native';
import { SLAProcessOrderExample } from '../../foundation/illustrations';
import { infoPreOrder } from '../../foundation/outsideLinks';
import { makeStyles, ubuntu } from '../../foundation/theme';
import { TextLink } from '../base/TextLink';
import { ButtonMain } from '../buttons/ButtonMain';
import { ListNumber } from '../list/ListNumber';
import { BottomSheet } from '../sheets/BottomSheet';

type ProcessRulesProps = {
  visible: boolean;
  /**
   * Reaches only the "Saya Mengerti" button; `onClose` stays connected to the sheet meanwhile.
   */
  isLoading?: boolean;
  onClose: () => void;
  /** "Saya Mengerti" */
  onSubmit: () => void;
};

/**
 * Serves both as the sheet's label and as the visible heading. The first rule states the same 6x24
 * hours in its own text, so the two have to change together.
 */
const TITLE = 'Proses Pesanan Maks. 6x24 Jam';

/** Explains how long an accepted order may wait until it is sent. */
export function ProcessRules({ visible, isLoading, onClose, onSubmit }: ProcessRulesProps) {
  const styles = useStyles();
  const bold = (text: string) => <Text style={styles.bold}>{text}</Text>;
  // Built during render because the bold parts and the link need the current styles. Index 0
  // becomes number 1, and the index can also be the key, since the list is never reordered or
  // filtered.
  const rules = [
    <>
      Batas waktu pesanan diproses adalah {bold('6x24 jam')} (hari kerja: Senin - Jumat){' '}
      {bold('berlaku mulai 1 Oktober 2024')}.
    </>,
    <>Pesanan diproses yang melewati batas waktu akan {bold('dibatalkan otomatis.')}</>,
    <>
      Berlaku untuk {bold('pesanan barang')} dan{' '}
      {bold('pesanan barang dan jasa dalam 1 transaksi.')}
    </>,
    <>
      Jika produk tertentu memerlukan waktu diproses lebih dari 6 hari dapat mengaktifkan pre-order
      di halaman produk.{' '}
      <TextLink style={styles.link} onPress={infoPreOrder}>
        Info selengkapnya
      </TextLink>
    </>,
  ];
  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      label={TITLE}
      FooterComponent={<ButtonMain title="Saya Mengerti" isLoad={isLoading} onPress={onSubmit} />}
    >
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        {rules.map((rule, index) => (
          <ListNumber
            key={index}
            number={index + 1}
            value={<Text style={styles.text}>{rule}</Text>}
          />
        ))}
        <SLAProcessOrderExample style={styles.example} />
      </View>
    </BottomSheet>
  );
}

const useStyles = makeStyles((c) => ({
  content: { gap: 12 },
  title: { fontFamily: ubuntu.bold, fontSize: 16, color: c.text },
  text: { fontFamily: ubuntu.regular },
  bold: { fontFamily: ubuntu.bold },
  link: { color: c.secondary },
  example: { alignSelf: 'center' },
}));
