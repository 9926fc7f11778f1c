/*
 * Draws an SVG text through react-native-svg, handing its props on unchanged.
 */
import { SvgXml } from 'react-native-svg';
import type { VectorProps } from './Vector.types';

export const Vector = (props: VectorProps) => <SvgXml {...props} />;
