/*
 * Plays a video from the address that useFileAddress makes of the uri, and lays a still over it
 * until the first frame is there. Without an address there is no player and the still stays.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageDefault } from '../../foundation/images';
import { VideoPlayer } from '../../platform/files/VideoPlayer';
import { FileImage } from '../base/FileImage';
import { useFileAddress } from '../base/useFileAddress';

type VideoPreviewProps = {
  uri?: string;
  /** The address of a still, shown until the video has one itself. */
  poster?: string;
};

/** A video that starts by itself. */
export function VideoPreview({ uri, poster }: VideoPreviewProps) {
  // Holds the address whose first frame has been seen, not a plain yes or no. When the address
  // changes from A to B, 'A' no longer matches, so the still covers B with no reset needed.
  const [started, setStarted] = useState<string>();
  const address = useFileAddress(uri);
  return (
    <View style={styles.box}>
      {Boolean(address) && (
        <VideoPlayer
          key={address}
          uri={address ?? ''}
          autoplay
          onFirstFrame={() => setStarted(address)}
          style={styles.video}
        />
      )}
      {(!address || started !== address) && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <FileImage
            source={poster ? { uri: poster } : ImageDefault}
            resizeMode="cover"
            style={styles.poster}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', maxWidth: 500, height: 300, overflow: 'hidden' },
  video: { flex: 1 },
  poster: { width: '100%', height: '100%' },
});
