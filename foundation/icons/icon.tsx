import type { LucideIcon } from 'lucide-react-native';
import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { palettes } from '../theme/palettes';

export type IconProps = {
  color?: ColorValue;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * `fill` is how strongly the icon's own colour fills its shape: 0 for an outline, 1 for a solid
 * icon.
 */
type Look = { color?: string; size?: number; fill?: number };

/** A long text beside an icon wraps; the icon keeps its size. */
export const KEPT = { flexShrink: 0 };

/** A glyph is given as a function, so that its module runs when the icon is first rendered. */
type Glyph = () => LucideIcon;

export function icon(glyph: Glyph, look: Look = {}) {
  const { color: ownColor = palettes.default.text, size = 24, fill = 0 } = look;
  return function Icon({ color = ownColor, width = size, height = size, style }: IconProps) {
    const Drawing = glyph();
    return (
      <Drawing
        color={color as string}
        fill={fill > 0 ? (color as string) : 'none'}
        fillOpacity={fill}
        width={width}
        height={height}
        style={[KEPT, style]}
      />
    );
  };
}

type Plate = { color?: string; plate: string; size?: number; round?: boolean; share?: number };

/** The look of a round mark. */
export const round = (plate: string, size = 24): Plate => ({ plate, size, round: true });

/**
 * A glyph on a coloured plate: the menu rows' tiles and the round marks. `color` is the glyph's.
 */
export function plated(glyph: Glyph, look: Plate) {
  const { color: ownColor = palettes.default.container, plate, size = 35, share = 0.57 } = look;
  return function Icon({ color = ownColor, width = size, height = size, style }: IconProps) {
    const Drawing = glyph();
    const side = Math.min(width, height);
    const box: ViewStyle = {
      ...KEPT,
      width,
      height,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: look.round ? side / 2 : side * 0.28,
      backgroundColor: plate,
    };
    return (
      <View style={[box, style]}>
        <Drawing
          color={color as string}
          width={side * share}
          height={side * share}
          strokeWidth={look.round ? 2.75 : 2}
        />
      </View>
    );
  };
}
