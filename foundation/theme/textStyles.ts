/*
 * Crosses four weights with fifteen sizes into sixty text styles, named by joining the two, all in
 * the palette's text colour.
 */
import { openSans } from './fonts';
import type { Palette } from './palettes';

const WEIGHTS = ['regular', 'medium', 'semiBold', 'bold'] as const;
const SIZES = [8, 9, 10, 11, 12, 13, 14, 15, 16, 18, 20, 22, 24, 28, 32] as const;

/**
 * Names follow the two lists above: adding a size there adds four names here.
 */
type Name = `${(typeof WEIGHTS)[number]}${(typeof SIZES)[number]}`;
export type TextStyles = Readonly<
  Record<Name, { fontFamily: string; fontSize: number; color: string }>
>;

/** The app's texts by weight and size, in the colour of normal text: `text.bold14`. */
export function textStyles({ text: color }: Palette): TextStyles {
  const styles = WEIGHTS.flatMap((weight) =>
    SIZES.map((fontSize) => [
      `${weight}${fontSize}`,
      { fontFamily: openSans[weight], fontSize, color },
    ]),
  );
  // `fromEntries` forgets the exact keys; the cast holds because names and type come from the same
  // lists.
  return Object.fromEntries(styles) as TextStyles;
}
