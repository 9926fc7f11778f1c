/*
 * Turns independent flags into two lists of styles, one for the box and one for the label, and
 * draws them in a `Press` with a spinner, an icon and label, or the label alone. Flags can be
 * combined, and where two set the same property the later one in the list wins. The colours are
 * taken from the default palette once, when the module loads.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { IconFile } from '../../foundation/icons';
import { centred, openSans, palettes, row } from '../../foundation/theme';
import { Gap } from './Gap';
import { Press } from './Press';

type ButtonProps = {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner takes the place of the label; presses still count. */
  isLoading?: boolean;
  secondary?: boolean;
  grey?: boolean;
  red?: boolean;
  whiteDashed?: boolean;
  fontSize?: number;
  withIcons?: boolean;
  /**
   * Read only together with `withIcons`: left out it gives the file icon, while null gives none.
   */
  Icons?: ReactNode;
  style?: ViewStyle;
  textStyle?: StyleProp<TextStyle>;
  /** Written by callers; they change nothing. */
  primary?: boolean;
  whiteblue?: boolean;
};

/** The flag-styled button of the order detail and the registers; elsewhere `ButtonMain`. */
export function Button(props: ButtonProps) {
  const { text, onPress, disabled = false, isLoading = false, fontSize = 14 } = props;
  const { secondary, grey, red, whiteDashed, withIcons, Icons, style } = props;
  // The order settles clashes. `secondary` with `disabled` keeps its border but turns grey, as
  // `disabled` comes later; `whiteDashed` comes later still and keeps its own background even when
  // disabled. The caller's `style` has the last word.
  const body = [
    styles.body,
    secondary && styles.secondary,
    grey && styles.grey,
    disabled && styles.disabled,
    whiteDashed && styles.whiteDashed,
    style,
  ];
  // Here `disabled` follows `whiteDashed`, so a disabled dashed button does get the pale label.
  // `fontSize` comes after the flags, and `textStyle` can still override it.
  const label = [
    styles.label,
    secondary && styles.secondaryLabel,
    grey && styles.greyLabel,
    red && styles.redLabel,
    whiteDashed && styles.greyLabel,
    disabled && styles.disabledLabel,
    { fontSize },
    props.textStyle,
  ];
  // Loading is checked first and so hides icon and label alike; `aria-label` keeps the button's
  // name meanwhile. The spinner of a `secondary` button takes the border's colour, since the other
  // one would vanish against its background.
  return (
    <Press style={body} onPress={onPress} disabled={disabled} isBusy={isLoading} aria-label={text}>
      {isLoading ? (
        <ActivityIndicator color={secondary ? colors.secondary : colors.container} />
      ) : withIcons ? (
        <View style={styles.row}>
          {Icons === undefined ? <IconFile /> : Icons}
          <Gap horizontal={12} />
          <Text style={label}>{text}</Text>
        </View>
      ) : (
        <Text style={label}>{text}</Text>
      )}
    </Press>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads; the component reads both
 * only when it renders.
 */
const colors = palettes.default;
const GREY = '#EEEEEE';
const DARK_GREY = '#666666';

const styles = StyleSheet.create({
  body: {
    ...centred,
    width: '100%',
    height: 40,
    borderRadius: 5,
    backgroundColor: colors.secondary,
  },
  secondary: { backgroundColor: colors.container, borderWidth: 1, borderColor: colors.secondary },
  grey: { backgroundColor: GREY },
  disabled: { backgroundColor: GREY },
  whiteDashed: {
    backgroundColor: colors.container,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.border,
  },
  label: {
    fontFamily: openSans.regular,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.container,
  },
  secondaryLabel: { color: colors.secondary },
  greyLabel: { color: DARK_GREY, fontWeight: '400' },
  redLabel: { color: colors.container, fontWeight: '400' },
  disabledLabel: { color: '#CCCCCC' },
  row: { ...row, justifyContent: 'center', width: '100%' },
});
