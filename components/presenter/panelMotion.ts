import { Animated } from 'react-native';
import { SCREEN_HEIGHT } from '../../foundation/theme';

/** From the bottom edge, from a little below while it fades in, fading in place, or at once. */
export type Motion = 'slide' | 'rise' | 'fade' | 'none';

const RISE = 60;

/** A panel's look on its way in and out: `progress` runs from 0 to 1, `drag` follows the finger. */
export function panelMotion(motion: Motion, progress: Animated.Value, drag: Animated.Value) {
  if (motion === 'fade') return { opacity: progress };
  if (motion === 'none') return {};
  const from = motion === 'slide' ? SCREEN_HEIGHT : RISE;
  const way = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  const transform = [{ translateY: Animated.add(way, drag) }];
  return motion === 'slide' ? { transform } : { transform, opacity: progress };
}
