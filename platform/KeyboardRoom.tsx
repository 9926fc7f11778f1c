/*
 * Shortens the box by a bottom margin of the covered height, read again when `watchViewport`
 * reports a change; server rendering takes 0.
 */
import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom.types';
import { coveredHeight, watchViewport } from './viewport';

export function KeyboardRoom({ style, children }: KeyboardRoomProps) {
  const marginBottom = useSyncExternalStore(watchViewport, coveredHeight, () => 0);
  return <View style={[style, marginBottom > 0 && { marginBottom }]}>{children}</View>;
}
