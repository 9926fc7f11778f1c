/*
 * The app fills the window here, so the window's measures serve unchanged.
 */
import { useWindowDimensions } from 'react-native';
import type { MeasureInFrame } from './frame.types';

export const useFrame = useWindowDimensions;

export const measureInFrame: MeasureInFrame = (view, tell) => view.measureInWindow(tell);
