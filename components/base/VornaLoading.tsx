/*
 * A small activity indicator in the default palette's light secondary colour unless given another.
 */
import { ActivityIndicator, type ColorValue } from 'react-native';
import { palettes } from '../../foundation/theme';

export function VornaLoading({ color = palettes.default.secondaryLight }: { color?: ColorValue }) {
  return <ActivityIndicator size="small" color={color} />;
}
