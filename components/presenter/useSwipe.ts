import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, type GestureResponderHandlers } from 'react-native';
import { runsNatively } from '../../platform/motion';
import { swallowClick } from '../../platform/swallowClick';

type Touch = { x: number; y: number; time: number; isFree: boolean };

const START = 8;
const FAR = 90;
const FAST = 0.6;

/**
 * Moves a panel with the finger, downward or to either side, and calls `onSwipe` when it is let go
 * far or fast enough. Without `onSwipe` the panel stays where it is. The panel is the owner's to
 * hide: until then it slides back to its place.
 */
export function useSwipe(direction: 'down' | 'aside', onSwipe: (() => void) | undefined) {
  const [offset] = useState(() => new Animated.Value(0));
  const touch = useRef<Touch>({ x: 0, y: 0, time: 0, isFree: true });

  const moved = ({ nativeEvent }: GestureResponderEvent) => {
    const x = nativeEvent.pageX - touch.current.x;
    const y = nativeEvent.pageY - touch.current.y;
    return direction === 'down' ? { along: y, across: x } : { along: x, across: y };
  };
  const settle = () => {
    Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: runsNatively }).start();
  };

  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      const { pageX: x, pageY: y } = nativeEvent;
      touch.current = { x, y, time: Date.now(), isFree: true };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) => {
      const { along, across } = moved(event);
      const isAlong = direction === 'down' ? along > START : Math.abs(along) > START;
      return touch.current.isFree && isAlong && Math.abs(along) > Math.abs(across);
    },
    onResponderMove: (event) => {
      const { along } = moved(event);
      offset.setValue(direction === 'down' ? Math.max(0, along) : along);
    },
    onResponderRelease: (event) => {
      swallowClick();
      const distance = direction === 'down' ? moved(event).along : Math.abs(moved(event).along);
      const speed = distance / Math.max(1, Date.now() - touch.current.time);
      if (distance > FAR || (distance > START && speed > FAST)) onSwipe?.();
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
      touch.current.isFree = false;
    },
  };
}
