/*
 * Offers the star counts, and all of them together, as radio rows in a sheet. It keeps no state:
 * the caller owns `choice` and `isOpen`, and hears of each press through the callbacks. Pressing a
 * row reports a choice and leaves the sheet open, until a button or gesture calls `apply`, `close`
 * or `reset`.
 */
import { Text, View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { ButtonMain } from '../../../components/buttons/ButtonMain';
import { Sheet } from '../../../components/sheets/Sheet';
import { IconCheckmark, IconStar } from '../../../foundation/icons';
import { lineBelow, makeStyles, normalize, row } from '../../../foundation/theme';

export const ALL_RATINGS = 'Semua Rating';
/**
 * The leading `undefined` is the row for all ratings; `stars ?? 0` gives it a key of its own
 * beside 1 to 5.
 */
const OPTIONS = [undefined, 1, 2, 3, 4, 5];

type RatingSheetProps = {
  isOpen: boolean;
  /** `undefined` means all. */
  choice: number | undefined;
  /**
   * Gets `undefined` when the first row is pressed.
   */
  choose: (stars: number | undefined) => void;
  /**
   * Runs for the gesture and for "Tutup" alike.
   */
  close: () => void;
  apply: () => void;
  /**
   * Runs from the sheet's `onClose`, whose text is "Reset".
   */
  reset: () => void;
};

/** Filters by stars. */
export function RatingSheet({ isOpen, choice, choose, close, apply, reset }: RatingSheetProps) {
  const styles = useStyles();
  return (
    <Sheet
      visible={isOpen}
      title="Rating"
      closeText="Reset"
      onClose={reset}
      onGesture={close}
      height={normalize(400, 'height')}
      isWide
      footer={
        <>
          <ButtonMain title="Tutup" inverse onPress={close} />
          <ButtonMain title="Tampilkan Hasil" onPress={apply} />
        </>
      }
    >
      <View role="radiogroup">
        {OPTIONS.map((stars) => (
          <Press
            key={stars ?? 0}
            role="radio"
            aria-checked={stars === choice}
            style={styles.row}
            onPress={() => choose(stars)}
          >
            {stars !== undefined && <IconStar />}
            <Text style={styles.label}>{stars ?? ALL_RATINGS}</Text>
            {stars === choice && <IconCheckmark />}
          </Press>
        ))}
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  row: { ...row, ...lineBelow(c), gap: 8, minHeight: 44, marginHorizontal: 16 },
  label: { ...text.regular14, flex: 1 },
}));
