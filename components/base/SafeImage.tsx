import type { ReactNode } from 'react';
import { useFailedPicture } from '../../core/state/failedPictures';
import { ImageDefault } from '../../foundation/images';
import { useColors } from '../../foundation/theme';
import { FileImage, type FileImageProps } from './FileImage';

type SafeImageProps = Pick<FileImageProps, 'source' | 'style' | 'resizeMode'> & {
  /** What shows in the placeholder's stead. */
  instead?: ReactNode;
};

/**
 * A picture that gives way to the placeholder without an address, and once it has failed to load until
 * its page loads again.
 */
export function SafeImage({ source, instead, ...image }: SafeImageProps) {
  const { hasFailed, fail } = useFailedPicture();
  const { containerInactive } = useColors();
  const address = typeof source === 'object' && 'uri' in source ? source.uri : source;
  const isThere = Boolean(address) && !hasFailed;
  if (!isThere && instead) return instead;
  return (
    <FileImage
      {...image}
      source={isThere ? source : ImageDefault}
      // A wide frame would cut off most of it; its own grey fills the sides.
      resizeMode={isThere ? image.resizeMode : 'contain'}
      style={isThere ? image.style : [image.style, { backgroundColor: containerInactive }]}
      onError={fail}
    />
  );
}
