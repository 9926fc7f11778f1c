/*
 * Draws a small bordered label with an optional close button. useChip joins the font and icon size
 * of a size with the three colours lookOf derives from variant and colour. The chip keeps no
 * state: a press on the cross calls onPressClose, and removing the chip is up to the parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { Space } from '../Space';
import { VornaIcon } from '../VornaIcon';
import { VornaText } from '../VornaText';
import { CloseCircle } from '../icon';
import { baseColor, type VornaColor } from '../theme/baseColor';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { layout } from '../theme/layout';
import type { VornaSize } from '../types';

type VornaChipProps = ChipLook & {
  label?: string;
  close?: boolean;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function VornaChip(props: VornaChipProps) {
  // The fallback label also reaches the close button's spoken name, which is built from it.
  const { label = 'Option', close = false, onPressClose, style } = props;
  // Fill and border colour are what is left in box, ready to use as a style.
  const { labelColor, fontType, iconSize, ...box } = useChip(props);
  // The cross is small both ways, so its width is given to PressArea along with its height and the
  // press area grows sideways too. The label itself does not respond to presses.
  return (
    <View style={style}>
      <View style={[styles.box, box]}>
        <VornaText style={[fontType, { color: labelColor }]}>{label}</VornaText>
        <Space size={4} />
        {close && (
          <PressArea
            drawnHeight={iconSize}
            drawnWidth={iconSize}
            aria-label={`Hapus ${label}`}
            onPress={onPressClose}
          >
            <VornaIcon icon={CloseCircle} size={iconSize} color={labelColor} />
          </PressArea>
        )}
      </View>
    </View>
  );
}

/** Any variant but these two is tinted. */
export type VornaChipVariant = 'solid' | 'outline' | (string & Record<never, never>);

export const DefaultChipSize: VornaSize = 'lg';
export const DefaultChipColor: VornaColor = 'primary';
export const DefaultChipVariant: VornaChipVariant = 'outline';

const sizes = {
  lg: { fontType: fonts.BodyLargeSemibold, iconSize: layout.size6 },
  md: { fontType: fonts.BodySmallSemibold, iconSize: layout.size5 },
  sm: { fontType: fonts.CaptionLargeSemibold, iconSize: layout.size4 },
} satisfies Record<VornaSize, object>;

/**
 * Fills for the tinted look. Secondary, success and information use their 25 step, the others 50;
 * a new VornaColor must be given a row.
 */
const tints = {
  primary: colors.primary50,
  secondary: colors.secondary25,
  tertiary: colors.tertiary50,
  warning: colors.warning50,
  error: colors.error50,
  success: colors.success25,
  information: colors.information25,
} satisfies Record<VornaColor, string>;

/**
 * An unknown variant is not an error but falls through to the tint: soft with success gives fill
 * and border #F2FCF5 under a #25974C label. In the solid and tinted looks the border matches the
 * fill, so the chip's size is the same in all three.
 */
function lookOf(variant: VornaChipVariant, color: VornaColor) {
  const base = baseColor[color];
  const white = colors.backgroundPrimary;
  const tint = tints[color];
  if (variant === 'solid') return { backgroundColor: base, borderColor: base, labelColor: white };
  if (variant === 'outline') return { backgroundColor: white, borderColor: base, labelColor: base };
  return { backgroundColor: tint, borderColor: tint, labelColor: base };
}

export type ChipLook = { color?: VornaColor; variant?: VornaChipVariant; size?: VornaSize };

export function useChip({
  color = DefaultChipColor,
  variant = DefaultChipVariant,
  size = DefaultChipSize,
}: ChipLook) {
  // The two parts share no keys, so the order of the spreads doesn't matter here.
  return { ...sizes[size], ...lookOf(variant, color) };
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingLeft: 6,
    paddingRight: 2,
    borderWidth: 1,
    borderRadius: layout.radius2,
  },
});
