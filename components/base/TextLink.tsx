import { Text, type TextProps } from 'react-native';
import { usePress } from '../../platform/input/usePress';

type TextLinkProps = Omit<TextProps, 'onPress'> & { onPress?: () => void };

/** Words in a text that lead on. */
export function TextLink({ onPress, ...props }: TextLinkProps) {
  return <Text role="link" {...props} onPress={usePress(onPress && (() => onPress()))} />;
}
