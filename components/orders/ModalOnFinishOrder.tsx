/*
 * Lays out the form that finishes a service order: a note, the list of documents, and buttons to
 * cancel or send. It holds no state and checks nothing itself. Each change goes up through a
 * callback and comes back as a prop, and sending is left wholly to the parent.
 */
import { Text, View } from 'react-native';
import { makeStyles } from '../../foundation/theme';
import type { PickedDocument } from '../../platform/files/files';
import { ButtonMain } from '../buttons/ButtonMain';
import { Field } from '../fields/Field';
import { FormMain } from '../fields/FormMain';
import { Sheet } from '../sheets/Sheet';
import { FormUploadFileJasa } from './FormUploadFileJasa';

type ModalOnFinishOrderProps = {
  visible: boolean;
  onClose: () => void;
  notes: string;
  /**
   * Receives the text of each change; the field shows it only once the parent passes it back as
   * notes.
   */
  setNotes: (text: string) => void;
  selectFile: () => void;
  selectedFile: readonly PickedDocument[];
  /**
   * The index is the position in selectedFile, handed on unchanged by the list of documents.
   */
  deleteFile: (index: number) => void;
  onSendApproval: () => void;
  /**
   * Blocks the send button alone. Whether the note and the documents suffice is for the parent to
   * decide.
   */
  disabled?: boolean;
  /**
   * Shows on the send button only: cancel and the sheet's own closing still call onClose
   * meanwhile.
   */
  isLoading?: boolean;
};

/** Finishes a service order with a note and documents. The parent keeps both. */
export function ModalOnFinishOrder(props: ModalOnFinishOrderProps) {
  const { visible, onClose, disabled, isLoading } = props;
  const styles = useStyles();
  // The formats and the size in the hint are only text here; the picking itself happens in the
  // parent's selectFile.
  return (
    <Sheet
      visible={visible}
      title="Selesaikan Pekerjaan"
      onClose={onClose}
      footer={
        <>
          <ButtonMain inverse title="Batal" onPress={onClose} />
          <ButtonMain
            title="Kirim"
            disabled={disabled}
            isLoad={isLoading}
            onPress={props.onSendApproval}
          />
        </>
      }
    >
      <View style={styles.form}>
        <FormMain
          label="Catatan"
          hasSymbol
          required
          textarea
          placeholder="ketik catatan disini..."
          value={props.notes}
          onChangeText={props.setNotes}
        />
        <Field label="Upload Dokumen" tags={['Wajib']}>
          <FormUploadFileJasa
            data={props.selectedFile}
            onPress={props.selectFile}
            deleteFile={props.deleteFile}
          />
        </Field>
        <Text style={styles.hint}>
          Anda dapat melampirkan brosur, portofolio atau dokumen lainnya. Format .doc/.pdf/.JPG/.PNG
          (maksimal 10 MB)
        </Text>
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((c, text) => ({
  form: { gap: 16 },
  hint: { ...text.regular12, lineHeight: 18, color: c.textAshen },
}));
