/*
 * Decides a text area's look from its focus, its messages, its variant and whether it can be
 * edited. Focus is the only state kept here, so the component must report both focus and blur
 * through `action.setFocused`.
 */
import { useState } from 'react';
import { colors } from '../theme/colors';
import { layout } from '../theme/layout';
import { isNotEmpty } from '../utils';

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
  // With both messages given and no focus, the error colour wins. An empty string counts as no
  // message and falls through to the variant's border.
  const border =
    (focused && colors.primary500) ||
    (isNotEmpty(errorMessage) && colors.error500) ||
    (isNotEmpty(successMessage) && colors.success500) ||
    borderColor;
  // `editable` changes the background alone; the border keeps to the order above.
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
