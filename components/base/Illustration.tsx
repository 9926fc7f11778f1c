import { Image, type ImageSourcePropType } from 'react-native';

type IllustrationProps = {
  /** One of the app's, or the address of one. */
  source: ImageSourcePropType | string;
  width?: number;
  height: number;
};

/** One of the app's illustrations, fitted into this room in the middle of its line. */
export function Illustration({ source, width = 300, height }: IllustrationProps) {
  return (
    <Image
      source={typeof source === 'string' ? { uri: source } : source}
      style={{ alignSelf: 'center', width, maxWidth: '100%', height }}
      resizeMode="contain"
    />
  );
}
