import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type { KeyboardRoomProps } from './KeyboardRoom.types';
import { viewport, watchViewport } from './viewport';

/** A phone's browser shrinks only the part of the page that is seen, also when one zooms in. */
function keyboardHeight() {
  const seen = viewport();
  if (!seen || seen.scale > 1) return 0;
  return Math.max(0, Math.round(window.innerHeight - seen.height));
}

export function KeyboardRoom({ style, children }: KeyboardRoomProps) {
  const marginBottom = useSyncExternalStore(watchViewport, keyboardHeight, () => 0);
  return <View style={[style, marginBottom > 0 && { marginBottom }]}>{children}</View>;
}
