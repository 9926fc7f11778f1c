import type { HostInstance } from 'react-native';

/** Where a view is in what the app fills. */
export type MeasureInFrame = (
  view: HostInstance,
  tell: (x: number, y: number, width: number, height: number) => void,
) => void;
