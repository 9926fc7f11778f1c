import { Animated, StyleSheet } from 'react-native';
import { useIsShaded } from './layers';
import { usePresence } from './usePresence';

/** How dark a page gets behind a panel, 0 to 1. */
export const DIM = 0.7;

/** Darkens a panel like the page behind it, while another one is nested in it. */
export function Shade({ layer }: { layer: string }) {
  const { isMounted, progress } = usePresence(useIsShaded(layer), true);
  if (!isMounted || !progress) return null;
  const opacity = Animated.multiply(progress, DIM);
  return <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity }]} />;
}

const styles = StyleSheet.create({
  shade: { backgroundColor: '#000000', pointerEvents: 'none' },
});
