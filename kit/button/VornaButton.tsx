/*
 * Draws a button with a label, icons on either side and a loading state. useButton merges the
 * measures of a size with the colours of a variant, colour and state, and holds whether the button
 * is pressed. VornaButton spreads that result over the box, label and icons, and feeds press-in
 * and press-out back through action, which picks the next look. Loading blocks presses but keeps
 * the ordinary colours, since useButton is told of disable alone.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { FittedText } from '../../platform/views/FittedText';
import { useSteadyHeight } from '../../platform/views/useSteadyHeight';
import { PressArea } from '../PressArea';
import { Space } from '../Space';
import { VornaIcon } from '../VornaIcon';
import { baseColor, type VornaColor } from '../theme/baseColor';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import type { KitIcon, VornaSize } from '../types';

export type VornaButtonProps = ButtonLook & {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  testID?: string;
  iconLeft?: KitIcon;
  iconRight?: KitIcon;
  /** What a screen reader says; a button that shows only an icon needs it. */
  accessibilityLabel?: string;
};

export function VornaButton(props: VornaButtonProps) {
  const { label, onPress, style, disable = false, isLoading = false, testID = 'button' } = props;
  // The spoken name falls back to the label. It is set apart from the visible text because a
  // spinner may replace that text while loading, and the button must keep its name.
  const { iconLeft, iconRight, accessibilityLabel = label } = props;
  // What remains in box is paddingHorizontal, backgroundColor and borderColor, and it goes
  // straight into a style. A key added to sizes or Look lands there too unless it is picked out
  // here.
  const { fontType, textColor, iconSize, action, height, ...box } = useButton(props);
  // The size's height goes in and a minHeight comes out, so a label of two lines can still make
  // the box taller.
  const { minHeight, measure } = useSteadyHeight(isLoading, height);

  const spinner = <ActivityIndicator size={iconSize} color={textColor} />;
  // While loading, an icon turns into a spinner of the same size and colour; with two icons there
  // are two spinners.
  const renderIcon = (icon: KitIcon) =>
    isLoading ? spinner : <VornaIcon icon={icon} size={iconSize} color={textColor} />;
  const hasLabel = Boolean(label);
  // With an icon present the spinner already shows in its place and the label stays. With none,
  // the label gives way to it.
  const spinsInsteadOfLabel = isLoading && !iconLeft && !iconRight;

  // The label is also the key of FittedText, so a new label mounts a fresh one and no state
  // carries over from the old text. Dimming is off because the pressed colours already show the
  // press.
  return (
    <View style={style}>
      <PressArea
        drawnHeight={height}
        dims={false}
        style={[styles.box, box, { minHeight }]}
        onLayout={measure}
        testID={testID}
        aria-label={accessibilityLabel}
        aria-busy={isLoading}
        disabled={disable || isLoading}
        onPress={onPress}
        onPressIn={() => action.setIsPressed(true)}
        onPressOut={() => action.setIsPressed(false)}
      >
        {iconLeft && renderIcon(iconLeft)}
        {iconLeft && hasLabel && <Space />}
        {hasLabel && spinsInsteadOfLabel && spinner}
        {hasLabel && !spinsInsteadOfLabel && (
          <FittedText
            key={label}
            numberOfLines={2}
            style={[fontType, styles.label, { color: textColor }]}
          >
            {label}
          </FittedText>
        )}
        {iconRight && hasLabel && <Space />}
        {iconRight && renderIcon(iconRight)}
      </PressArea>
    </View>
  );
}

export type VornaButtonVariant = 'solid' | 'soft' | 'outline' | 'transparent';

export const DefaultButtonSize: VornaSize = 'lg';
export const DefaultButtonVariant: VornaButtonVariant = 'solid';
export const DefaultButtonColor: VornaColor = 'primary';

/**
 * The satisfies check demands a row for each VornaSize yet keeps the exact types of the values.
 * Height also sets the press area: sm is 36 high, so PressArea adds (44 - 36) / 2 = 4 points above
 * and below.
 */
const sizes = {
  lg: {
    height: layout.size14,
    paddingHorizontal: layout.spacing6,
    fontType: fonts.BodyLargeSemibold,
    iconSize: layout.size7,
  },
  md: {
    height: layout.size12,
    paddingHorizontal: layout.spacing5,
    fontType: fonts.BodySmallSemibold,
    iconSize: layout.size6,
  },
  sm: {
    height: layout.size10,
    paddingHorizontal: layout.spacing4,
    fontType: fonts.CaptionLargeSemibold,
    iconSize: layout.size5,
  },
} satisfies Record<VornaSize, object>;

type Look = { backgroundColor: string; borderColor: string; textColor: string };
/**
 * The three states that useButton chooses between; a variant must give a look for each.
 */
type Looks = Record<'rest' | 'pressed' | 'disabled', Look>;

function look(backgroundColor: string, borderColor: string, textColor: string): Look {
  return { backgroundColor, borderColor, textColor };
}

const { transparent, backgroundPrimary: white, backgroundInactive, textInactive } = colors;

/**
 * Builds the looks of all four variants for one colour, from which useButton picks one. A colour
 * needs its 100, 200 and 700 steps in colors, as the names are put together here.
 */
function looksOf(color: VornaColor): Record<VornaButtonVariant, Looks> {
  const base = baseColor[color];
  const step100 = colors[`${color}100`];
  const step200 = colors[`${color}200`];
  const step700 = colors[`${color}700`];
  // Primary rests on its 25 step where the other colours use 50.
  const softFill = color === 'primary' ? colors.primary25 : colors[`${color}50`];
  // Tertiary takes a lighter border than its text when an outline is pressed: step 300 around text
  // of step 700.
  const pressedOutline = color === 'tertiary' ? colors.tertiary300 : step700;
  return {
    solid: {
      rest: look(base, base, white),
      pressed: look(step700, step700, white),
      disabled: look(backgroundInactive, backgroundInactive, textInactive),
    },
    soft: {
      rest: look(softFill, softFill, base),
      pressed: look(step200, step200, step700),
      disabled: look(backgroundInactive, backgroundInactive, textInactive),
    },
    outline: {
      rest: look(transparent, base, base),
      pressed: look(step100, pressedOutline, step700),
      disabled: look(transparent, textInactive, textInactive),
    },
    transparent: {
      rest: look(transparent, transparent, base),
      pressed: look(step100, step100, step700),
      disabled: look(transparent, transparent, textInactive),
    },
  };
}

/**
 * Kept apart from the other props so that useButton can be called without a label or handlers.
 */
export type ButtonLook = {
  size?: VornaSize;
  variant?: VornaButtonVariant;
  color?: VornaColor;
  disable?: boolean;
};

export function useButton({
  size = DefaultButtonSize,
  variant = DefaultButtonVariant,
  color = DefaultButtonColor,
  disable = false,
}: ButtonLook) {
  const [isPressed, setIsPressed] = useState(false);
  // Disabled is tested first, so a button disabled while held down turns grey at once instead of
  // staying in its pressed colours.
  const state = disable ? 'disabled' : isPressed ? 'pressed' : 'rest';
  return { ...sizes[size], ...looksOf(color)[variant][state], action: { setIsPressed } };
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // Room around two lines: the height of a size is that of one.
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: layout.radius2,
  },
  label: { flexShrink: 1, textAlign: 'center' },
});
