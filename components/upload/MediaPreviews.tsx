/*
 * Draws the chosen photos or videos, each in a frame with a mark that removes it. The type prop
 * decides between video player and picture, and multiple decides between small tiles in a wrapping
 * row and one large picture. Nothing is stored here: removal goes to the caller by index, and the
 * caller's next list redraws the previews. Only the last asset is measured for the size error.
 */
import { View } from 'react-native';
import { dashed, makeStyles, outlined, useRoom } from '../../foundation/theme';
import type { MediaAsset } from '../../platform/files/media';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { VideoPreview } from '../media/VideoPreview';
import { useVideoFrame } from '../media/useVideoFrame';
import type { FormUploadProps } from './FormUpload';
import { RemoveMark } from './RemoveMark';
import { SizeError } from './UploadError';

type MediaPreviewsProps = FormUploadProps & { assets: readonly MediaAsset[] };

/** The chosen photos or videos, and whether the last of them is too large. */
export function MediaPreviews(props: MediaPreviewsProps) {
  const { assets, type, multiple = false, onPress, wrapperStyle } = props;
  const styles = useStyles();
  const window = useRoom();
  const isVideo = type === 'video';
  // Undefined for an empty list, which then leads to no poster and no size error.
  const last = assets.at(-1);
  // A hook has to run at each render, so photos pass undefined instead of skipping the call.
  const poster = useVideoFrame(isVideo ? last?.uri : undefined);
  // In a room of 400 by 800 a tile is 64.8 by 80, and the large picture below is 310 wide.
  const small = { width: window.width * 0.162, height: window.height * 0.1 };
  const large = { width: window.width - 90, height: 200 };
  // Pressing a picture calls onPress only in single mode; among several, just the remove mark
  // responds. The index in the key keeps two assets with the same uri apart.
  return (
    <>
      <View style={multiple && styles.row}>
        {assets.map(({ uri }, index) => (
          <View key={`${index} ${uri}`} style={wrapperStyle ?? styles.frame}>
            <View style={isVideo ? styles.video : styles.photo}>
              {isVideo ? (
                <VideoPreview uri={uri} poster={poster} />
              ) : (
                <Press
                  disabled={multiple}
                  onPress={onPress}
                  style={multiple && styles.light}
                  aria-label="Ganti gambar"
                >
                  <FileImage
                    source={{ uri }}
                    resizeMode={multiple ? 'cover' : 'contain'}
                    style={[styles.picture, multiple ? small : large]}
                  />
                </Press>
              )}
              <RemoveMark
                label={isVideo ? 'Hapus video' : 'Hapus gambar'}
                size={17}
                style={styles.remove}
                onPress={() => props.onDeletePhoto?.(index)}
              />
            </View>
          </View>
        ))}
      </View>
      <SizeError bytes={last?.fileSize} isVideo={isVideo} />
    </>
  );
}

/**
 * The photo box shrinks to its picture, so the mark sits at the picture's corner, while a video
 * box takes the full width.
 */
const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  frame: { ...dashed, padding: 8, borderColor: c.borderDark },
  photo: { alignSelf: 'center', maxWidth: '100%' },
  video: { width: '100%' },
  light: { ...outlined(c), borderRadius: 4, overflow: 'hidden' },
  picture: { maxWidth: '100%' },
  remove: { position: 'absolute', top: -6, right: -6 },
}));
