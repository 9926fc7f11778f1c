import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { IconCamera, IconDocument, IconGallery } from '../../foundation/icons';
import { requestCameraPermission, requestStoragePermission } from '../../foundation/permissions';
import { makeStyles, useColors } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { Modal } from '../sheets/Modal';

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
  const colors = useColors();
  const styles = useStyles();
  const [wasOpened, setOpened] = useState(open);
  if (open && !wasOpened) setOpened(true);
  useEffect(() => {
    if (wasOpened) void askPermissions();
  }, [wasOpened]);
  const tiles = (
    <View style={styles.tiles}>
      <Tile
        label="Kamera"
        icon={<IconCamera color={colors.secondary} />}
        onPress={props.onCamera}
      />
      <Tile
        label="Galeri"
        icon={<IconGallery color={colors.secondary} />}
        onPress={props.onGallery}
      />
      {onDocument && (
        <Tile
          label="Dokumen"
          icon={<IconDocument color={colors.secondary} />}
          onPress={onDocument}
        />
      )}
    </View>
  );
  return (
    <Modal
      visible={open}
      height={200}
      onSwipeComplete={props.onSwipeComplete}
      onBackButtonPress={props.onSwipeComplete}
      body={isLoading ? <ActivityIndicator size="large" color={colors.secondary} /> : tiles}
    />
  );
}

type TileProps = { label: string; icon: ReactNode; onPress?: () => void };

function Tile({ label, icon, onPress }: TileProps) {
  const styles = useStyles();
  return (
    <Press style={styles.tile} onPress={onPress} aria-label={label}>
      <View style={styles.plate}>{icon}</View>
      <Text h5>{label}</Text>
    </Press>
  );
}

const useStyles = makeStyles((c) => ({
  tiles: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tile: { alignItems: 'center', gap: 8, minWidth: 64 },
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: c.secondaryTint,
  },
}));
