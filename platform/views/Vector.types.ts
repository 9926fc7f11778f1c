import type { StyleProp, ViewStyle } from 'react-native';

export type VectorProps = {
  /** A whole `<svg>`, as scripts/pictures/draw.ts writes it. */
  xml: string;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
};
