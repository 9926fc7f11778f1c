import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCamera, IconDocument, IconImage } from '../../foundation/icons';
import { requestCameraPermission, requestStoragePermission } from '../../foundation/permissions';
import { noop } from '../../foundation/values';
import { Spinner } from '../base/Spinner';
import { MediaTile } from '../media/MediaTile';
import { Sheet } from '../sheets/Sheet';

type FileSourceSheetProps = {
  open?: boolean;
  onSwipeComplete?: () => void;
  /** A spinner in place of the tiles. */
  isLoading?: boolean;
  onCamera?: () => void;
  onGallery?: () => void;
  /** Without it there is no tile for documents. */
  onDocument?: () => void;
};

/** Asks for each in turn, as the system shows one question at a time. Pickers open whatever the answers. */
async function askPermissions() {
  await requestStoragePermission().catch(noop);
  await requestCameraPermission().catch(noop);
}

/** Where a file comes from. The caller hides the sheet, also after a pick. */
export function FileSourceSheet(props: FileSourceSheetProps) {
  const { open = false, isLoading = false, onDocument } = props;
  const [wasOpened, setOpened] = useState(open);
  if (open && !wasOpened) setOpened(true);
  useEffect(() => {
    if (wasOpened) void askPermissions();
  }, [wasOpened]);
  return (
    <Sheet
      visible={open}
      onSwipe={props.onSwipeComplete}
      onBack={props.onSwipeComplete}
      label="Pilih berkas"
    >
      {isLoading ? (
        <Spinner size="large" />
      ) : (
        <View style={styles.tiles}>
          <MediaTile title="Kamera" Icon={IconCamera} onPress={props.onCamera} />
          <MediaTile title="Galeri" Icon={IconImage} onPress={props.onGallery} />
          {onDocument && <MediaTile title="Dokumen" Icon={IconDocument} onPress={onDocument} />}
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 8 },
});
