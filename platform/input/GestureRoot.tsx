import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { followFingers } from './followFingers';

/** A browser has its gestures already. */
export function GestureRoot(props: ViewProps) {
  useEffect(followFingers, []);
  return <View {...props} />;
}
