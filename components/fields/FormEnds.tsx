/*
 * Draws the parts that stand beside the input inside a form field's box: the eye of a masked text,
 * a unit that may be pressed, and fixed texts or an icon. The parts hold no state: the parent
 * passes in the mask and the units, and a press only calls back. They share one set of styles.
 */
import { Text, View } from 'react-native';
import { IconCarretDown, IconEye, IconEyeOff } from '../../foundation/icons/common';
import { makeStyles, row } from '../../foundation/theme';
import { Press } from '../base/Press';
import type { FormMainProps } from './FormMain.types';

/** Shows and hides a masked text. */
export function Eye({ isMasked, onPress }: { isMasked: boolean; onPress: () => void }) {
  const styles = useStyles();
  // The label names what a press will do, not the present state, so a masked text is announced
  // with "Tampilkan teks".
  const label = isMasked ? 'Tampilkan teks' : 'Sembunyikan teks';
  return (
    <Press style={styles.end} onPress={onPress} aria-label={label}>
      {isMasked ? <IconEyeOff width={20} height={20} /> : <IconEye width={20} height={20} />}
    </Press>
  );
}

/** What comes after the input. */
export function Ends({
  hasUnit,
  changeUnit,
  units,
  openUnit,
  rightUnit,
  rightIcon,
}: FormMainProps) {
  const styles = useStyles();
  // The order on screen is unit, right text, right icon. `Boolean(...)` matters: a bare empty
  // string before `&&` would itself be rendered, and React Native allows text only inside `Text`.
  return (
    <>
      {hasUnit &&
        (changeUnit ? (
          <Press style={styles.end} onPress={() => openUnit?.(true)} aria-label={`Satuan ${units}`}>
            <Text style={styles.units}>{units}</Text>
            <IconCarretDown width={16} height={16} />
          </Press>
        ) : (
          <View style={[styles.end, styles.plainUnit]}>
            <Text style={styles.units}>{units}</Text>
          </View>
        ))}
      {Boolean(rightUnit) && <Unit text={rightUnit} side="right" />}
      {Boolean(rightIcon) && <View style={styles.end}>{rightIcon}</View>}
    </>
  );
}

/** A fixed text at the left or right end of the box. */
export function Unit({ text, side }: { text?: string; side: 'left' | 'right' }) {
  const styles = useStyles();
  return (
    <View style={[styles.unit, styles[side]]}>
      <Text style={styles.unitText}>{text}</Text>
    </View>
  );
}

/**
 * `left` and `right` must keep the names of the `side` values, since `Unit` looks its border up by
 * them.
 */
const useStyles = makeStyles((c, text) => ({
  end: {
    ...row,
    flexShrink: 0,
    justifyContent: 'center',
    gap: 4,
    maxWidth: '50%',
    minWidth: 44,
    paddingHorizontal: 12,
  },
  // Nothing to press: a narrow field keeps the room for its number.
  plainUnit: { minWidth: 0, paddingLeft: 0 },
  units: { ...text.regular14, flexShrink: 1, color: c.borderDark },
  unit: {
    justifyContent: 'center',
    maxWidth: '50%',
    paddingHorizontal: 12,
    borderColor: c.border,
    backgroundColor: c.card,
  },
  left: { borderRightWidth: 1 },
  right: { borderLeftWidth: 1 },
  unitText: { ...text.regular14, color: c.textInactive },
}));
