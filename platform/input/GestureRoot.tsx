import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { dropHurriedPresses } from './hurriedClick';

/** A browser has its gestures already. */
export function GestureRoot(props: ViewProps) {
  useEffect(dropHurriedPresses, []);
  return <View {...props} />;
}
