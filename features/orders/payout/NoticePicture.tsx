import { Image } from 'react-native';
import { IMAGE_OSS } from '../../../foundation/illustrations';

const HEIGHT = 180;

/** Over the text of a notice about the bank account. */
export function NoticePicture({ name }: { name: 'TransactionSuccess' | 'TransactionError' }) {
  return (
    <Image
      source={{ uri: IMAGE_OSS[name] }}
      style={{ width: '100%', height: HEIGHT }}
      resizeMode="contain"
    />
  );
}
