/*
 * Follows a single finger to tell taps from drags. A touch start notes where the finger went down,
 * moves shift the enlarged content by the distance from there, and the release settles the new
 * offset and looks for a double tap. Refs hold what changes between renders, and animated values
 * carry the scale and the place.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type GestureResponderEvent } from 'react-native';
import { runsNatively } from '../../platform/views/motion';

const DOUBLE_TAP_MS = 300;
/**
 * A release within 10 on both axes still counts as a tap: (8, 10) does, (0, 11) is a drag.
 */
const STILL = 10;
const ENLARGED = 2.5;

type ZoomAreaProps = { onZoom: (isLarge: boolean) => void; children: ReactNode };

/** Enlarges its content at a double tap, moves it with the finger then, and back at the next. */
export function ZoomArea({ onZoom, children }: ZoomAreaProps) {
  const [isZoomed, setZoomed] = useState(false);
  const [scale] = useState(() => new Animated.Value(1));
  const [place] = useState(() => new Animated.ValueXY());
  const touch = useRef({ x: 0, y: 0, lastTap: 0 });
  // The offset at which the last drag left the content. A new drag adds to it, otherwise the
  // content would jump back to the middle at each touch.
  const rest = useRef({ x: 0, y: 0 });

  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    x: nativeEvent.pageX - touch.current.x,
    y: nativeEvent.pageY - touch.current.y,
  });
  const zoom = (isLarge: boolean) => {
    setZoomed(isLarge);
    onZoom(isLarge);
    // Both directions start from the middle: enlarging has no offset yet, and going back must drop
    // the one that was dragged.
    rest.current = { x: 0, y: 0 };
    const settings = { bounciness: 0, useNativeDriver: runsNatively };
    Animated.spring(scale, { toValue: isLarge ? ENLARGED : 1, ...settings }).start();
    Animated.spring(place, { toValue: rest.current, ...settings }).start();
  };
  const release = (event: GestureResponderEvent) => {
    const { x, y } = moved(event);
    if (isZoomed) rest.current = { x: rest.current.x + x, y: rest.current.y + y };
    if (Math.abs(x) > STILL || Math.abs(y) > STILL) return;
    const now = Date.now();
    const isDouble = now - touch.current.lastTap < DOUBLE_TAP_MS;
    // Cleared after a pair, so that a third quick tap starts a new one. Taps at 1000, 1200 and
    // 1400 zoom once, at 1200; the third compares with 0 and only waits for a fourth.
    touch.current.lastTap = isDouble ? 0 : now;
    if (isDouble) zoom(!isZoomed);
  };
  // The shift stands before the scale, so it isn't multiplied by it: the content moves 20 for a
  // finger that moves 20, not 50.
  return (
    <Animated.View
      style={[styles.area, { transform: [...place.getTranslateTransform(), { scale }] }]}
      onStartShouldSetResponder={({ nativeEvent }) => {
        touch.current.x = nativeEvent.pageX;
        touch.current.y = nativeEvent.pageY;
        return true;
      }}
      onResponderMove={(event) => {
        const { x, y } = moved(event);
        if (isZoomed) place.setValue({ x: rest.current.x + x, y: rest.current.y + y });
      }}
      // The list of pictures may take the finger while this one has its own size.
      onResponderTerminationRequest={() => !isZoomed}
      onResponderRelease={release}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
