/*
 * Draws any image source in a fixed 200 by 120 box, using contain so the whole picture fits
 * without cropping.
 */
import { Image, type ImageSourcePropType } from 'react-native';

export function Picture({ source }: { source: ImageSourcePropType }) {
  return <Image source={source} resizeMode="contain" style={{ width: 200, height: 120 }} />;
}
