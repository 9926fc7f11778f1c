import { Image, type ImageSourcePropType } from 'react-native';

type IllustrationProps = { source: ImageSourcePropType; width?: number; height: number };

/** One of the app's illustrations, fitted into this room in the middle of its line. */
export function Illustration({ source, width = 300, height }: IllustrationProps) {
  const style = { alignSelf: 'center', width, height } as const;
  return <Image source={source} style={style} resizeMode="contain" />;
}
