/*
 * Draws a grid of square tiles: the entries of `data` first, each with a mark to remove it, then
 * pressable empty slots up to `minimumFile`. It keeps no state, so a press or a removal shows when
 * the caller passes new `data`. `showImage` switches the wording, the slot's icon and the preview
 * between photos and documents.
 */
import { Text, View } from 'react-native';
import { FileImage } from '../../../../components/base/FileImage';
import { Press } from '../../../../components/base/Press';
import { RemoveMark } from '../../../../components/upload/RemoveMark';
import { getExtFile } from '../../../../foundation/files';
import { IconFile } from '../../../../foundation/icons';
import { ImageInit } from '../../../../foundation/images';
import { centred, makeStyles, useColors, useRoom } from '../../../../foundation/theme';
import { DocumentIcon } from '../../DocumentIcon';
import type { ProductMedia, ProductMediaList } from '../../types';

type FormUploadFileInfoProps = {
  data: ProductMediaList | null;
  /** How many slots there are, empty ones included. */
  minimumFile: number;
  /** For photos; without it for documents. */
  showImage?: boolean;
  onPress: () => void;
  /**
   * Gets the entry's place in `data.assets`, counted from 0, so the caller must remove from that
   * same list in that same order.
   */
  onDeletePhoto: (index: number) => void;
};

const NO_MEDIA: ProductMedia[] = [];

/** The chosen photos or documents, and a slot for each that may follow. */
export function FormUploadFileInfo(props: FormUploadFileInfoProps) {
  const { data, minimumFile, showImage = false, onPress, onDeletePhoto } = props;
  const styles = useStyles();
  const { width } = useRoom();
  // Three tiles and their two gaps of 12 take 48 less than the width: at 360 a side is 96, and 3 ×
  // 96 + 24 = 312. What surrounds the grid may use up to that 48 before the third tile wraps.
  const side = width / 3 - 24;
  const tile = [styles.tile, { width: side, height: side }];
  const assets = data?.assets ?? NO_MEDIA;
  // With 2 entries and 5 slots, 3 are free. With 7 entries there are none, and all 7 are still
  // drawn.
  const free = Math.max(0, minimumFile - assets.length);
  return (
    <View style={styles.grid}>
      {assets.map((asset, index) => (
        <View key={`${index} ${asset.uri}`} style={tile}>
          <Preview asset={asset} isPhoto={showImage} />
          <RemoveMark
            label={showImage ? 'Hapus foto' : 'Hapus file'}
            onPress={() => onDeletePhoto(index)}
            style={styles.corner}
          />
        </View>
      ))}
      {Array.from({ length: free }, (_, index) => {
        // Numbering goes on from the entries: with 2 photos the first free slot is 2 + 0 + 1,
        // 'Foto 3'. So 'Foto Utama' is offered just while there is no photo. The labels differ
        // from one another, which lets them serve as keys.
        const label = slotName(assets.length + index + 1, showImage);
        return (
          <Press key={label} style={tile} onPress={onPress} aria-label={label}>
            <SlotIcon isPhoto={showImage} />
            <Text style={styles.slot}>{label}</Text>
          </Press>
        );
      })}
    </View>
  );
}

function slotName(place: number, isPhoto: boolean) {
  if (!isPhoto) return `File ${place}`;
  return place === 1 ? 'Foto Utama' : `Foto ${place}`;
}

function SlotIcon({ isPhoto }: { isPhoto: boolean }) {
  const { borderDark } = useColors();
  if (isPhoto) return <ImageInit width={18} height={18} />;
  return <IconFile width={21} height={21} color={borderDark} />;
}

const PICTURES = ['jpg', 'jpeg', 'png'];

/**
 * A photo is drawn as a picture whatever its ending; a document is drawn so for the endings in
 * `PICTURES` and gets an icon otherwise. The caption needs `originalname`, which `withFiles` and
 * `storedEntry` in `media.ts` fill in for documents.
 */
function Preview({ asset, isPhoto }: { asset: ProductMedia; isPhoto: boolean }) {
  const styles = useStyles();
  const { fileName = '', originalname, uri } = asset;
  const ending = getExtFile(fileName);
  return (
    <>
      {isPhoto || PICTURES.includes(ending) ? (
        <FileImage source={{ uri }} resizeMode="cover" style={styles.picture} />
      ) : (
        <DocumentIcon ending={ending} />
      )}
      {Boolean(originalname) && (
        <Text style={styles.name} numberOfLines={2}>
          {originalname}
        </Text>
      )}
    </>
  );
}

const useStyles = makeStyles((_, text) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    ...centred,
    gap: 6,
    padding: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderStyle: 'dashed',
    borderColor: '#cbcdda',
  },
  corner: { position: 'absolute', top: 4, right: 4 },
  picture: { width: 62, height: 62 },
  name: { ...text.regular10, textAlign: 'center' },
  slot: { ...text.regular13, textAlign: 'center', color: '#b8bbce' },
}));
