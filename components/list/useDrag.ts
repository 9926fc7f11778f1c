/*
 * Follows a finger from a handle through the long press and the drag to the release, then reports
 * the move. Refs hold what changes with each event, so handlers and the interval read current
 * values without a render; `drag` is state and changes at the lift, at a new place and at the end.
 * The scroll and layout handlers returned belong on the ScrollView that `scroll` points to.
 */
import { useEffect, useRef, useState, type ComponentRef, type RefObject } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type GestureResponderHandlers,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { placeOf, type Box, type Drag } from './sorting';

type Dragging = {
  boxes: () => readonly Box[];
  scroll: RefObject<ComponentRef<typeof ScrollView> | null>;
  /** A finger rests on a handle: the list mustn't scroll with it. */
  onHold: (isHeld: boolean) => void;
  /**
   * Called only after a lift, and only if the place changed. `to` is the row's index in the
   * finished order.
   */
  onDrop: (from: number, to: number) => void;
};

const LONG_PRESS_MS = 200;
/** So near to the list's edge it scrolls by itself, so many points at a time. */
const EDGE = 48;
const STEP = 6;

/** One row of a list under the finger: which, how far, and where it would end up. */
export function useDrag({ boxes, scroll, onHold, onDrop }: Dragging) {
  const [drag, setDrag] = useState<Drag>();
  const [offset] = useState(() => new Animated.Value(0));
  const touch = useRef({ start: 0, now: 0, from: 0, to: 0, isLifted: false });
  const view = useRef({ height: 0, scrolled: 0, scrolledAtStart: 0 });
  const timers = useRef<Timers>({});
  useEffect(() => {
    // The same object is mutated later, so this cleanup also stops timers started after the first
    // render.
    const running = timers.current;
    return () => stop(running);
  }, []);

  function follow() {
    const { start, now, from, to } = touch.current;
    // A finger 30 lower in a list scrolled from 100 to 140 has moved the row 30 + 40 = 70 within
    // the content.
    const distance = now - start + view.current.scrolled - view.current.scrolledAtStart;
    offset.setValue(distance);
    const place = placeOf(boxes(), from, distance);
    if (place === to) return;
    touch.current.to = place;
    setDrag({ from, to: place });
  }

  function scrollAtEdge() {
    const { start, now, from } = touch.current;
    const { height, scrolled, scrolledAtStart } = view.current;
    const box = boxes()[from];
    if (!box) return;
    // Where the row is in the visible part: a top of 300, scrolled 100 at the lift, with the
    // finger 50 lower, gives 250. Later scrolling doesn't count, since the row stays under the
    // finger.
    const top = box.top - scrolledAtStart + now - start;
    // The finger must also have moved towards that edge, so a row lifted close to it doesn't
    // scroll the list at once.
    const isAbove = top < EDGE && now < start;
    const isBelow = top + box.height > height - EDGE && now > start;
    if (isAbove || isBelow) {
      scroll.current?.scrollTo({ y: scrolled + (isAbove ? -STEP : STEP), animated: false });
    }
  }

  function lift(index: number) {
    touch.current.isLifted = true;
    view.current.scrolledAtStart = view.current.scrolled;
    offset.setValue(0);
    setDrag({ from: index, to: index });
    timers.current.scroll = setInterval(scrollAtEdge, 16);
  }

  // A release before the long press ends here too: the timer is cleared, nothing was lifted and
  // `onDrop` isn't called.
  function drop() {
    const { from, to, isLifted } = touch.current;
    stop(timers.current);
    onHold(false);
    touch.current.isLifted = false;
    setDrag(undefined);
    if (isLifted && from !== to) onDrop(from, to);
  }

  const handleOf = (index: number): GestureResponderHandlers => ({
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
      touch.current = { start: pageY, now: pageY, from: index, to: index, isLifted: false };
      onHold(true);
      timers.current.lift = setTimeout(() => lift(index), LONG_PRESS_MS);
    },
    onResponderMove: ({ nativeEvent }: GestureResponderEvent) => {
      touch.current.now = nativeEvent.pageY;
      if (touch.current.isLifted) follow();
    },
    // Declines when another view asks for the gesture, so that the drag goes on.
    onResponderTerminationRequest: () => false,
    onResponderRelease: drop,
    onResponderTerminate: drop,
  });

  return {
    drag,
    offset,
    handleOf,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Scrolling moves the content under a resting finger, so the distance and place are worked
      // out again.
      view.current.scrolled = nativeEvent.contentOffset.y;
      if (touch.current.isLifted) follow();
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      view.current.height = nativeEvent.layout.height;
    },
  };
}

type Timers = { lift?: ReturnType<typeof setTimeout>; scroll?: ReturnType<typeof setInterval> };

/**
 * Clearing a timer that is undefined or has already run does nothing, so this can be called at any
 * stage.
 */
function stop({ lift, scroll }: Timers) {
  clearTimeout(lift);
  clearInterval(scroll);
}
