/*
 * Lifts its lower edge by the covered height, read again whenever the viewport's watcher reports a
 * change; rendering on a server assumes none.
 */
import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { coveredHeight, watchViewport } from '../views/viewport';
import type { KeyboardRoomProps } from './KeyboardRoom.types';

export function KeyboardRoom({ style, children }: KeyboardRoomProps) {
  const marginBottom = useSyncExternalStore(watchViewport, coveredHeight, () => 0);
  return <View style={[style, marginBottom > 0 && { marginBottom }]}>{children}</View>;
}
