/*
 * Turns short spacing props into the style of a single View. Props left out stay undefined and so
 * set nothing.
 */
import type { ReactNode } from 'react';
import { View, type ColorValue } from 'react-native';

type GapProps = {
  /** Height and width. */
  vertical?: number;
  horizontal?: number;
  color?: ColorValue;
  mt?: number;
  mb?: number;
  ml?: number;
  mr?: number;
  mv?: number;
  mh?: number;
  lineTop?: number;
  lineRight?: number;
  lineBottom?: number;
  lineLeft?: number;
  /**
   * One colour for all four edges; an edge shows only once its line prop gives it a width.
   */
  borderColor?: ColorValue;
  children?: ReactNode;
};

/** Room between blocks, or a line: `<Gap lineBottom={1} borderColor={colors.border} />`. */
export function Gap(props: GapProps) {
  // A single side beats its axis: mv 10 with mt 4 gives 4 above and 10 below.
  const box = {
    height: props.vertical,
    width: props.horizontal,
    backgroundColor: props.color,
    marginTop: props.mt,
    marginBottom: props.mb,
    marginLeft: props.ml,
    marginRight: props.mr,
    marginVertical: props.mv,
    marginHorizontal: props.mh,
    borderTopWidth: props.lineTop,
    borderRightWidth: props.lineRight,
    borderBottomWidth: props.lineBottom,
    borderLeftWidth: props.lineLeft,
    borderColor: props.borderColor,
  };
  return <View style={box}>{props.children}</View>;
}
