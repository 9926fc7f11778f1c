/*
 * Shows a dialog of fixed Indonesian text about the time limit for answering an order, followed by
 * an example timeline. The header stands outside the scroll view, so the close icon stays in reach
 * while the text moves beneath it. Nothing is computed from an order, and the dialog holds no
 * state: the icon calls `onClose`, and the caller then has to clear `visible`.
 */
import { ScrollView, Text, View } from 'react-native';
import { IconClose } from '../../foundation/icons';
import { centred, makeStyles, openSans, row, useColors } from '../../foundation/theme';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { CardTimeline } from '../list/CardTimeline';
import { Presented } from '../presenter/Presented';

type ModalOrderLimitProps = {
  visible?: boolean;
  /** Called by the close icon, the only way out. */
  onClose?: () => void;
  /** Written by callers; it changes nothing. */
  data?: unknown;
};

/**
 * Serves as the heading and as the label of the dialog.
 */
const TITLE = 'Batas waktu respon pesanan';

/** Explains how long an order may wait for the seller's answer. */
export function ModalOrderLimit({ visible = false, onClose }: ModalOrderLimitProps) {
  const styles = useStyles();
  // The icon takes its colour as a prop and not from a style, so the palette is needed here
  // besides the styles.
  const colors = useColors();
  return (
    <Presented visible={visible} kind="dialog" motion="rise" style={styles.card} label={TITLE}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <ButtonIcon
          icon={<IconClose width={14} height={14} color={colors.text} />}
          style={styles.close}
          onPress={onClose}
          label="Tutup"
        />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <Text style={styles.text}>
          Batas merespon pesanan adalah <Text style={styles.bold}>4 x 24 jam</Text> (hari kerja;
          Senin s.d. Jumat) untuk semua pilihan kurir (instant, sameday, reguler).
        </Text>
        <Text style={styles.text}>
          Segera klik “terima pesanan” sebelum batas terakhir terima pesanan untuk menghindari
          pesanan <Text style={styles.bold}>dibatalkan otomatis</Text> oleh sistem.
        </Text>
        <Simulation />
      </ScrollView>
    </Presented>
  );
}

/**
 * The limit of 4 x 24 hours stands both in the strip here and in the first paragraph of the
 * dialog, so a change must touch both. The strip's text is a string in braces because plain JSX
 * text would turn the line break into a space.
 */
function Simulation() {
  const styles = useStyles();
  return (
    <View style={styles.simulation}>
      <Text style={styles.head}>Simulasi Konfirmasi Pesanan</Text>
      <View style={styles.timeline}>
        <CardTimeline />
      </View>
      <Text style={styles.strip}>{'Batas maks 4 x 24 jam\n(hari kerja; Senin s.d. Jumat)'}</Text>
    </View>
  );
}

/**
 * `bold` sets only the font family: it is used on a `Text` inside another one, which passes on its
 * size and line height. The card grows with its content up to 500, after which the body scrolls.
 * `overflow: 'hidden'` cuts the coloured head and strip to the rounded corners of `simulation`.
 */
const useStyles = makeStyles((c, text) => ({
  card: { width: 300, maxHeight: 500, borderRadius: 8, backgroundColor: c.container },
  header: { ...row, paddingLeft: 16, paddingVertical: 4 },
  title: { ...text.bold14, flex: 1 },
  close: { ...centred, width: 48, height: 48 },
  body: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  text: { ...text.regular12, lineHeight: 18, textAlign: 'center' },
  bold: { fontFamily: openSans.bold },
  simulation: { overflow: 'hidden', borderRadius: 8, backgroundColor: c.containerMilky },
  head: { ...text.bold12, padding: 8, textAlign: 'center', backgroundColor: c.secondaryContainer },
  timeline: { padding: 12 },
  strip: {
    ...text.bold12,
    padding: 8,
    lineHeight: 18,
    textAlign: 'center',
    color: c.container,
    backgroundColor: c.secondaryInfo,
  },
}));
