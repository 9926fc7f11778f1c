/*
 * Draws one chosen file, as a large picture if its type is an image and otherwise as a row with
 * icon and name. Pressing the file and pressing its remove mark go to separate callbacks, and the
 * component keeps no state.
 */
import { Text, View } from 'react-native';
import { IconPdf, IconWord } from '../../foundation/icons';
import { makeStyles, useRoom } from '../../foundation/theme';
import type { PickedFile } from '../../platform/files/files';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { RemoveMark } from './RemoveMark';

type UploadedFileProps = {
  file: PickedFile;
  /** The picture's own box has no round corners. */
  isPlain?: boolean;
  onPress?: () => void;
  /**
   * The mark is drawn even without this callback, and pressing it then does nothing for the
   * caller.
   */
  onDelete?: () => void;
};

/**
 * Counts the characters kept before the dots, so a cut name is 31 long in all.
 */
const LONGEST_NAME = 28;

export function UploadedFile({ file, isPlain = false, onPress, onDelete }: UploadedFileProps) {
  // Missing type and name become empty text, so the tests and the length check below need no
  // guards. Such a file is drawn as a row.
  const { uri, fileCopyUri = uri, type = '', name = '' } = file;
  const styles = useStyles();
  // The room less 70, so 330 of 400; the style's maxWidth still caps it at its parent's width.
  const width = useRoom().width - 70;
  if (type.includes('image/')) {
    return (
      <View style={styles.frame}>
        <Press
          style={[styles.inside, !isPlain && styles.round]}
          onPress={onPress}
          aria-label="Ganti gambar"
        >
          <FileImage
            source={{ uri: fileCopyUri }}
            resizeMode="contain"
            style={[styles.picture, { width }]}
          />
        </Press>
        <RemoveMark label="Hapus file" onPress={onDelete} style={styles.corner} />
      </View>
    );
  }
  // The full name is the label, so a screen reader gets what the shortened text leaves out.
  return (
    <View style={styles.row}>
      <Press style={styles.file} onPress={onPress} aria-label={name}>
        {type.includes('application/pdf') && <IconPdf />}
        {type.includes('application/msword') && <IconWord />}
        <Text numberOfLines={1} style={styles.name}>
          {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}
        </Text>
      </Press>
      <RemoveMark label="Hapus file" onPress={onDelete} />
    </View>
  );
}

/**
 * The corner offsets move the mark 8 outside the frame's top right edge, and flexShrink lets a
 * long name give way to the icon.
 */
const useStyles = makeStyles((c, text) => ({
  frame: {
    alignItems: 'center',
    padding: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderStyle: 'dashed',
    borderColor: c.border,
  },
  inside: { maxWidth: '100%', overflow: 'hidden' },
  round: { borderRadius: 8 },
  picture: { maxWidth: '100%', height: 350 },
  corner: { position: 'absolute', top: -8, right: -8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: c.containerInactive,
  },
  file: { flexDirection: 'row', alignItems: 'center', flex: 1, gap: 8, minHeight: 44 },
  name: { ...text.regular12, flexShrink: 1 },
}));
