/*
 * Builds the two colour sets of the theme once, while the module loads, and exports them as
 * `palettes`. The dark set is a copy of the default one with another text colour and seven names
 * taken out. One list of names drives both the removal and the `Palette` type, so the type stays
 * true to the objects. `makeStyles` keeps its sheets by palette object, so passing these same two
 * objects around lets the sheets be reused.
 */
import { apiLevel } from '../../platform/app/os';

/**
 * Read once at load, so the shadow depths stay fixed: level 30 gives 6 and 10, level 29 gives 2
 * and 3.
 */
const raised = apiLevel >= 30;

const defaultPalette = {
  primary: '#0E2457',
  secondary: '#0092AC',
  secondaryLight: '#009EA9',
  secondaryTransparent: '#0093ad52',
  secondaryDisabled: '#8ECED2',
  secondaryContainer: '#99D3DE',
  secondaryInfo: '#33A8BD',
  disabled: '#DDE1EC',
  disabledDark: '#9BA3BA',
  tertiary: '#F7931E',
  warning: '#FFAD00',
  warning50: '#FEF2E6',
  success: '#157631',
  danger: '#E21D0F',
  information: '#1F3D99',
  info: '#D6E0FF',
  infoBorder: '#9DB5FF',
  secondaryInformation: '#EFF3FF',
  container: '#FFFFFF',
  containerInactive: '#F1F3F7',
  containerBlackout: '#949FA3',
  containerMilky: '#E6F4F7',
  containerOrange: '#FFF5EA',
  containerInfo: '#E8F2FF',
  containerPurple: '#EEEEFF',
  containerDanger: '#FCD1CE',
  containerSuccess: '#C9E8D3',
  text: '#444B55',
  textSecondary: '#FFFFFF',
  textInactive: '#808C92',
  textPlaceholder: '#8F95B2',
  textAshen: '#686E76',
  textError: '#EE3124',
  /** `tertiary` as it can be read on the cream of `containerOrange`. */
  textWaiting: '#A76213',
  textActive: '#0092AC',
  textDisabled: '#686E76',
  textBlack: '#667085',
  textHighlight: '#009EA9',
  border: '#DEE3ED',
  devider: '#DEE3ED',
  card: '#F6F9FC',
  cardTitle: '#F3F6FF',
  cardSecondary: '#F9FAFA',
  borderDark: '#808C92',
  overlay: '#00000018',
  black: '#000000',
  badge: '#CA0D00',
  error50: '#FF5630',
  errorAccent: '#FFE8E7',
  warningAccent: '#FBF5E1',
  warningBorder: '#FDDF7D',
  background: '#F6F9FC',
  secondaryTint: '#E1F3F6',
  containerTint: '#ECECEC',
  successAccent: '#E5F0E9',
  gradientSecondary: ['#0092ac0d', '#0092ac0d', '#29bbd50d'] as readonly string[],
  elevationLow: raised ? 6 : 2,
  elevationMedium: raised ? 10 : 3,
  textPrimary: '#444B55',
  lightOrange: '#FEF2E6',
  success500: '#25974C',
  steelBlue: '#66BECD',
  errorPink: '#FDE5E4',
  secondaryBlack: '#C7CCDB',
  brightOrange: '#F79009',
  lightGray: '#EAECF0',
  blue: '#0BA5EC',
  lightBlue: '#F5FBFF',
};

/**
 * Taken from the object itself, so a colour added there is known here without a second list.
 */
type Colors = typeof defaultPalette;

/**
 * `as const` keeps the names as literals; as plain strings they could not pick keys out of
 * `Colors`.
 */
const MISSING_IN_DARK = [
  'infoBorder',
  'secondaryInformation',
  'textHighlight',
  'cardTitle',
  'black',
  'warningBorder',
  'textPrimary',
] as const;
type MissingInDark = (typeof MISSING_IN_DARK)[number];

/** The dark palette lacks seven colours: a style that reads one gets the control's own colour. */
export type Palette = Omit<Colors, MissingInDark> & Partial<Pick<Colors, MissingInDark>>;

/**
 * The spread makes a new object, so the deletions below leave the default palette whole.
 */
const dark: Palette = { ...defaultPalette, text: '#333333' };
// The keys go away altogether, so `in` finds none of them and a read gives undefined. TypeScript
// allows the deletion because these keys are optional in `Palette`.
for (const name of MISSING_IN_DARK) delete dark[name];

export const palettes: { default: Colors; dark: Palette } = { default: defaultPalette, dark };
