import { useLayoutEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

const SMALLEST = 8;

/**
 * A text whose font shrinks until it fits its lines. A phone does that by itself; here each step is
 * measured before anything is painted. Give it the text as its `key`, so that a new one begins with
 * its own size again.
 */
export function FittedText({ style, ...rest }: TextProps) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  const [shrunkBy, setShrunkBy] = useState(0);
  const fontSize = (StyleSheet.flatten(style)?.fontSize ?? 14) - shrunkBy;
  useLayoutEffect(() => {
    const box = text.current;
    if (!box || fontSize <= SMALLEST) return;
    const isTooLong =
      box.scrollHeight > box.clientHeight ||
      // A single line never wraps.
      box.scrollWidth > box.clientWidth;
    if (isTooLong) setShrunkBy((points) => points + 1);
  }, [fontSize]);
  return <Text {...rest} ref={text} style={[style, { fontSize }]} />;
}
