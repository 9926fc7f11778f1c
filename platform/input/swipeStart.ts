import type { GestureResponderEvent } from 'react-native';

const FINGER = 8;
/** A hand on a mouse slips while it presses. */
const MOUSE = 24;

/** How far a touch that begins like this has to move until it may be a swipe: in a text field, never. */
export function swipeStart({ nativeEvent }: GestureResponderEvent) {
  const { target, type } = nativeEvent as unknown as { target?: Partial<Element>; type?: string };
  if (target?.closest?.('input, textarea')) return Infinity;
  return type === 'mousedown' ? MOUSE : FINGER;
}
