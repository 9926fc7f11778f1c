import { Image, type ImageProps } from 'react-native';
import { useFileAddress } from './useFileAddress';

export type FileImageProps = Omit<ImageProps, 'source' | 'src' | 'onError'> & {
  source?: ImageProps['source'];
  onError?: () => void;
};

/** A picture of the app, the server, the device or a draft: `{ uri }` is the address as stored. */
export function FileImage({ source, onError, ...props }: FileImageProps) {
  const remote = typeof source === 'object' && 'uri' in source ? source : undefined;
  const uri = useFileAddress(remote?.uri, onError);
  const found = remote ? { ...remote, uri } : source;
  return <Image source={remote && !uri ? undefined : found} onError={onError} {...props} />;
}
