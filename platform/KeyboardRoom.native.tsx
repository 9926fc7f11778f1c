/*
 * Keeps its content above the keyboard with bottom padding as high as the covered part.
 */
import { KeyboardAvoidingView } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom.types';

export function KeyboardRoom({ style, children }: KeyboardRoomProps) {
  return (
    <KeyboardAvoidingView behavior="padding" style={style}>
      {children}
    </KeyboardAvoidingView>
  );
}
