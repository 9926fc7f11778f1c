/*
 * Draws text in a named font variant, with the press handler passed through usePress.
 */
import { Text, type TextProps } from 'react-native';
import { usePress } from '../platform/input/usePress';
import { fonts, type VornaTextVariant } from './theme/fonts';

export const DefaultTextVariant: VornaTextVariant = 'BodyLargeRegular';

type VornaTextProps = TextProps & { variant?: VornaTextVariant };

export function VornaText({
  variant = DefaultTextVariant,
  style,
  onPress,
  ...rest
}: VornaTextProps) {
  const press = usePress(onPress);
  // The caller's style comes last to win; without onPress the text gets no handler.
  return <Text {...rest} onPress={onPress && press} style={[fonts[variant], style]} />;
}
