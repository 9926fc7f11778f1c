import { useState } from 'react';
import { ImageDefault } from '../../foundation/images';
import { FileImage, type FileImageProps } from './FileImage';

type SafeImageProps = Pick<FileImageProps, 'source' | 'style'>;

/** A picture that gives way to the placeholder for good once it has failed to load. */
export function SafeImage({ source, style }: SafeImageProps) {
  const [hasFailed, setFailed] = useState(false);
  return (
    <FileImage
      source={hasFailed ? ImageDefault : source}
      style={style}
      onError={() => setFailed(true)}
    />
  );
}
