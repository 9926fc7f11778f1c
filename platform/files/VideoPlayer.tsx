/*
 * Wraps the browser's video element in a View, which takes the caller's style.
 */
import { View } from 'react-native';
import type { VideoPlayerProps } from './VideoPlayer.types';

/** A video with the system's own controls. */
export function VideoPlayer({ uri, autoplay = false, onFirstFrame, style }: VideoPlayerProps) {
  // Without playsInline, browsers on iPhones would open the video full screen when it plays.
  return (
    <View style={style}>
      <video
        src={uri}
        controls
        autoPlay={autoplay}
        playsInline
        onLoadedData={onFirstFrame}
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </View>
  );
}
