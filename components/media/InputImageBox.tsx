/*
 * Shows a form field that holds a single gallery photo, either as an empty dashed box with an
 * upload button or as a large preview with a button to replace it. The component keeps no state of
 * its own: a pick goes to the parent through the callback and appears only once the parent passes
 * it back as the value.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconUpload } from '../../foundation/icons';
import { requestStoragePermission } from '../../foundation/permissions';
import { dashed, makeStyles, useColors, useRoom } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { media, type MediaAsset } from '../../platform/files/media';
import { FileImage } from '../base/FileImage';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { Field, type FieldProps } from '../fields/Field';

/**
 * Undefined, null and an empty string all count as no photo, so a form's blank initial value can
 * be passed as it is.
 */
type InputImageBoxProps = Pick<FieldProps, 'ref' | 'label' | 'description'> & {
  /** At most one photo. */
  value?: readonly MediaAsset[] | '' | null;
  message?: string;
  onImageChange?: (photos: MediaAsset[]) => void;
  /** 0 to 1. */
  quality?: number;
};

/**
 * In bytes. The hint in the empty box states the same limit as 2MB in its own text, so change both
 * together.
 */
const LARGEST = 2_000_000;

/** A field for one photo of the gallery, shown large. */
export function InputImageBox(props: InputImageBoxProps) {
  const { ref, label, value, message, description, onImageChange, quality = 1 } = props;
  const { secondary } = useColors();
  const styles = useStyles();
  const { width } = useRoom();
  const [photo] = value || [];

  async function pick() {
    // A failed request is swallowed and the answer is not looked at, so the gallery is opened in
    // either case.
    await requestStoragePermission().catch(noop);
    const picked = await media.gallery({ quality, maxBytes: LARGEST });
    // Without a result the callback is not called, and the present photo stays.
    if (picked) onImageChange?.(picked);
  }
  const button = (title: string) => (
    <ButtonMainLine
      title={title}
      customLogo={<IconUpload width={16} height={16} color={secondary} />}
      styleContainer={styles.button}
      onPress={() => void pick()}
    />
  );
  // The preview is half as high as the room's width less 32: a width of 392 gives 180.
  return (
    <Field ref={ref} label={label} error={message}>
      {photo?.uri ? (
        <View style={[styles.photo, { height: (width - 32) / 2 }]}>
          <FileImage
            source={{ uri: photo.uri }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
          {button(' Upload Ulang')}
        </View>
      ) : (
        <View style={[styles.empty, Boolean(message) && styles.wrong]}>
          <Text style={styles.title}>Upload Bukti Foto</Text>
          {button(' Tambah')}
          <Text style={styles.hint}>PNG, JPG, WEBP maks. 2MB</Text>
          {Boolean(description) && <Text style={styles.hint}>{description}</Text>}
        </View>
      )}
    </Field>
  );
}

const useStyles = makeStyles((c, text) => ({
  empty: { ...dashed, alignItems: 'center', gap: 8, padding: 16, borderColor: c.borderDark },
  wrong: { borderColor: c.danger },
  title: text.bold14,
  hint: { ...text.regular12, lineHeight: 18, textAlign: 'center', color: c.textInactive },
  photo: {
    overflow: 'hidden',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 8,
    borderRadius: 5,
  },
  button: { backgroundColor: c.container },
}));
