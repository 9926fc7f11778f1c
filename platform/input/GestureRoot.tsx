/*
 * Wraps the app in a plain view that starts following fingers and the keyboard once it is mounted.
 */
import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { followFingers } from './followFingers';
import { followKeyboard } from './keyboard';

/** A browser has its gestures already. */
export function GestureRoot(props: ViewProps) {
  useEffect(followFingers, []);
  useEffect(followKeyboard, []);
  return <View {...props} />;
}
