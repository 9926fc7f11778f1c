/*
 * Draws the inside of a media field: a pick button while the list is empty, otherwise a dashed box
 * of thumbnails that opens the viewer when pressed. It holds no list itself; picking, viewing and
 * removing are reported to the parent, which passes the new media back in. Photos and videos share
 * one thumbnail, which shows a still frame in place of a video.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconImage, IconPlay } from '../../foundation/icons';
import { centred, dashed, makeStyles, row, useColors, useRoom } from '../../foundation/theme';
import type { MediaAsset } from '../../platform/files/media';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { ButtonMain } from '../buttons/ButtonMain';
import { RemoveMark } from '../upload/RemoveMark';
import { isVideo, useVideoFrame } from './useVideoFrame';

type MediaBoxProps = {
  media: readonly MediaAsset[];
  placeholder: string;
  /** The thumbnails are as large as this many fit side by side. */
  selectionLimit: number;
  isWrong: boolean;
  isLoading: boolean;
  onPick: () => void;
  onView: () => void;
  /**
   * The index is the position in the media passed in, so the parent must apply it to that same
   * list.
   */
  onRemove: (index: number) => void;
};

/** The chosen media as thumbnails; without any a button to pick them. */
export function MediaBox(props: MediaBoxProps) {
  const { media, placeholder, selectionLimit, isWrong, isLoading, onPick, onView, onRemove } =
    props;
  const colors = useColors();
  const styles = useStyles();
  const { width } = useRoom();
  // The later style wins, so an error only recolours the border.
  const border = [styles.border, isWrong && styles.wrong];
  // The press area is drawn first and lies behind the thumbnails. Each side is the width less 70,
  // divided by the limit: 390 and a limit of 4 give 80. The index in the key keeps the same file
  // apart when it is chosen twice. While loading, the remove marks are left out and a veil covers
  // the box.
  return (
    <View>
      {media.length === 0 ? (
        <View style={styles.row}>
          <ButtonMain
            title={placeholder}
            iconLeft={<IconImage color={colors.textPlaceholder} />}
            onPress={onPick}
            customStylesBtn={border}
            customStylesTitle={styles.placeholder}
          />
        </View>
      ) : (
        <View style={[styles.box, border]}>
          <Press style={StyleSheet.absoluteFill} onPress={onView} aria-label="Lihat media" />
          {media.map((asset, index) => (
            <Thumbnail
              key={`${index} ${asset.uri}`}
              asset={asset}
              side={(width - 70) / selectionLimit}
              onRemove={isLoading ? undefined : () => onRemove(index)}
            />
          ))}
        </View>
      )}
      {isLoading && (
        <View style={styles.veil}>
          <ActivityIndicator size="small" color={colors.container} />
        </View>
      )}
    </View>
  );
}

type ThumbnailProps = { asset: MediaAsset; side: number; onRemove?: () => void };

/** A held photo or video. Only its remove mark takes presses. */
function Thumbnail({ asset, side, onRemove }: ThumbnailProps) {
  const styles = useStyles();
  const isFilm = isVideo(asset);
  // Hooks must run on every render, so a photo calls this too, with undefined instead of a uri.
  const frame = useVideoFrame(isFilm ? asset.uri : undefined, 0);
  // "box-none" lets a press on the picture fall through to the press area behind it, while the
  // remove mark can still be pressed.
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
 * The remove mark sticks out 6 beyond the corner, so the clipping sits on the picture and not on
 * the view around both.
 */
const useStyles = makeStyles((c) => ({
  row: { flexDirection: 'row' },
  border: { ...dashed, borderColor: c.borderDark, backgroundColor: 'transparent' },
  wrong: { borderColor: c.danger },
  placeholder: { color: c.textPlaceholder },
  box: { ...row, flexWrap: 'wrap', justifyContent: 'center', width: '100%', padding: 8 },
  veil: {
    ...StyleSheet.absoluteFill,
    ...centred,
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  picture: { ...centred, flex: 1, borderRadius: 4, overflow: 'hidden' },
  remove: { position: 'absolute', top: -6, right: -6 },
}));
