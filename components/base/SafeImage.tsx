import { useState } from 'react';
import { ImageDefault } from '../../foundation/images';
import { FileImage, type FileImageProps } from './FileImage';

type SafeImageProps = Pick<FileImageProps, 'source' | 'style' | 'resizeMode'>;

/** A picture that gives way to the placeholder for good once it has failed to load. */
export function SafeImage({ source, ...image }: SafeImageProps) {
  const [hasFailed, setFailed] = useState(false);
  return (
    <FileImage
      {...image}
      source={hasFailed ? ImageDefault : source}
      // A wide frame would cut off most of it.
      resizeMode={hasFailed ? 'contain' : image.resizeMode}
      onError={() => setFailed(true)}
    />
  );
}
