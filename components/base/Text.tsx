/*
 * Builds a text's style from boolean flags and, on request, puts the text into a tinted box or
 * pill. The flags are looked up in one table whose order settles conflicts; explicit props and the
 * caller's style are then laid over the result. The same props also choose the tint of the
 * surrounding box.
 */
import type { ReactNode } from 'react';
import { Text as PlainText, View, type TextStyle, type ViewStyle } from 'react-native';
import { openSans, palettes } from '../../foundation/theme';
import { usePress } from '../../platform/input/usePress';

/**
 * Taken once when the module loads, so these colours come from the default palette and not from a
 * hook.
 */
const colors = palettes.default;

const BASE: TextStyle = {
  fontFamily: openSans.regular,
  fontSize: 10,
  color: colors.text,
  fontWeight: '400',
};

/** In the order in which they are applied: a later look wins. */
const LOOKS = {
  header: { fontSize: 40, color: '#FC1919', fontWeight: '900' },
  h1: { fontSize: 24, fontWeight: '800' },
  h2: { fontSize: 18, fontWeight: '800' },
  h3: { fontSize: 16, fontWeight: '600' },
  h4: { fontSize: 14, fontWeight: '600' },
  h5: { fontSize: 12, fontWeight: '600' },
  red: { color: colors.textError },
  white: { color: colors.container },
  disabled: { color: '#CCCCCC' },
  grey: { color: colors.textInactive },
  semiGrey: { color: '#666666' },
  bold: { fontWeight: 'bold' },
  blue: { color: colors.secondary },
  secondary: { color: colors.secondary },
  inactive: { color: colors.textInactive },
  success: { color: colors.success },
  tertiary: { color: colors.tertiary },
  error: { color: colors.danger },
  midNight: { color: '#2E434D' },
  black: { color: '#5C5C6B' },
  placeholder: { color: colors.textPlaceholder },
} satisfies { [flag: string]: TextStyle };

type Flag = keyof typeof LOOKS;
/**
 * Object.keys keeps the order in which the looks are written, so moving an entry in LOOKS changes
 * which flag wins.
 */
const FLAGS = Object.keys(LOOKS) as Flag[];

type TextProps = { [Name in Flag]?: boolean } & {
  /** These faces win over `fontWeight`. */
  semiBold?: boolean;
  italic?: boolean;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  style?: TextStyle;
  onPress?: () => void;
  /** In a tinted box, or a tinted pill; `success`, `warning` and `error` choose the tint. */
  withBadge?: boolean;
  withBadgeFullRadius?: boolean;
  warning?: boolean;
  containerStyle?: ViewStyle;
  /** After the text, inside the box. */
  icon?: ReactNode;
  children?: ReactNode;
  /** Written by many callers; they change nothing. */
  h6?: boolean;
  primary?: boolean;
  blackText?: boolean;
};

/**
 * Each spread overrides the ones before it, and a false condition spreads nothing. With h1, bold
 * and fontSize 12, the size goes from 10 to 24 to 12, the weight from 400 through 800 to bold, and
 * the family ends as the bold face. The caller's style comes last and beats everything.
 */
function textStyle(props: TextProps): TextStyle {
  const { fontSize, fontWeight, bold, semiBold, italic, style } = props;
  return {
    ...BASE,
    ...Object.assign({}, ...FLAGS.filter((flag) => props[flag]).map((flag) => LOOKS[flag])),
    ...(fontSize !== undefined && { fontSize }),
    ...(fontWeight !== undefined && { fontWeight }),
    ...(bold && { fontFamily: openSans.bold }),
    ...(semiBold && { fontFamily: openSans.semiBold, fontWeight: '600' }),
    ...(italic && { fontStyle: 'italic' }),
    ...style,
  };
}

/**
 * The first flag set decides, in the order success, warning, error; with none of them the box gets
 * the neutral tint.
 */
function tint({ success, warning, error }: TextProps) {
  if (success) return colors.successAccent;
  if (warning) return colors.warningAccent;
  return error ? colors.errorAccent : colors.containerTint;
}

/** The app's text, styled by flags: `<Text h4 bold secondary>`. */
export function Text(props: TextProps) {
  const { withBadge, withBadgeFullRadius, containerStyle, icon, onPress, children } = props;
  // Called on every render, pressable or not, to keep the order of hooks stable. The wrapper drops
  // the event.
  const press = usePress(() => onPress?.());
  const text = (
    <PlainText style={textStyle(props)} onPress={onPress && press}>
      {children}
    </PlainText>
  );
  // Tested first, so the pill wins when both badge flags are set. It holds the text alone, without
  // the icon.
  if (withBadgeFullRadius) {
    return <View style={{ ...PILL, backgroundColor: tint(props), ...containerStyle }}>{text}</View>;
  }
  if (!withBadge) return text;
  return (
    <View style={{ ...BOX, backgroundColor: tint(props), ...containerStyle }}>
      <View style={SHRINKING}>{text}</View>
      {icon}
    </View>
  );
}

const PILL: ViewStyle = { borderRadius: 100, paddingHorizontal: 8, paddingVertical: 1 };
const BOX: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  borderRadius: 4,
  paddingHorizontal: 8,
  paddingVertical: 4,
};
/**
 * Lets a long text give way and wrap, so that the icon beside it keeps its room.
 */
const SHRINKING: ViewStyle = { flexShrink: 1 };
