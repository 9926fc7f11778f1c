/*
 * Wraps a list in a view that sees each touch before the list does and takes it over once it
 * becomes a pull down from the list's top. A ref keeps where the touch began, and state keeps how
 * far it was pulled, which sets the height of the spinner's room. Letting go far enough down calls
 * `onRefresh`; from then on the caller's `refreshing` holds the room open.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { swallowClick } from '../input/swallowClick';
import { swipeStart } from '../input/swipeStart';
import type { RefreshControlProps } from './RefreshControl.types';

/**
 * A pull of exactly 64 does nothing yet; 65 refreshes.
 */
const FAR = 64;
const ROOM = 48;

/** Pulling a list down at its start, which a browser's own scrolling views don't know. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, onRefresh, tintColor, style, children } = props;
  const frame = useRef<ComponentRef<typeof View>>(null);
  // With `from` at Infinity no distance is enough, so the list keeps the touch.
  const start = useRef({ x: 0, y: 0, from: Infinity });
  const [pulled, setPulled] = useState(0);

  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current.y;
  const end = () => setPulled(0);
  // Opens at half the finger's pace: a pull of 40 gives 20, and from 96 on it stays at 48.
  const room = refreshing ? ROOM : Math.min(pulled / 2, ROOM);
  return (
    <View
      ref={frame}
      style={[style, { overflow: 'hidden' }]}
      onStartShouldSetResponderCapture={(event) => {
        const { pageX: x, pageY: y } = event.nativeEvent;
        // The list must stay the last child, after the spinner's room, or its scroll position is
        // read from the wrong element.
        const list = (frame.current as unknown as HTMLElement | null)?.lastElementChild;
        const isAtTop = (list?.scrollTop ?? 0) <= 0;
        start.current = { x, y, from: isAtTop ? swipeStart(event) : Infinity };
        return false;
      }}
      onMoveShouldSetResponderCapture={(event) => {
        const sideways = Math.abs(event.nativeEvent.pageX - start.current.x);
        const down = distance(event);
        return Boolean(onRefresh) && down > start.current.from && down > sideways;
      }}
      onResponderMove={(event) => setPulled(Math.max(0, distance(event)))}
      onResponderRelease={(event) => {
        swallowClick();
        end();
        // `end` has only cleared the state: the distance still comes from the event and the ref.
        if (distance(event) > FAR && !refreshing) onRefresh?.();
      }}
      onResponderTerminate={end}
    >
      <View style={[styles.room, { height: room }]}>
        {room > 0 && <ActivityIndicator color={tintColor} style={styles.sign} />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the list, as on Android: the rows stay where they are.
  room: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  sign: {
    margin: 4,
    padding: 8,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
});
