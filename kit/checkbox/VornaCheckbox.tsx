/*
 * Draws a checkbox with its label, both inside one pressable row. The parent owns the value: a
 * press reports the opposite of checked through onChange, and the mark changes when the parent
 * passes the new value back. useCheckbox supplies the measures of the size and the colours of the
 * state.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { Checkmark } from '../icon';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import type { VornaSize } from '../types';

type VornaCheckboxProps = CheckboxLook & {
  onChange?: (checked: boolean) => void;
  label?: string;
  /** What a screen reader calls it where its text is elsewhere. */
  name?: string;
  style?: StyleProp<ViewStyle>;
};

export function VornaCheckbox(props: VornaCheckboxProps) {
  const { checked = true, onChange, label, name = label, disable = false, style } = props;
  // The defaulted checked is passed on because useCheckbox has no default for it. Without this, an
  // omitted value would draw the mark in a box coloured as unchecked. What remains in box is its
  // radius, fill and border colour.
  const { boxSize, iconSize, labelSize, iconColor, ...box } = useCheckbox({ ...props, checked });
  // The row is pressable as a whole, so the label toggles too. At lg the box is 24 high, and
  // PressArea adds (44 - 24) / 2 = 10 points above and below.
  return (
    <View style={style}>
      <PressArea
        role="checkbox"
        aria-checked={checked}
        aria-label={name}
        drawnHeight={boxSize}
        style={styles.row}
        disabled={disable}
        onPress={() => onChange?.(!checked)}
      >
        <View style={[styles.box, box, { width: boxSize, height: boxSize }]}>
          {checked && <VornaIcon icon={Checkmark} size={iconSize} color={iconColor} />}
        </View>
        <VornaText style={[labelSize, styles.label]}>{label}</VornaText>
      </PressArea>
    </View>
  );
}

export const DefaultCheckboxSize: VornaSize = 'lg';

/**
 * Box and icon shrink together, the icon one step smaller than its box.
 */
const sizes = {
  lg: {
    boxSize: layout.size7,
    iconSize: layout.size6,
    borderRadius: layout.radius3,
    labelSize: fonts.BodyLargeRegular,
  },
  md: {
    boxSize: layout.size6,
    iconSize: layout.size5,
    borderRadius: 5,
    labelSize: fonts.BodySmallRegular,
  },
  sm: {
    boxSize: layout.size5,
    iconSize: layout.size4,
    borderRadius: layout.radius2,
    labelSize: fonts.CaptionLargeRegular,
  },
} satisfies Record<VornaSize, object>;

const boxes = {
  disabled: {
    backgroundColor: colors.backgroundInactive,
    borderColor: colors.textInactive,
    iconColor: colors.textInactive,
  },
  checked: {
    backgroundColor: colors.primary500,
    borderColor: colors.primary300,
    iconColor: colors.backgroundPrimary,
  },
  unchecked: {
    backgroundColor: colors.backgroundPrimary,
    borderColor: colors.textInactive,
    iconColor: colors.backgroundPrimary,
  },
};

export type CheckboxLook = {
  checked?: boolean;
  size?: VornaSize;
  disable?: boolean;
  isError?: boolean;
};

export function useCheckbox({
  checked,
  size = DefaultCheckboxSize,
  disable = false,
  isError = false,
}: CheckboxLook) {
  // Disabled comes before checked, so a disabled box is grey either way; the mark in it still
  // tells the value.
  const box = boxes[disable ? 'disabled' : checked ? 'checked' : 'unchecked'];
  // An error recolours the border alone, and not on a disabled box: checked with an error keeps
  // the primary fill inside a red border.
  const borderColor = isError && !disable ? colors.error500 : box.borderColor;
  // borderColor must follow the spread of box, or the row's own border would replace the error
  // colour.
  return { ...sizes[size], ...box, borderColor };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, padding: 2 },
  label: { flexShrink: 1, marginLeft: layout.spacing2 },
});
