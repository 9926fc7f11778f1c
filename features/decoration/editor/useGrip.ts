import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { Place } from './crop';

type Grip = { fingers: number; x: number; y: number; spread: number };

/** Where the fingers are: their middle, and how far they are apart. */
function gripOf({ nativeEvent }: GestureResponderEvent): Grip {
  const touches = nativeEvent.touches?.length > 0 ? nativeEvent.touches : [nativeEvent];
  const [one = nativeEvent, other = one] = touches;
  return {
    fingers: Math.min(2, touches.length),
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}

/** A mouse's wheel, which only browsers report. */
type Wheel = { deltaY: number };

/** Moves a thing with one finger and enlarges it with two, or with a mouse and its wheel. */
export function useGrip(place: Place, onMove: (place: Place) => void) {
  const last = useRef<Grip>(undefined);
  return {
    onStartShouldSetResponder: () => true,
    onResponderGrant: (event: GestureResponderEvent) => {
      last.current = gripOf(event);
    },
    onResponderMove: (event: GestureResponderEvent) => {
      const before = last.current;
      const now = gripOf(event);
      last.current = now;
      // Another finger came or went: what follows is measured from here.
      if (before?.fingers !== now.fingers) return;
      onMove({
        x: place.x + now.x - before.x,
        y: place.y + now.y - before.y,
        scale: before.spread > 0 ? (place.scale * now.spread) / before.spread : place.scale,
      });
    },
    onResponderTerminationRequest: () => false,
    onWheel: ({ deltaY }: Wheel) =>
      onMove({ ...place, scale: place.scale * 1.1 ** -Math.sign(deltaY) }),
  };
}
