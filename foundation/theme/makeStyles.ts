import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { palettes, type Palette } from './palettes';
import { outlined } from './shapes';
import { textStyles, type TextStyles } from './textStyles';

const PaletteContext = createContext<Palette>(palettes.default);

export const PaletteProvider = PaletteContext.Provider;

/** The colours of the current theme. */
export function useColors(): Palette {
  return use(PaletteContext);
}

type Sheet = Parameters<typeof StyleSheet.create>[0];

/** What every card has: white, inside a line. */
const cardStyle = (c: Palette) => ({
  ...outlined(c),
  borderRadius: 8,
  backgroundColor: c.container,
});

const texts = new Map<Palette, TextStyles>();

/** Every component's styles begin with them. */
function textsOf(colors: Palette): TextStyles {
  const known = texts.get(colors) ?? textStyles(colors);
  texts.set(colors, known);
  return known;
}

/**
 * A component's styles, built once per palette:
 *
 *     const useStyles = makeStyles((c, text, card) => ({
 *       box: { ...card, padding: 16 },
 *       name: text.bold14,
 *       note: { ...text.regular12, color: c.textInactive },
 *     }));
 */
export function makeStyles<Styles extends Sheet>(
  build: (c: Palette, text: TextStyles, card: ReturnType<typeof cardStyle>) => Styles & Sheet,
) {
  const built = new Map<Palette, Readonly<Styles>>();
  return function useStyles(): Readonly<Styles> {
    const colors = useColors();
    const known = built.get(colors);
    if (known) return known;
    const styles: Readonly<Styles> = StyleSheet.create<Styles>(
      build(colors, textsOf(colors), cardStyle(colors)),
    );
    built.set(colors, styles);
    return styles;
  };
}
