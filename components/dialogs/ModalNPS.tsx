/*
 * Shows a sheet with a row of score tiles and keeps the chosen score until the caller takes it.
 * The score follows `value` while the sheet is visible and `undefined` while it is hidden, so a
 * reopening with the same value still starts afresh: 7, then nothing, then 7 again. A tap on a
 * tile changes only this state; "Lanjut" hands it to `onSubmit`. Neither footer button hides the
 * sheet, so the caller has to change `visible` in its callbacks.
 */
import { Text, View } from 'react-native';
import { centred, makeStyles } from '../../foundation/theme';
import { QuickPresses } from '../../platform/input/pressPlaces';
import { Press } from '../base/Press';
import { useStateFrom } from '../base/useStateFrom';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';
import { MessageTexts } from './MessageTexts';

type ModalNPSProps = {
  visible?: boolean;
  /** The score to start from. */
  value?: number;
  /** Called by a tap beside the sheet, the back key and "Nanti Dulu". */
  onClose?: () => void;
  /**
   * Gets the score that is marked at that moment. If no tile was pressed, that is the starting
   * value, or 0 without one.
   */
  onSubmit?: (score: number) => void;
};

/**
 * Each number is at once the key, the spoken label and the submitted score of its tile, so the
 * entries must differ.
 */
const SCORES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/**
 * Used twice: as the visible heading and as the label of the sheet.
 */
const TITLE = 'Saran dan Kritik untuk Vorna UMKM';

/** Asks how strongly the seller would recommend the app. The caller hides it. */
export function ModalNPS({ visible = false, value = 0, onClose, onSubmit }: ModalNPSProps) {
  const styles = useStyles();
  // Each opening starts from the value.
  const [score = 0, setScore] = useStateFrom(visible ? value : undefined);
  return (
    <Sheet
      visible={visible}
      onBackdrop={onClose}
      onBack={onClose}
      isWide
      label={TITLE}
      footer={
        <>
          <ButtonMain inverse title="Nanti Dulu" onPress={onClose} />
          <ButtonMain title="Lanjut" onPress={() => onSubmit?.(score)} />
        </>
      }
    >
      <View style={styles.head}>
        <MessageTexts title={TITLE}>
          Berdasarkan pengalaman Anda menggunakan Vorna UMKM, seberapa besar Anda menyarankan ini
          kepada orang terdekat?
        </MessageTexts>
      </View>
      <View style={styles.band}>
        <Text style={styles.hint}>Angka kecil untuk tidak menyarankan</Text>
        <View style={styles.tiles} role="radiogroup">
          <QuickPresses>
            {SCORES.map((number) => (
              <Press
                key={number}
                role="radio"
                aria-checked={number === score}
                aria-label={String(number)}
                hitSlop={0}
                style={[styles.tile, number === score && styles.chosen]}
                onPress={() => setScore(number)}
              >
                <Text style={[styles.number, number === score && styles.chosenNumber]}>
                  {number}
                </Text>
              </Press>
            ))}
          </QuickPresses>
        </View>
        <Text style={styles.hint}>Angka besar untuk sangat menyarankan</Text>
      </View>
    </Sheet>
  );
}

/**
 * The tiles share the width equally through `flex: 1` and lie only 4 apart, which is why they are
 * drawn with a `hitSlop` of 0: a larger one would reach into the neighbours. In the style arrays
 * `chosen` and `chosenNumber` come last, so that their colours win.
 */
const useStyles = makeStyles((c, text, card) => ({
  head: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  band: { gap: 12, paddingHorizontal: 12, paddingVertical: 16, backgroundColor: c.card },
  hint: { ...text.regular12, textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: 4 },
  tile: { ...card, ...centred, flex: 1, height: 44, borderRadius: 4 },
  chosen: { borderColor: c.secondary, backgroundColor: c.secondary },
  number: { ...text.semiBold14, color: c.secondary },
  chosenNumber: { color: c.container },
}));
