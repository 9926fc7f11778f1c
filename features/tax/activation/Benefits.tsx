/*
 * Lists what e-Faktur does and doesn't do, with a sign or a plain bullet before each entry. The
 * entries are a constant table of text segments, and a segment with a handler is drawn as a link
 * inside the sentence. The activation page shows the signs, and the questions dialog asks for the
 * bullets.
 */
import { StyleSheet, View } from 'react-native';
import { contactWhatsapp, goToDjpOnline } from '../../../foundation/outsideLinks';
import { colors, icon, VornaIcon, VornaText } from '../../../kit';
import { Link } from './Link';

type BenefitsProps = {
  /** Bullets in place of the signs for what e-Faktur does and can't do. */
  isPlain?: boolean;
};

/**
 * The position can serve as the key because the table never changes order. A link is keyed by its
 * words, so two links in one entry must differ in text.
 */
export function Benefits({ isPlain = false }: BenefitsProps) {
  return (
    <View style={styles.list}>
      {E_FAKTUR_BENEFIT.map(({ checklist, text }, at) => (
        <View key={at} style={styles.row}>
          {isPlain ? (
            <VornaText variant="BodySmallRegular">•</VornaText>
          ) : (
            <VornaIcon
              icon={checklist ? icon.CheckmarkCircle : icon.CloseCircle}
              size={20}
              color={checklist ? colors.information300 : colors.error500}
            />
          )}
          <VornaText variant="BodySmallRegular" style={styles.text}>
            {text.map(({ value, onPress }) =>
              onPress ? <Link key={value} text={value} onPress={onPress} /> : value,
            )}
            .
          </VornaText>
        </View>
      ))}
    </View>
  );
}

/** One with `onPress` is a link. */
type Segment = { value: string; onPress?: () => void };

/**
 * Both helpers are called while the table below is being built, so they must stay above it. The
 * component may stand higher up, since it reads the table only when it renders.
 */
const can = (value: string) => ({ checklist: true, text: [{ value }] });
/**
 * Takes several segments, so that a link can sit inside a sentence. Segments are joined without a
 * gap and need their own spaces: "hubungi ", "Admin" and " untuk bantuan" read as "hubungi Admin
 * untuk bantuan", and the component adds the full stop.
 */
const cannot = (...text: Segment[]) => ({ checklist: false, text });

/** What e-Faktur does and can't do. Who shows them ends each with a full stop. */
const E_FAKTUR_BENEFIT: readonly { checklist: boolean; text: readonly Segment[] }[] = [
  can('Tidak perlu mengunggah faktur pajak'),
  can('Approval pembeli lebih cepat'),
  can('Mengurangi human error'),
  can('E-Faktur otomatis hanya untuk kode transaksi 01 dan 03'),
  cannot({ value: 'Tidak mendukung kode transaksi 02, 04, 05, 06, 07, 08, dan 09' }),
  cannot(
    {
      value:
        'Jika terjadi kegagalan terbit otomatis silahkan melakukan pembuatan eFaktur secara mandiri di web ',
    },
    { value: 'DJP Online', onPress: goToDjpOnline },
  ),
  cannot(
    {
      value:
        'Saat ini Fitur eFaktur Otomatis belum mengakomodir Revisi/Faktur Pengganti & Pembatalan eFaktur melalui platform. Silahkan hubungi ',
    },
    { value: 'Admin', onPress: contactWhatsapp },
    { value: ' untuk bantuan' },
  ),
];

/**
 * Without flex a long text would run past the row's edge in place of wrapping beside its sign.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
