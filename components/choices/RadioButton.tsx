/*
 * Draws one framed option out of parts that flags switch on or off: ring, children, calendar,
 * texts and caret, in this order. It holds no state, so the parent decides through `active` which
 * option of a group is chosen.
 */
import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconCalendar, IconCarretDown, IconRadio, IconRadioInactive } from '../../foundation/icons';
import { boxed, makeStyles, openSans, outlined, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type RadioButtonProps = {
  active?: boolean;
  onPress?: () => void;
  /**
   * Blocks the press and dims the frame; the ring still shows whether the option is chosen.
   */
  disabled?: boolean;
  /** A red ring while the option isn't chosen. */
  isError?: boolean;
  label?: string;
  labelDesc?: string;
  labelWithIconCalendar?: boolean;
  /** A caret at the end. */
  labelWithIcon?: boolean;
  /** Shows the children before the label. */
  isComponent?: boolean;
  /**
   * Drawn only together with `isComponent`; without that flag they are ignored.
   */
  children?: ReactNode;
  /** Leaves out the ring. */
  notPOS?: boolean;
  customStyles?: StyleProp<ViewStyle>;
};

/** One of several framed options. */
export function RadioButton(props: RadioButtonProps) {
  // `isError` colours just the unchosen ring, so it has no visible effect with `active` or
  // `notPOS`.
  const { active = false, onPress, disabled = false, isError = false, label, labelDesc } = props;
  const colors = useColors();
  const styles = useStyles();
  // The text block is left out when both texts are empty. A label turns bold only when a
  // description stands under it.
  return (
    <Press
      style={[styles.row, disabled && styles.disabled, props.customStyles]}
      onPress={onPress}
      disabled={disabled}
      role="radio"
      aria-checked={active}
      aria-label={label}
      accessibilityHint={labelDesc}
    >
      {!props.notPOS &&
        (active ? (
          <IconRadio />
        ) : (
          <IconRadioInactive color={isError ? colors.textError : colors.borderDark} />
        ))}
      {props.isComponent && props.children}
      {props.labelWithIconCalendar && <IconCalendar />}
      {Boolean(label || labelDesc) && (
        <View style={styles.texts}>
          <Text style={[styles.label, Boolean(labelDesc) && styles.bold]}>{label}</Text>
          {Boolean(labelDesc) && <Text style={styles.description}>{labelDesc}</Text>}
        </View>
      )}
      {props.labelWithIcon && <IconCarretDown />}
    </Press>
  );
}

/**
 * `customStyles` comes after `row` and `disabled` in the array, so a caller can override both,
 * even the background of a disabled option.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...outlined(c), ...boxed, minHeight: 46, paddingVertical: 8 },
  disabled: { backgroundColor: c.border, opacity: 0.7 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 2 },
  label: text.regular14,
  bold: { fontFamily: openSans.bold },
  description: text.regular12,
}));
