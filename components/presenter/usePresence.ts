import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { after } from '../../foundation/wait';
import { runsNatively } from '../../platform/views/motion';

const ENTER_MS = 260;
const LEAVE_MS = 200;

/**
 * When a layer is mounted and how far it has come in. `opening` changes with every opening, also
 * with one that interrupts the leaving: contents start over each time.
 */
export function usePresence(visible: boolean, isAnimated: boolean) {
  const [layer, setLayer] = useState({ isMounted: visible, isOpen: visible, opening: 0 });
  // Most layers of a page never open, and need none.
  const [progress, setProgress] = useState<Animated.Value>();
  if (visible && !progress) setProgress(new Animated.Value(0));
  if (visible !== layer.isOpen) {
    setLayer({ isMounted: true, isOpen: visible, opening: layer.opening + (visible ? 1 : 0) });
  }
  const { isMounted, isOpen, opening } = layer;

  useEffect(() => {
    if (!isMounted || !progress) return undefined;
    const duration = isAnimated ? (isOpen ? ENTER_MS : LEAVE_MS) : 1;
    const easing = isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.quad);
    const toValue = isOpen ? 1 : 0;
    Animated.timing(progress, { toValue, duration, easing, useNativeDriver: runsNatively }).start();
    if (isOpen) return undefined;
    // A clock, not the end of the animation, which a page in the background never reports.
    return after(duration, () => setLayer((now) => ({ ...now, isMounted: false })));
  }, [isMounted, isOpen, isAnimated, progress]);

  return { isMounted, isOpen, opening, progress };
}
