/*
 * Shows picked documents as rows, each with a mark that removes it, and under them a button that
 * asks for more. It keeps no state: both presses go to the caller, which owns the list and passes
 * the changed one back as data.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconDocument, IconFile } from '../../foundation/icons';
import { boxed, makeStyles, useColors } from '../../foundation/theme';
import type { PickedDocument } from '../../platform/files/files';
import { RemoveMark } from '../upload/RemoveMark';
import { UploadButton } from '../upload/UploadButton';

type FormUploadFileJasaProps = {
  data: readonly PickedDocument[];
  /** The caller opens its picker. */
  onPress?: () => void;
  /**
   * Gets the row's position in data, so the caller has to remove by that same order. When left
   * out, the mark still shows and a press on it does nothing.
   */
  deleteFile?: (index: number) => void;
  /** Replaces the upload button's look. */
  customStyles?: StyleProp<ViewStyle>;
};

/** Any number of documents, by their names. */
export function FormUploadFileJasa(props: FormUploadFileJasaProps) {
  const { data, onPress, deleteFile, customStyles } = props;
  const colors = useColors();
  const styles = useStyles();
  // The key joins position and uri, so a document picked twice still gives two different keys.
  return (
    <View style={styles.list}>
      {data.map(({ uri, name }, index) => (
        <View key={`${index} ${uri}`} style={styles.file}>
          <IconDocument width={20} height={20} />
          <Text style={styles.name}>{name}</Text>
          <RemoveMark label={`Hapus ${name}`} onPress={() => deleteFile?.(index)} />
        </View>
      ))}
      <UploadButton
        text="Klik untuk upload dokumen"
        icon={<IconFile color={colors.textPlaceholder} />}
        onPress={onPress}
        style={customStyles}
      />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  list: { gap: 8 },
  file: { ...boxed, paddingVertical: 8, backgroundColor: c.containerInactive },
  name: { ...text.regular12, flex: 1 },
}));
