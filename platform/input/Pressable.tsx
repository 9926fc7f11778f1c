import { Pressable as PlainPressable, type PressableProps } from 'react-native';
import { usePress } from './usePress';

/** The toolkit's own, but a double press is one press. */
export function Pressable({ onPress, ...props }: PressableProps) {
  return <PlainPressable {...props} onPress={usePress(onPress)} />;
}
