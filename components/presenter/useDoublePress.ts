import { useEffect, useRef } from 'react';
import { swallowSecondClick } from '../../platform/swallowClick';

const DOUBLE_PRESS_MS = 300;

/**
 * For a layer's outermost view. The second half of a double press would else close the layer that
 * the first half opened, or press a button that has just come up under the finger.
 */
export function useDoublePress() {
  // Counted from when the layer can be touched: a slow phone takes its time to build it.
  const shownAt = useRef(Infinity);
  useEffect(() => {
    shownAt.current = Date.now();
    swallowSecondClick(DOUBLE_PRESS_MS);
  }, []);
  return { onStartShouldSetResponderCapture: () => Date.now() - shownAt.current < DOUBLE_PRESS_MS };
}
