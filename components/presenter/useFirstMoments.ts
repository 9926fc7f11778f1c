import { useEffect, useRef } from 'react';

const UNREAD_MS = 300;

/**
 * For the outermost view of a layer: a touch that was on its way to what lay there before would
 * else press something in the layer, or close it.
 */
export function useFirstMoments() {
  // Counted from when it can be touched: a slow phone takes its time to build it.
  const shownAt = useRef(Infinity);
  useEffect(() => {
    shownAt.current = Date.now();
  }, []);
  return { onStartShouldSetResponderCapture: () => Date.now() - shownAt.current < UNREAD_MS };
}
