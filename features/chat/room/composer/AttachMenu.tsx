/*
 * Offers the camera, the gallery and the documents as tiles and hands the chosen file to onPick. A
 * press runs the matching entry of PICKS through pickFile, which turns a thrown error into an
 * empty result. Whatever the source, the file is brought into one shape by chatFile. A result
 * holds a file, an error to show under the tiles, or neither.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { ButtonCard } from '../../../../components/buttons/ButtonCard';
import { IconCamera, IconDocument, IconGallery } from '../../../../foundation/icons';
import {
  requestCameraPermission,
  requestStoragePermission,
} from '../../../../foundation/permissions';
import { disc, makeStyles, useColors } from '../../../../foundation/theme';
import { validateMediaSize } from '../../../../foundation/validators';
import { files, type PickedFile } from '../../../../platform/files/files';
import { media } from '../../../../platform/files/media';
import type { ChatFile } from '../../types';

/**
 * The satisfies clause ties each from to a key of PICKS, so a tile without a picker does not
 * compile. It uses the type alone, which is why PICKS may be declared further down.
 */
const TILES = [
  { from: 'camera', title: 'Kamera', Icon: IconCamera },
  { from: 'gallery', title: 'Galeri', Icon: IconGallery },
  { from: 'document', title: 'Dokumen', Icon: IconDocument },
] satisfies { from: keyof typeof PICKS; [look: string]: unknown }[];

/** Where a file for the chat comes from. */
export function AttachMenu({ onPick }: { onPick: (file: ChatFile) => void }) {
  const { secondary } = useColors();
  const styles = useStyles();
  const [error, setError] = useState('');
  const pick = async (from: keyof typeof PICKS) => {
    // A result with neither file nor error means that the seller backed out or the picker failed,
    // and then nothing happens here.
    const picked = await pickFile(from);
    if (picked.file) onPick(picked.file);
    else if (picked.error) setError(picked.error);
  };
  return (
    <View style={styles.menu}>
      <View style={styles.tiles}>
        {TILES.map(({ from, title, Icon }) => (
          <ButtonCard
            key={from}
            title={title}
            icon={<Icon color={secondary} />}
            styleContent={styles.icon}
            onPress={() => void pick(from)}
          />
        ))}
      </View>
      {Boolean(error) && <Text style={styles.error}>{error}</Text>}
    </View>
  );
}

/**
 * In bytes: 5 × 1024 × 1024.
 */
const LARGEST = 5_242_880;
const DOCUMENTS = ['pdf', 'xlsx', 'xls', 'docx', 'doc'] as const;

type Pick = { file?: ChatFile; error?: string };

/**
 * Pickers name the same facts differently, so both spellings are read and both are filled. {
 * fileName: 'a.jpg', fileSize: 900 } gives name and fileName 'a.jpg', size and fileSize 900. A
 * file with no name is called 'file', and an unknown size stays undefined.
 */
const chatFile = (picked: PickedFile): ChatFile => {
  const name = picked.fileName ?? picked.name ?? 'file';
  const size = picked.fileSize ?? picked.size;
  const type = picked.type ?? '';
  return { uri: picked.uri, name, type, size, fileName: name, fileSize: size, mimeType: type };
};

/**
 * The size check comes first, and its message goes back in place of the file. After that the first
 * file is taken; null or an empty list gives {}.
 */
function checked(label: string, picked: readonly PickedFile[] | null): Pick {
  const { error, message } = validateMediaSize(label, picked, LARGEST);
  if (error) return { error: message };
  const [first] = picked ?? [];
  return first ? { file: chatFile(first) } : {};
}

/** The three ways to attach something. Backing out gives nothing, and so does a picker's failure. */
const PICKS = {
  async camera(): Promise<Pick> {
    await requestCameraPermission();
    // Null and an empty list both leave photo undefined, which counts as backing out.
    const [photo] = (await media.camera()) ?? [];
    return photo ? { file: chatFile(photo) } : {};
  },
  async gallery(): Promise<Pick> {
    await requestStoragePermission();
    return checked('gambar', await media.gallery());
  },
  async document(): Promise<Pick> {
    await requestStoragePermission();
    return checked('file', await files.pick({ types: DOCUMENTS }));
  },
};

async function pickFile(from: keyof typeof PICKS): Promise<Pick> {
  try {
    // The await matters: without it the promise would be returned as it is, and a rejection would
    // get past the catch below.
    return await PICKS[from]();
  } catch {
    return {};
  }
}

const useStyles = makeStyles((c, text) => ({
  menu: { gap: 8, padding: 16 },
  tiles: { flexDirection: 'row', justifyContent: 'space-evenly' },
  icon: { ...disc(48), backgroundColor: c.containerMilky },
  error: { ...text.regular12, textAlign: 'center', color: c.danger },
}));
