import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Vector } from '../../platform/views/Vector';

type DrawingProps = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

/** With one side given the other follows the drawing's own proportions. */
function sized({ width, height }: DrawingProps, [ownWidth, ownHeight]: readonly [number, number]) {
  return {
    width: width ?? (height === undefined ? ownWidth : (height * ownWidth) / ownHeight),
    height: height ?? (width === undefined ? ownHeight : (width * ownHeight) / ownWidth),
  };
}

/** A vector drawing as a view. It comes as a function, so that its text loads when it is first shown. */
export function drawing(xml: () => string, ownWidth: number, ownHeight: number) {
  return function Drawing(props: DrawingProps) {
    return <Vector xml={xml()} {...sized(props, [ownWidth, ownHeight])} style={props.style} />;
  };
}

/** A picture file as a view that is placed like a vector drawing. */
export function placed(source: () => ImageSourcePropType, ownWidth: number, ownHeight: number) {
  return function Drawing(props: DrawingProps) {
    const size = sized(props, [ownWidth, ownHeight]);
    return (
      <Image
        source={source()}
        resizeMode="contain"
        style={[size, props.style as StyleProp<ImageStyle>]}
      />
    );
  };
}
