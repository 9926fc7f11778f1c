/*
 * Draws a search field that remembers the raw typed text but hands its parent only the tidied
 * words. When the parent passes `value`, that text is shown unless it is merely the tidied form of
 * what was typed; without `value` the field runs on its own state. With `isSearchPressed` the
 * input gives way to a pressable line, and typing plays no part.
 */
import { useState, type ReactNode } from 'react';
import {
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { IconSearch } from '../../foundation/icons/common';
import { tidy } from '../../foundation/text';
import { boxed, makeStyles, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';
import { Spinner } from '../base/Spinner';

/**
 * Whatever else a `TextInput` takes is passed through to the input; the pressable line uses just
 * `value` and `placeholder`.
 */
export type SearchBoxProps = TextInputProps & {
  /** Given the words that are searched for: a blank behind them, as phones add it, changes nothing. */
  onChangeText?: (words: string) => void;
  /** A spinner takes the place of the search icon. */
  isLoading?: boolean;
  /**
   * With `none` the spinner has no place either, so `isLoading` then shows nothing.
   */
  icon?: 'left' | 'right' | 'none';
  bordered?: boolean;
  /** Shows a line that opens a search elsewhere instead of an input. */
  isSearchPressed?: boolean;
  onSearchPress?: () => void;
  /** Makes a button of the search icon. */
  onIconPress?: () => void;
  /**
   * Applied after the border styles but before the focus style, whose border colour therefore
   * wins.
   */
  styleContainer?: StyleProp<ViewStyle>;
  /** At the right end. */
  children?: ReactNode;
};

/** Every search field. It shows each blank that is typed. */
export function SearchBox({
  isLoading = false,
  icon = 'left',
  bordered = false,
  isSearchPressed = false,
  onSearchPress,
  onIconPress,
  styleContainer,
  style,
  children,
  ...input
}: SearchBoxProps) {
  const colors = useColors();
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  const [typed, setTyped] = useState('');
  const { value = typed } = input;
  // A parent that stores the reported words holds "beras" while "beras " was typed. Showing its
  // value would swallow the blank, and a second word could never be started. Any other value, such
  // as one the parent has reset, replaces the typed text.
  const shown = value === tidy(typed) ? typed : value;
  // Loading goes first: while the spinner shows, the icon can't be pressed.
  const sign = isLoading ? (
    <Spinner size="small" />
  ) : onIconPress ? (
    <Press isSmall onPress={onIconPress} aria-label="Cari">
      <IconSearch />
    </Press>
  ) : (
    <IconSearch />
  );
  return (
    <View
      style={[styles.box, bordered && styles.bordered, styleContainer, isFocused && styles.focused]}
    >
      {icon === 'left' && sign}
      {isSearchPressed ? (
        <Press style={styles.line} onPress={onSearchPress}>
          <Text numberOfLines={1} style={[styles.text, !input.value && styles.hint]}>
            {input.value || input.placeholder}
          </Text>
        </Press>
      ) : (
        <TextInput
          aria-label={input.placeholder}
          placeholderTextColor={colors.textPlaceholder}
          returnKeyType="search"
          {...input}
          value={shown}
          onChangeText={(text) => {
            // Kept for every key, even when nothing is reported, or a typed blank would vanish at
            // the next render.
            setTyped(text);
            // Compared with the visible text, since `typed` may be stale after the parent has
            // replaced the value. From "beras" to "beras " nothing is reported; from "beras " to
            // "beras m" the parent gets "beras m".
            if (tidy(text) !== tidy(shown)) input.onChangeText?.(tidy(text));
          }}
          onFocus={(event) => {
            // These handlers stand after the spread and replace the caller's, so each has to pass
            // its event on.
            setFocused(true);
            input.onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            input.onBlur?.(event);
          }}
          style={[styles.text, styles.input, style]}
        />
      )}
      {icon === 'right' && sign}
      {children}
    </View>
  );
}

/**
 * The box has a border of the same width in each state, so focus changes its colour without moving
 * the content. The input's own outline is off because that border marks the focus.
 */
const useStyles = makeStyles((c, text) => ({
  box: { ...boxed, borderWidth: 1, borderColor: c.card, backgroundColor: c.card },
  focused: { borderColor: c.text },
  bordered: { borderColor: c.border, backgroundColor: c.container },
  line: { flex: 1, justifyContent: 'center', minHeight: 44 },
  text: text.regular14,
  hint: { color: c.textPlaceholder },
  input: {
    flex: 1,
    minWidth: 0,
    height: 42,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
