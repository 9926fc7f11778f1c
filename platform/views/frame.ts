import { useWindowDimensions } from 'react-native';
import type { MeasureInFrame } from './frame.types';

// As public/index.html draws it.
const WIDTH = 600;
const FRAMED = { width: 900, height: 700 };
const MARGIN = 24;

/** The measures of what the app fills: the window, of a wide one a frame in its middle. */
export function useFrame() {
  const window = useWindowDimensions();
  const isFramed = window.width >= FRAMED.width && window.height >= FRAMED.height;
  return {
    ...window,
    width: Math.min(window.width, WIDTH),
    height: window.height - (isFramed ? 2 * MARGIN : 0),
  };
}

export const measureInFrame: MeasureInFrame = (view, tell) => {
  const { left = 0, top = 0 } = globalThis.document?.body.getBoundingClientRect() ?? {};
  view.measureInWindow((x, y, width, height) => tell(x - left, y - top, width, height));
};
