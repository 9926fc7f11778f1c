/*
 * Lets the system shrink the text's font until it fits.
 */
import { Text, type TextProps } from 'react-native';

export function FittedText(props: TextProps) {
  return <Text {...props} adjustsFontSizeToFit />;
}
