import type { Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { Position } from './location.types';

/** A middle, and how many degrees show around it. */
export type Region = Position & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { animateTo: (region: Region) => void };

export type MapViewProps = {
  /** What shows first. */
  start: Region;
  /** What shows from then on: each change moves the map at once. */
  region?: Region;
  /** Takes no gestures. */
  locked?: boolean;
  /** Where the marker is, and its picture of 40 by 40 points. */
  marker: Position;
  picture: ImageSourcePropType;
  /** In metres. */
  circle?: { center: Position; radius: number; fill: string; line: string };
  onPress?: (point: Position) => void;
  /** Stands in the map's place where none can be shown. */
  address?: string;
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
};
