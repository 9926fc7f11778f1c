/*
 * Lists every financing document from the constant list in a sheet, each with a green check. It
 * compares nothing with the seller's own documents, so the parent has to open it only once all of
 * them are given.
 */
import { Text, View } from 'react-native';
import { documentFinancing } from '../../foundation/constants/dashboard';
import { IconCheckCircleGreen } from '../../foundation/icons';
import { makeStyles, row } from '../../foundation/theme';
import { ButtonMain } from '../buttons/ButtonMain';
import { Sheet } from '../sheets/Sheet';

/**
 * The parent owns the visibility: the gesture and the button both call `onClose`, and the sheet
 * stays until `isVisible` turns false.
 */
type ModalDocumentCompleteProps = { isVisible: boolean; onClose: () => void };

/** The documents for which financers ask, all of them given. */
export function ModalDocumentComplete({ isVisible, onClose }: ModalDocumentCompleteProps) {
  const styles = useStyles();
  return (
    <Sheet
      visible={isVisible}
      title="Data Dokumen"
      onGesture={onClose}
      footer={<ButtonMain title="Tutup" onPress={onClose} />}
    >
      {documentFinancing.map(({ id, name }) => (
        <View key={id} style={styles.row}>
          <IconCheckCircleGreen width={20} height={20} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </Sheet>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { ...row, gap: 8, paddingVertical: 8 },
  name: { ...text.regular14, flex: 1 },
}));
