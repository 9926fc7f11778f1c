/*
 * Builds the kit's text presets through one helper, so that each carries a font family, a size, a
 * line height and the primary text colour. `fonts` is the same object under a wider type, from
 * which `VornaTextVariant` takes its names.
 */
import type { TextStyle } from 'react-native';
import { colors } from './colors';

/**
 * No preset sets `fontWeight`: the family name alone carries the weight, so these names must match
 * the fonts the app has loaded.
 */
const regular = 'Ubuntu-Regular';
const medium = 'Ubuntu-Medium';
const bold = 'Ubuntu-Bold';

const italic = { fontStyle: 'italic' } as const;
const underline = { textDecorationLine: 'underline' } as const;

type Extra = Pick<TextStyle, 'fontStyle' | 'textDecorationLine'>;
type TextPreset = Extra & {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  color: string;
};

/**
 * `extra` can add only a font style or a decoration. `text(medium, 16, 24, underline)` gives
 * Ubuntu-Medium at 16 on 24, underlined. The colour is part of every result, so a style that sets
 * another one must come after the preset.
 */
function text(fontFamily: string, fontSize: number, lineHeight: number, extra?: Extra): TextPreset {
  return { fontFamily, fontSize, lineHeight, color: colors.textPrimary, ...extra };
}

/**
 * Body and caption lines are 1.5 times their size, as in 14 on 21; the headings don't all keep to
 * that.
 */
const presets = {
  Heading1: text(bold, 34, 48),
  Heading2: text(bold, 28, 42),
  Heading3: text(bold, 24, 36),
  Heading4: text(bold, 22, 32),
  Heading5: text(bold, 20, 28),
  Heading6: text(bold, 18, 26),

  BodyLargeRegular: text(regular, 16, 24),
  BodyLargeSemibold: text(medium, 16, 24),
  BodyLargeBold: text(bold, 16, 24),
  BodyLargeItalic: text(regular, 16, 24, italic),
  BodyLargeUnderline: text(regular, 16, 24, underline),
  BodyLargeUnderlineSemibold: text(medium, 16, 24, underline),
  BodyLargeUnderlineBold: text(bold, 16, 24, underline),

  BodySmallRegular: text(regular, 14, 21),
  BodySmallSemibold: text(medium, 14, 21),
  BodySmallBold: text(bold, 14, 21),
  BodySmallItalic: text(regular, 14, 21, italic),
  BodySmallUnderline: text(regular, 14, 21, underline),
  BodySmallUnderlineSemibold: text(medium, 14, 21, underline),
  BodySmallUnderlineBold: text(bold, 14, 21, underline),

  CaptionLargeRegular: text(regular, 12, 18),
  CaptionLargeSemibold: text(medium, 12, 18),
  CaptionLargeBold: text(bold, 12, 18),
  CaptionLargeItalic: text(regular, 12, 18, italic),
  CaptionLargeUnderline: text(regular, 12, 18, underline),
  CaptionLargeUnderlineSemibold: text(medium, 12, 18, underline),
  CaptionLargeUnderlineBold: text(bold, 12, 18, underline),

  CaptionSmallRegular: text(regular, 10, 15),
  CaptionSmallSemibold: text(medium, 10, 15),
  CaptionSmallBold: text(bold, 10, 15),
  CaptionSmallItalic: text(regular, 10, 15, italic),
  CaptionSmallUnderline: text(regular, 10, 15, underline),
  CaptionSmallUnderlineSemibold: text(medium, 10, 15, underline),
  CaptionSmallUnderlineBold: text(bold, 10, 15, underline),
};

/** Screens also ask for `bodySmallBold`, which the design system never had: it styles nothing. */
export const fonts: typeof presets & { readonly bodySmallBold?: undefined } = presets;

/**
 * `bodySmallBold` is among these names, so looking up a variant can give undefined.
 */
export type VornaTextVariant = keyof typeof fonts;
