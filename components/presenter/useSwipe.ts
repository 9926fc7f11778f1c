import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, type GestureResponderHandlers } from 'react-native';
import { swallowClick } from '../../platform/input/swallowClick';
import { swipeStart } from '../../platform/input/swipeStart';
import { runsNatively } from '../../platform/views/motion';

/** `start` is how far it has to move before the panel follows. */
type Touch = { x: number; y: number; time: number; start: number };

const FAST = 0.6;

/** Between which offsets a panel moves, and from which distance on letting go counts. */
const WAYS = {
  down: { from: 0, to: Infinity, far: 90 },
  aside: { from: -Infinity, to: Infinity, far: 90 },
  left: { from: -100, to: 0, far: 50 },
  right: { from: 0, to: 100, far: 50 },
};

/**
 * Moves a panel with the finger, downward, to either side or to one of them, and calls `onSwipe`
 * when it is let go far or fast enough. Without `onSwipe` the panel stays where it is. The panel is
 * the parent's to hide: until then it slides back to its place.
 */
export function useSwipe(direction: keyof typeof WAYS, onSwipe: (() => void) | null | undefined) {
  const { from, to, far } = WAYS[direction];
  const [offset] = useState(() => new Animated.Value(0));
  const touch = useRef<Touch>({ x: 0, y: 0, time: 0, start: Infinity });

  const moved = ({ nativeEvent }: GestureResponderEvent) => {
    const x = nativeEvent.pageX - touch.current.x;
    const y = nativeEvent.pageY - touch.current.y;
    const [along, across] = direction === 'down' ? [y, x] : [x, y];
    return { along: Math.min(to, Math.max(from, along)), across };
  };
  const settle = () => {
    Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: runsNatively }).start();
  };

  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: (event) => {
      const { pageX: x, pageY: y } = event.nativeEvent;
      touch.current = { x, y, time: Date.now(), start: swipeStart(event) };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) => {
      const { along, across } = moved(event);
      const distance = Math.abs(along);
      return distance > touch.current.start && distance > Math.abs(across);
    },
    // Android's lists around the panel would take the finger as soon as it strays.
    onResponderGrant: () => true,
    onResponderMove: (event) => offset.setValue(moved(event).along),
    onResponderRelease: (event) => {
      swallowClick();
      const distance = Math.abs(moved(event).along);
      const speed = distance / Math.max(1, Date.now() - touch.current.time);
      if (distance > far || (distance > touch.current.start && speed > FAST)) onSwipe?.();
      settle();
    },
    onResponderTerminationRequest: () => false,
    onResponderTerminate: settle,
  };

  return {
    offset,
    handlers: onSwipe ? handlers : undefined,
    /** Leaves the present touch to what it began on. */
    keepTouch: () => {
      touch.current.start = Infinity;
    },
  };
}
