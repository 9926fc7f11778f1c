import { Dimensions, PixelRatio } from 'react-native';
import { os } from '../../platform/os';

// The window at start-up, never updated: sizes stay when the phone is turned.
const { width, height } = Dimensions.get('window');

export const SCREEN_WIDTH = width;
export const SCREEN_HEIGHT = height;

/** A size of the 375 by 667 design frame on this phone, in whole points. */
export function normalize(size: number, basis: 'width' | 'height' | (string & {}) = 'width') {
  const ratio = basis === 'height' ? SCREEN_HEIGHT / 667 : SCREEN_WIDTH / 375;
  const points = Math.round(PixelRatio.roundToNearestPixel(size * ratio));
  return os === 'ios' ? points : points - 2;
}
