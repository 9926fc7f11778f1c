/*
 * Maps each colour name to the 500 shade of its palette; `VornaColor` takes its names from here.
 */
import { colors } from './colors';

export const baseColor = {
  primary: colors.primary500,
  secondary: colors.secondary500,
  tertiary: colors.tertiary500,
  warning: colors.warning500,
  error: colors.error500,
  success: colors.success500,
  information: colors.information500,
} as const;

export type VornaColor = keyof typeof baseColor;
