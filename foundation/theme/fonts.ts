/*
 * Names the font faces and builds the app's text presets from them, each a size and a face, some
 * with a colour.
 */
import { palettes } from './palettes';

/**
 * On native these strings are also the keys under which the faces are loaded, so both sides share
 * them.
 */
export const openSans = {
  regular: 'OpenSans-Regular',
  light: 'OpenSans-Light',
  medium: 'OpenSans-Medium',
  semiBold: 'OpenSans-SemiBold',
  bold: 'OpenSans-Bold',
  extraBold: 'OpenSans-ExtraBold',
  italic: 'OpenSans-Italic',
} as const;

export const ubuntu = {
  regular: 'Ubuntu-Regular',
  light: 'Ubuntu-Light',
  medium: 'Ubuntu-Medium',
  bold: 'Ubuntu-Bold',
} as const;

type TextPreset = { fontSize: number; fontFamily: string; color?: string };

/**
 * Read once on import from the default palette, so presets with a colour don't follow a switch to
 * another palette.
 */
const { primary, secondary } = palettes.default;

function preset(fontSize: number, fontFamily: string, color?: string): TextPreset {
  // Without a colour the key is left out, so spreading a preset over a style keeps the colour
  // already there.
  return color ? { fontSize, fontFamily, color } : { fontSize, fontFamily };
}

/**
 * Prefixes don't give a reliable size: lg1 is 22 but lgRegPrimaryU is 14.
 */
export const fonts = {
  sm1: preset(8, ubuntu.regular),
  sm2: preset(10, ubuntu.regular),
  sm3: preset(12, ubuntu.regular),
  md1: preset(14, ubuntu.regular),
  md2: preset(16, ubuntu.regular),
  md3: preset(19, ubuntu.regular),
  lg1: preset(22, ubuntu.regular),
  lg2: preset(26, ubuntu.regular),
  lg3: preset(31, ubuntu.regular),
  xl1: preset(37, ubuntu.regular),
  smSemiBoldOs: preset(12, openSans.semiBold),
  mdMediumU: preset(14, ubuntu.medium),
  smRegularU: preset(12, ubuntu.regular),
  smMediumU: preset(12, ubuntu.medium),
  smBoldU: preset(12, ubuntu.bold),
  MRegularU: preset(14, ubuntu.regular),
  MMediumU: preset(14, ubuntu.medium),
  MBoldU: preset(14, ubuntu.bold),
  xxMRegularU: preset(16, ubuntu.regular),
  xxMMediumU: preset(16, ubuntu.medium),
  xxMBoldU: preset(16, ubuntu.bold),
  xxxMBoldU: preset(18, ubuntu.bold),
  xxLBoldU: preset(22, ubuntu.bold),
  xxLRegularU: preset(22, ubuntu.regular),
  xxLMediumU: preset(22, ubuntu.medium),
  p: preset(14, ubuntu.regular),
  xxxlBoldPrimaryU: preset(22, ubuntu.bold, primary),
  lgRegPrimaryU: preset(14, ubuntu.regular, primary),
  lgBoldPrimaryU: preset(14, ubuntu.bold, primary),
  xlBoldPrimaryU: preset(18, ubuntu.bold, primary),
  mdRegSecondaryU: preset(12, ubuntu.regular, secondary),
} as const;
