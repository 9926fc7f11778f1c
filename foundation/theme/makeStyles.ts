import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { palettes, type Palette } from './palettes';
import { textStyles, type TextStyles } from './textStyles';

const PaletteContext = createContext<Palette>(palettes.default);

export const PaletteProvider = PaletteContext.Provider;

/** The colours of the current theme. */
export function useColors(): Palette {
  return use(PaletteContext);
}

type Sheet = Parameters<typeof StyleSheet.create>[0];

/**
 * A component's styles, built once per palette:
 *
 *     const useStyles = makeStyles((c, text) => ({
 *       name: text.bold14,
 *       note: { ...text.regular12, color: c.textInactive },
 *     }));
 */
export function makeStyles<Styles extends Sheet>(
  build: (colors: Palette, text: TextStyles) => Styles & Sheet,
) {
  const built = new Map<Palette, Readonly<Styles>>();
  return function useStyles(): Readonly<Styles> {
    const colors = useColors();
    const known = built.get(colors);
    if (known) return known;
    const styles: Readonly<Styles> = StyleSheet.create<Styles>(build(colors, textStyles(colors)));
    built.set(colors, styles);
    return styles;
  };
}
