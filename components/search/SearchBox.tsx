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
import { boxed, makeStyles, useColors } from '../../foundation/theme';
import { Press } from '../base/Press';
import { Spinner } from '../base/Spinner';

export type SearchBoxProps = TextInputProps & {
  /** A spinner takes the place of the search icon. */
  isLoading?: boolean;
  icon?: 'left' | 'right' | 'none';
  bordered?: boolean;
  /** Shows a line that opens a search elsewhere instead of an input. */
  isSearchPressed?: boolean;
  onSearchPress?: () => void;
  /** Makes a button of the search icon. */
  onIconPress?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
  /** At the right end. */
  children?: ReactNode;
};

/** The look of every search field. */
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
          onFocus={(event) => {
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
