/*
 * Draws a framed radio option with a label and, if given, a description under it. It holds no
 * state: `selected` picks the ring, and a press only calls `onPress`, so the parent has to
 * unselect the other options.
 */
import { Text, View } from 'react-native';
import { IconRadio, IconRadioInactive } from '../../foundation/icons';
import { makeStyles, openSans, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';

type RadioBoxProps = {
  label: string;
  /**
   * Also passed on as the accessibility hint, so that it is available apart from the label.
   */
  desc?: string;
  selected: boolean;
  /** "sm" is tighter, with a plain label. */
  size?: 'sm';
  onPress: () => void;
  disabled?: boolean;
};

/** One of several choices that need a description. */
export function RadioBox({ label, desc, selected, size, onPress, disabled }: RadioBoxProps) {
  const colors = useColors();
  const styles = useStyles();
  const isSmall = size === 'sm';
  // `Boolean(desc)` turns an empty description into false; the bare '' would otherwise become a
  // child of the View, where React Native expects no text.
  return (
    <Press
      style={[styles.box, isSmall && styles.small, disabled && styles.disabled]}
      onPress={onPress}
      disabled={disabled}
      role="radio"
      aria-checked={selected}
      aria-label={label}
      accessibilityHint={desc}
    >
      {selected ? (
        <IconRadio color={colors.secondary} />
      ) : (
        <IconRadioInactive color={colors.borderDark} />
      )}
      <View style={styles.texts}>
        <Text style={[styles.label, isSmall && styles.plain]}>{label}</Text>
        {Boolean(desc) && <Text style={styles.desc}>{desc}</Text>}
      </View>
    </Press>
  );
}

/**
 * `small` and `disabled` follow `box` in the style array and win over it: the padding of 12
 * becomes 8, while the minimum height of 44 stays.
 */
const useStyles = makeStyles((c, text, card) => ({
  box: { ...card, flexDirection: 'row', gap: 12, minHeight: 44, padding: 12, borderRadius: 5 },
  small: { alignItems: 'center', gap: 8, padding: 8 },
  disabled: { backgroundColor: c.border, opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
  label: text.bold14,
  plain: { fontFamily: openSans.regular },
  desc: { ...text.regular12, lineHeight: 18 },
}));
