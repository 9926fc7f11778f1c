import { DefaultTheme } from '@react-navigation/native';
import { palettes } from '../../foundation/theme';

/** The navigation kit's own colours follow the palette; it asks for two names that palettes lack. */
function theme(dark: boolean) {
  const colors = dark ? palettes.dark : palettes.default;
  return {
    ...DefaultTheme,
    dark,
    colors: { ...DefaultTheme.colors, ...colors, notification: colors.danger },
  };
}

export const themes = { default: theme(false), dark: theme(true) };
