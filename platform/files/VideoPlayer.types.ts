import type { StyleProp, ViewStyle } from 'react-native';

export type VideoPlayerProps = {
  uri: string;
  /** Plays as soon as it can, where the system lets it. */
  autoplay?: boolean;
  /** The first picture of the video shows. */
  onFirstFrame?: () => void;
  style?: StyleProp<ViewStyle>;
};
