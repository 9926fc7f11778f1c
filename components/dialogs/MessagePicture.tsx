import { Image, type DimensionValue, type ImageSourcePropType } from 'react-native';

type MessagePictureProps = {
  /** One of the app's, or the address of one. */
  source: ImageSourcePropType | string;
  /** As wide as there is room when left out. */
  width?: DimensionValue;
  height: number;
};

/** The picture of a dialog's message, whole and in the middle. */
export function MessagePicture({ source, width = '100%', height }: MessagePictureProps) {
  return (
    <Image
      source={typeof source === 'string' ? { uri: source } : source}
      style={{ alignSelf: 'center', width, maxWidth: '100%', height }}
      resizeMode="contain"
    />
  );
}
