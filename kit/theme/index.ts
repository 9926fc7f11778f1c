export { colors } from './colors';
export { fonts, type VornaTextVariant } from './fonts';
export { layout } from './layout';
export * as theme from './baseColor';
