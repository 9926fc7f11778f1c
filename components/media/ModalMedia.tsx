import { StyleSheet, View } from 'react-native';
import { IconCamera, IconImage } from '../../foundation/icons';
import { requestCameraPermission, requestStoragePermission } from '../../foundation/permissions';
import { noop } from '../../foundation/values';
import { media, type MediaAsset, type MediaType } from '../../platform/files/media';
import { Sheet } from '../sheets/Sheet';
import { MediaTile } from './MediaTile';

/** '' is how an empty form field says it. */
type HeldMedia = readonly MediaAsset[] | null | '';

export type ModalMediaProps = {
  visible: boolean;
  value?: HeldMedia;
  /** Picks are added to the held list instead of replacing it. */
  isMultiple?: boolean;
  mediaType?: MediaType;
  quality?: number;
  /** The most media that the joined list holds. */
  selectionLimit?: number;
  onBackdropPress?: () => void;
  /** Gets each completed pick. */
  onImageChange: (media: MediaAsset[]) => void;
};

/** Asks whether a photo comes from the camera or the gallery. */
export function ModalMedia(props: ModalMediaProps) {
  const { value, isMultiple = false, mediaType = 'photo', selectionLimit } = props;
  const quality = props.quality || 1;
  const take = async (permission: Promise<unknown>, pick: () => Promise<MediaAsset[] | null>) => {
    // After a failure the sheet stays open for another try.
    const picked = await permission.then(pick).catch(noop);
    if (!picked) return;
    const joined = isMultiple ? [...(value || []), ...picked] : picked;
    props.onImageChange(joined.slice(0, isMultiple ? selectionLimit : 1));
  };
  const openCamera = () => take(requestCameraPermission(), () => media.camera({ quality }));
  const openGallery = () => {
    const hasList = value !== null && value !== undefined;
    const room = hasList && selectionLimit ? Math.max(0, selectionLimit - value.length) : 0;
    const limit = isMultiple ? room : 1;
    return take(requestStoragePermission(), () => media.gallery({ mediaType, quality, limit }));
  };
  return (
    <Sheet visible={props.visible} onGesture={props.onBackdropPress} label="Pilih media">
      <View style={styles.row}>
        <MediaTile title="Camera" Icon={IconCamera} onPress={() => void openCamera()} />
        <MediaTile title="Galeri" Icon={IconImage} onPress={() => void openGallery()} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 8 },
});
