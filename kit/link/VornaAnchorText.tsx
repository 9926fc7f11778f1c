/*
 * Draws pressable text with optional icons at its sides, coloured by state. useAnchorText holds
 * the pressed flag and returns font, icon size and text colour; VornaAnchorText sets that flag
 * from press-in and press-out, which brings the next colour. Text and icons share the one colour,
 * so they change together.
 */
import { useState } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { PressArea } from '../PressArea';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import type { KitIcon, VornaSize } from '../types';

type VornaAnchorTextProps = AnchorTextLook & {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  iconLeft?: KitIcon;
  iconRight?: KitIcon;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function VornaAnchorText(props: VornaAnchorTextProps) {
  const { label = 'Submit', onPress, disable = false, style, testID = 'anchor-text' } = props;
  const { iconLeft, iconRight } = props;
  const { fontType, textColor, iconSize, action } = useAnchorText(props);
  // The font's line height stands for the drawn height: a line of 24 would gain (44 - 24) / 2 = 10
  // points above and below. No width is given, so nothing is added sideways. Dimming is off
  // because the darker colour shows the press.
  return (
    <View style={style}>
      <PressArea
        drawnHeight={fontType.lineHeight}
        dims={false}
        style={styles.row}
        testID={testID}
        disabled={disable}
        onPress={onPress}
        onPressIn={() => action.setIsPressed(true)}
        onPressOut={() => action.setIsPressed(false)}
      >
        {iconLeft && (
          <VornaIcon icon={iconLeft} size={iconSize} color={textColor} style={styles.left} />
        )}
        <VornaText style={[fontType, { color: textColor }]}>{label}</VornaText>
        {iconRight && (
          <VornaIcon icon={iconRight} size={iconSize} color={textColor} style={styles.right} />
        )}
      </PressArea>
    </View>
  );
}

export const DefaultAnchorTextSize: VornaSize = 'lg';

/**
 * The satisfies check makes a missing size a type error and leaves fontType precise enough to read
 * its lineHeight.
 */
const sizes = {
  lg: { fontType: fonts.BodyLargeSemibold, iconSize: layout.size7 },
  md: { fontType: fonts.BodySmallSemibold, iconSize: layout.size6 },
  sm: { fontType: fonts.CaptionLargeSemibold, iconSize: layout.size5 },
} satisfies Record<VornaSize, object>;

const textColors = {
  rest: colors.primary500,
  pressed: colors.primary700,
  disabled: colors.textInactive,
};

/**
 * The props that decide the look; useAnchorText needs no others.
 */
export type AnchorTextLook = { size?: VornaSize; disable?: boolean };

/**
 * Uses React state, so it must be called unconditionally during render, and each link has its own
 * pressed flag.
 */
export function useAnchorText({ size = DefaultAnchorTextSize, disable = false }: AnchorTextLook) {
  const [isPressed, setIsPressed] = useState(false);
  // Disabled outranks pressed, so a link disabled in the middle of a press goes grey without
  // waiting for the release.
  const state = disable ? 'disabled' : isPressed ? 'pressed' : 'rest';
  return { ...sizes[size], textColor: textColors[state], action: { setIsPressed } };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { marginRight: 4 },
  right: { marginLeft: 4 },
});
