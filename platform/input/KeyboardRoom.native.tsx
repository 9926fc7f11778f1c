/*
 * Pads its lower end while the keyboard is up; the outer box takes no touches itself, its children
 * do.
 */
import { KeyboardAvoidingView, View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom.types';

export function KeyboardRoom({ style, children }: KeyboardRoomProps) {
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, pointerEvents: 'box-none' }}>
      <View style={style}>{children}</View>
    </KeyboardAvoidingView>
  );
}
