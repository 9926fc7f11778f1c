import { Dimensions, PixelRatio } from 'react-native';
import { os } from '../../platform/app/os';
import { COLUMN, DIALOG } from './room';

// The window at start-up, never updated: sizes stay when the phone is turned.
const { width, height } = Dimensions.get('window');

export const SCREEN_WIDTH = Math.min(width, COLUMN);
export const SCREEN_HEIGHT = height;

/** A size of the 375 by 667 design frame on this phone, in whole points. On a wide window it stops growing. */
export function normalize(size: number, basis: 'width' | 'height' | (string & {}) = 'width') {
  const ratio = basis === 'height' ? height / 667 : Math.min(width, DIALOG) / 375;
  const points = Math.round(PixelRatio.roundToNearestPixel(size * ratio));
  return os === 'ios' ? points : points - 2;
}
