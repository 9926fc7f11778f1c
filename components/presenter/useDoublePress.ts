import { useEffect, useState } from 'react';
import { swallowSecondClick } from '../../platform/swallowClick';

const DOUBLE_PRESS_MS = 300;

/**
 * For a layer's outermost view. The second half of a double press would else close the layer that
 * the first half opened, or press a button that has just come up under the finger.
 */
export function useDoublePress() {
  const [openedAt] = useState(() => Date.now());
  useEffect(() => swallowSecondClick(DOUBLE_PRESS_MS), []);
  return { onStartShouldSetResponderCapture: () => Date.now() - openedAt < DOUBLE_PRESS_MS };
}
