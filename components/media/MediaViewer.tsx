/*
 * Shows a list of photos and videos as full-screen pages that are swiped sideways, with a close
 * button above and an optional footer below. Photos sit in a zoom area and videos in a player.
 * Zooming and swiping compete for the same finger, so the zoom area reports its state and the
 * pager stops scrolling meanwhile.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconClose } from '../../foundation/icons';
import { makeStyles, useRoom } from '../../foundation/theme';
import type { MediaAsset } from '../../platform/files/media';
import { FileImage } from '../base/FileImage';
import { useInsets } from '../base/useInsets';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { Presented } from '../presenter/Presented';
import { VideoPreview } from './VideoPreview';
import { ZoomArea } from './ZoomArea';
import { isVideo } from './useVideoFrame';

type MediaViewerProps = {
  visible: boolean;
  media: readonly MediaAsset[];
  /**
   * Called by both the back action and the close button. The viewer does not hide itself; the
   * parent has to set visible to false.
   */
  onClose: () => void;
  renderFooter?: () => ReactNode;
};

/** Photos and videos over the whole screen, side by side, from the first on. */
export function MediaViewer({ visible, media, onClose, renderFooter }: MediaViewerProps) {
  const styles = useStyles();
  const { top, bottom } = useInsets();
  return (
    <Presented
      visible={visible}
      kind="cover"
      motion="fade"
      onBack={onClose}
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
      label="Lihat media"
    >
      <ButtonIcon
        icon={<IconClose />}
        onPress={onClose}
        look="square"
        style={styles.close}
        label="Tutup"
      />
      <Pages media={media} />
      {renderFooter?.()}
    </Presented>
  );
}

function Pages({ media }: Pick<MediaViewerProps, 'media'>) {
  const styles = useStyles();
  // Paging snaps by the width of the scroll view, so each page is given the full width to keep one
  // asset per stop.
  const { width } = useRoom();
  // One flag serves all pages. Only photos set it, as a video has no zoom area.
  const [isZoomed, setZoomed] = useState(false);
  return (
    <ScrollView
      horizontal
      pagingEnabled
      // The finger moves an enlarged photo: a phone's list would take it.
      scrollEnabled={!isZoomed}
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {media.map((asset, index) => (
        <View key={`${index} ${asset.uri}`} style={[styles.page, { width }]}>
          {isVideo(asset) ? (
            <VideoPreview uri={asset.uri} />
          ) : (
            <ZoomArea onZoom={setZoomed}>
              <FileImage
                source={{ uri: asset.uri }}
                resizeMode="contain"
                style={StyleSheet.absoluteFill}
              />
            </ZoomArea>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles((c) => ({
  screen: { backgroundColor: c.container },
  close: { alignSelf: 'flex-end', marginRight: 4 },
  list: { flex: 1 },
  content: { flexGrow: 1 },
  // Not "flex": on the phone that would share out the width.
  page: { flexGrow: 1, justifyContent: 'center', overflow: 'hidden' },
}));
