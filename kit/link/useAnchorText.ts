/*
 * Works out how a text link looks: `size` picks the font and icon size, and a press state kept
 * here picks the colour. The caller reports presses through `action.setIsPressed`.
 */
import { useState } from 'react';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import type { VornaSize } from '../types';

export const DefaultAnchorTextSize: VornaSize = 'lg';

const sizes = {
  lg: { fontType: fonts.BodyLargeSemibold, iconSize: layout.size7 },
  md: { fontType: fonts.BodySmallSemibold, iconSize: layout.size6 },
  sm: { fontType: fonts.CaptionLargeSemibold, iconSize: layout.size5 },
} satisfies Record<VornaSize, object>;

const textColors = {
  rest: colors.primary500,
  pressed: colors.primary700,
  disabled: colors.textInactive,
};

export type AnchorTextLook = { size?: VornaSize; disable?: boolean };

export function useAnchorText({ size = DefaultAnchorTextSize, disable = false }: AnchorTextLook) {
  const [isPressed, setIsPressed] = useState(false);
  // Disabled wins over pressed: a link disabled in mid-press shows `textInactive`, though
  // `isPressed` stays true until the caller resets it.
  const state = disable ? 'disabled' : isPressed ? 'pressed' : 'rest';
  return { ...sizes[size], textColor: textColors[state], action: { setIsPressed } };
}
