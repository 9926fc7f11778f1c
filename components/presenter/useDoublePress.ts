import { useEffect, useRef } from 'react';

const DOUBLE_PRESS_MS = 300;

/**
 * For the outermost view of a layer or of a page that changes in place. The second half of a double
 * press would else close the layer that the first half opened, or press what has just come up under
 * the finger. `page` tells which one shows.
 */
export function useDoublePress(page?: unknown) {
  // Counted from when it can be touched: a slow phone takes its time to build it.
  const shown = useRef({ page, at: Infinity });
  useEffect(() => {
    shown.current = { page, at: Date.now() };
  }, [page]);
  return {
    onStartShouldSetResponderCapture: () => Date.now() - shown.current.at < DOUBLE_PRESS_MS,
  };
}
