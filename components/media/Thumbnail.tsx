/*
 * Draws one held asset as a square of the given side. A photo is shown from its own address, a
 * video through a still that useVideoFrame fetches, with a play icon over it.
 */
import { StyleSheet, View } from 'react-native';
import { IconPlay } from '../../foundation/icons';
import type { MediaAsset } from '../../platform/files/media';
import { FileImage } from '../base/FileImage';
import { RemoveMark } from '../upload/RemoveMark';
import { isVideo } from './isVideo';
import { useVideoFrame } from './useVideoFrame';

type ThumbnailProps = { asset: MediaAsset; side: number; onRemove?: () => void };

/** A held photo or video. Only its remove mark takes presses. */
export function Thumbnail({ asset, side, onRemove }: ThumbnailProps) {
  const isFilm = isVideo(asset);
  // Hooks must run on each render, so a photo calls this too, with undefined, and gets '' without
  // a fetch. The 0 asks for the very start of the film instead of the default ten seconds in.
  const frame = useVideoFrame(isFilm ? asset.uri : undefined, 0);
  return (
    <View pointerEvents="box-none" style={{ width: side, height: side }}>
      <View pointerEvents="none" style={styles.picture}>
        <FileImage
          source={{ uri: isFilm ? frame : asset.uri }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        {isFilm && <IconPlay />}
      </View>
      {onRemove && <RemoveMark label="Hapus media" onPress={onRemove} style={styles.remove} />}
    </View>
  );
}

/**
 * The remove mark sticks out 6 past the corner. It is a sibling of the picture, whose hidden
 * overflow would otherwise cut it off.
 */
const styles = StyleSheet.create({
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
  },
  remove: { position: 'absolute', top: -6, right: -6 },
});
