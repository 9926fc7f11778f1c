/*
 * Shows a small photo with its format hint, a button to choose another, and the sheet of sources.
 * It holds no state: the photo object supplies the picture, the size verdict, the button's action
 * and the sheet's props.
 */
import { Text, View } from 'react-native';
import { makeStyles, row } from '../../foundation/theme';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Field } from '../fields/Field';
import { Avatar } from './Avatar';
import { FileSourceSheet } from './FileSourceSheet';
import type { SmallPhoto } from './useSmallPhoto';

type SmallPhotoFieldProps = {
  label?: string;
  photo: SmallPhoto;
  /** The address of the one that the marketplace has. */
  stored: string | undefined;
};

/** A logo or portrait, and the way to another one. */
export function SmallPhotoField({ label, photo, stored }: SmallPhotoFieldProps) {
  const styles = useStyles();
  // A newly chosen picture wins over the stored one, which returns once photo.uri is null or
  // undefined. The 300 KB in the texts is only wording; the error depends on photo.isTooLarge, so
  // both must change together with that test.
  return (
    <Field label={label}>
      <View style={styles.row}>
        <Avatar uri={photo.uri ?? stored} />
        <View style={styles.side}>
          <Text style={styles.hint}>
            Format gambar .jpg .jpeg .png dan ukuran file maksimum 300KB.
          </Text>
          <ButtonMainLine title="Pilih Foto" onPress={photo.choose} />
          {photo.isTooLarge && (
            <Text style={styles.error} aria-live="polite">
              File terlalu besar, maksimum 300 KB
            </Text>
          )}
        </View>
      </View>
      <FileSourceSheet {...photo.sheet} />
    </Field>
  );
}

/**
 * The spread row is the imported theme style, not the key being defined.
 */
const useStyles = makeStyles((c, text) => ({
  row: { ...row, gap: 16 },
  side: { flex: 1, alignItems: 'flex-start', gap: 8 },
  hint: { ...text.regular12, lineHeight: 18, color: c.textAshen },
  error: { ...text.regular12, color: c.danger },
}));
