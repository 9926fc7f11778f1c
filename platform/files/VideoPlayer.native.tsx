/*
 * Shows a video whole within the given space, through a player made for its address.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import type { VideoPlayerProps } from './VideoPlayer.types';

/** A video with the system's own controls. */
export function VideoPlayer({ uri, autoplay = false, onFirstFrame, style }: VideoPlayerProps) {
  const player = useVideoPlayer(uri, (video) => {
    // Runs when a player is set up, so changing autoplay later starts nothing.
    if (autoplay) video.play();
  });
  return (
    <VideoView
      player={player}
      nativeControls
      contentFit="contain"
      onFirstFrameRender={onFirstFrame}
      style={style}
    />
  );
}
