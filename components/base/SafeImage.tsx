import { useState } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import { ImageDefault } from '../../foundation/images';

type SafeImageProps = { source?: ImageSourcePropType; style?: StyleProp<ImageStyle> };

/** A picture that gives way to the placeholder for good once it has failed to load. */
export function SafeImage({ source, style }: SafeImageProps) {
  const [hasFailed, setFailed] = useState(false);
  return (
    <Image
      source={hasFailed ? ImageDefault : source}
      style={style}
      onError={() => setFailed(true)}
    />
  );
}
