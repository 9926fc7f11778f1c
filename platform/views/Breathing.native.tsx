/*
 * Fades a view from full opacity to 0.4 and back in 1.4 seconds, over and over until it unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { BreathingProps } from './Breathing.types';

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 700, useNativeDriver: true });

export function Breathing({ style }: BreathingProps) {
  // Held in state so that every render uses the one value the loop moves.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const breathing = Animated.loop(Animated.sequence([fade(opacity, 0.4), fade(opacity, 1)]));
    breathing.start();
    return () => breathing.stop();
  }, [opacity]);
  return <Animated.View style={[style, { opacity }]} />;
}
