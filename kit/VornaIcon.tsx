import { View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from './theme/colors';
import type { KitIcon } from './types';

type VornaIconProps = {
  icon?: KitIcon;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

export function VornaIcon({ icon: Icon, color = colors.primary500, size, style }: VornaIconProps) {
  // Without a size the icon keeps its own: a width of `undefined` could overrule it.
  const square = size === undefined ? undefined : { width: size, height: size };
  return <View style={style}>{Icon && <Icon color={color} {...square} />}</View>;
}
