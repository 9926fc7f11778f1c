/*
 * Draws a labelled multi-line input with room for a custom part above the text and for captions
 * below the field. The text itself stays with the caller, whose remaining props go on to
 * `TextInput`. `useTextArea` holds the focus and turns it, the messages, `editable` and `variant`
 * into the field's look; focus and blur events feed that hook first and then the caller's own
 * handlers.
 */
import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { VornaText } from '../VornaText';
import { VornaCaption } from '../caption/VornaCaption';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import { isNotEmpty } from '../utils';

type VornaTextAreaProps = Omit<TextInputProps, 'style'> &
  TextAreaLook & {
    label?: string;
    hintText?: string;
    customComponent?: ReactNode;
    /**
     * Goes to the outer wrapper and not to the input, which is why the input's own `style` is left
     * out of the type.
     */
    style?: StyleProp<ViewStyle>;
  };

export function VornaTextArea({
  label = 'Label',
  placeholder = 'Placeholder...',
  variant,
  editable = true,
  errorMessage,
  successMessage,
  hintText,
  customComponent,
  style,
  onFocus,
  onBlur,
  ...rest
}: VornaTextAreaProps) {
  const { textAreaStyles, textInputHeight, action } = useTextArea({
    editable,
    errorMessage,
    successMessage,
    variant,
  });
  // Without a custom part the input is fixed at 112, and padding and border come on top: 112 + 24
  // + 2 = 138 for `outline`. With one, 112 is the least height of the whole field, and the input
  // takes what its text needs.
  const hasCustom = isNotEmpty(customComponent);
  return (
    <View style={[styles.wrapper, style]}>
      <VornaText variant="BodySmallSemibold" style={styles.label}>
        {label}
      </VornaText>
      <View style={[styles.field, textAreaStyles, hasCustom && { minHeight: textInputHeight }]}>
        {hasCustom && customComponent}
        <TextInput
          aria-label={label}
          style={[styles.input, !hasCustom && { height: textInputHeight }]}
          multiline
          textAlignVertical="top"
          placeholder={placeholder}
          placeholderTextColor={colors.textPlaceholder}
          editable={editable}
          {...rest}
          onFocus={(event) => {
            // The caller's handlers are taken out of `rest` and called here; left in it, they
            // would be overridden by these two.
            action.setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            action.setFocused(false);
            onBlur?.(event);
          }}
        />
      </View>
      {isNotEmpty(errorMessage) && (
        <VornaCaption isError caption={errorMessage} style={styles.below} />
      )}
      {isNotEmpty(successMessage) && (
        <VornaCaption isSuccess caption={successMessage} style={styles.below} />
      )}
      {isNotEmpty(hintText) && (
        <VornaText variant="BodySmallRegular" style={styles.below}>
          {hintText}
        </VornaText>
      )}
    </View>
  );
}

/**
 * `shape` stands apart from the colours because it goes into the style unchanged, while focus,
 * messages and `editable` can replace the colours.
 */
const variants = {
  outline: {
    shape: { borderWidth: 1, borderRadius: layout.radius2 },
    backgroundColor: colors.backgroundPrimary,
    borderColor: colors.borderDark,
  },
  inline: {
    shape: { borderBottomWidth: 2, borderRadius: 12 },
    backgroundColor: colors.backgroundSecondary,
    borderColor: colors.backgroundInactive,
  },
};

export type VornaTextAreaVariant = keyof typeof variants;

export const DefaultTextAreaVariant: VornaTextAreaVariant = 'outline';

export type TextAreaLook = {
  editable?: boolean;
  errorMessage?: string;
  successMessage?: string;
  variant?: VornaTextAreaVariant;
};

export function useTextArea({
  editable = true,
  errorMessage,
  successMessage,
  variant = DefaultTextAreaVariant,
}: TextAreaLook) {
  const [focused, setFocused] = useState(false);
  const { shape, backgroundColor, borderColor } = variants[variant];
  // The first match wins. A focused field with an error has the primary border while its error
  // caption still shows below; on blur the border turns to the error colour.
  const border =
    (focused && colors.primary500) ||
    (isNotEmpty(errorMessage) && colors.error500) ||
    (isNotEmpty(successMessage) && colors.success500) ||
    borderColor;
  return {
    textAreaStyles: {
      ...shape,
      backgroundColor: editable ? backgroundColor : colors.backgroundInactive,
      borderColor: border,
    },
    textInputHeight: 112,
    action: { setFocused },
  };
}

const styles = StyleSheet.create({
  wrapper: { width: '100%' },
  label: { marginBottom: 8 },
  field: { padding: 12 },
  // The field's border shows the focus: a browser's own ring would double it.
  input: { ...fonts.BodyLargeRegular, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  below: { marginTop: 8 },
});
