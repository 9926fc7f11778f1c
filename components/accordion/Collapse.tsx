import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { after } from '../../foundation/wait';
import { unseen } from '../base/unseen';

type CollapseProps = {
  isOpen: boolean;
  /** The content stays there unseen, with its state. */
  isKept?: boolean;
  children?: ReactNode;
};

const MOVE_MS = 180;

/** Content that grows and shrinks in its place. It is built only while it shows, unless it is kept. */
export function Collapse({ isOpen, isKept = false, children }: CollapseProps) {
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [isMounted, setMounted] = useState(isOpen);
  // Content that is there from the start has its own height at once.
  const [height, setHeight] = useState(isOpen ? undefined : 0);
  if (isOpen && !isMounted) setMounted(true);

  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    Animated.timing(progress, { toValue, duration: MOVE_MS, useNativeDriver: false }).start();
    if (isOpen || isKept) return undefined;
    return after(MOVE_MS, () => setMounted(false));
  }, [isOpen, isKept, progress]);

  if (!isMounted) return null;
  return (
    <Animated.View
      {...unseen(!isOpen)}
      style={[
        styles.frame,
        height !== undefined && { height: Animated.multiply(progress, height) },
      ]}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
