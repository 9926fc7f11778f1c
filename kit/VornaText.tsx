import { Text, type TextProps } from 'react-native';
import { fonts, type VornaTextVariant } from './theme/fonts';

export const DefaultTextVariant: VornaTextVariant = 'BodyLargeRegular';

type VornaTextProps = TextProps & { variant?: VornaTextVariant };

export function VornaText({ variant = DefaultTextVariant, style, ...rest }: VornaTextProps) {
  return <Text {...rest} style={[fonts[variant], style]} />;
}
