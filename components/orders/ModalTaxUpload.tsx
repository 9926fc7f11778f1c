/*
 * Shows a dialog in which the seller picks one tax invoice file, removes it again, or saves. The
 * chosen file lives in the parent: a pick goes out through `setFile`, comes back as `file`, and
 * only then changes what is drawn. The box holds either the file's name with a remove button or
 * the link that opens the picker, so a file has to be removed before another is picked. Whatever
 * the parent passes as `children`, its date field, sits below the box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { goToDjpOnline } from '../../foundation/outsideLinks';
import { row } from '../../foundation/theme';
import { colors, icon, VornaAnchorText, VornaIcon, VornaModal, VornaText } from '../../kit';
import type { PickedDocument } from '../../platform/files/files';
import { Press } from '../base/Press';
import { Field } from '../fields/Field';
import { takeDocuments } from '../upload/takeFiles';

/** What the picker gave; '' for none. */
type TaxFile = PickedDocument[] | '';

type ModalTaxUploadProps = {
  visible: boolean;
  handleClose: () => void;
  file: TaxFile;
  setFile: (file: TaxFile) => void;
  handleSave: () => void;
  /** The file is on its way. */
  isLoading?: boolean;
  /** Then only a PDF will do. */
  isPrepaid?: boolean;
  /** The parent's field for its date. */
  children: ReactNode;
};

/** Asks for an order's tax invoice and its date. The parent keeps both and sends them. */
export function ModalTaxUpload(props: ModalTaxUploadProps) {
  const { visible, handleClose, file, setFile, isPrepaid = false } = props;
  // Both '' and an empty array leave `chosen` undefined, which brings back the picker link and
  // disables "Simpan". Of several documents only the first one's name is shown, though the parent
  // holds the whole array.
  const [chosen] = file || [];
  const pick = async () => {
    // The limits are handed to the picker, so nothing here checks type or size again. A prepaid
    // order narrows the types to PDF; otherwise images pass too.
    const picked = await takeDocuments({
      types: isPrepaid ? ['pdf'] : ['pdf', 'images'],
      maxMb: 5,
    });
    // A pick that yields nothing leaves the parent's value untouched, so `setFile` gets '' only
    // from the remove button.
    if (picked) setFile(picked);
  };
  return (
    <VornaModal
      visible={visible}
      onRequestClose={handleClose}
      title="Unggah Faktur Pajak"
      secondaryButton={{ color: 'primary', label: 'Batal', onPress: handleClose }}
      primaryButton={{
        label: 'Simpan',
        disable: !chosen,
        isLoading: props.isLoading,
        onPress: props.handleSave,
      }}
    >
      <View style={styles.content}>
        <VornaText variant="BodySmallRegular">
          Faktur pajak akan diunggah dan tanggal faktur pajak akan disimpan dan digunakan sebagai
          tanggal invoice. Generate faktur pajak Anda{' '}
          <VornaText
            role="link"
            variant="BodySmallSemibold"
            style={{ color: colors.primary500 }}
            onPress={goToDjpOnline}
          >
            disini
          </VornaText>
        </VornaText>
        <Field label="Pilih Berkas Faktur">
          <View style={[styles.box, styles.dashed]}>
            {chosen ? (
              <>
                <VornaText variant="CaptionLargeSemibold" style={styles.name}>
                  {chosen.name}
                </VornaText>
                <Press isSmall onPress={() => setFile('')} aria-label="Hapus berkas">
                  <VornaIcon icon={icon.Close} size={16} color={colors.tertiary500} />
                </Press>
              </>
            ) : (
              <VornaAnchorText
                size="sm"
                label="Pilih Berkas"
                iconLeft={icon.StdExport}
                onPress={() => void pick()}
              />
            )}
          </View>
        </Field>
        {props.children}
      </View>
    </VornaModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16 },
  box: {
    ...row,
    gap: 8,
    minHeight: 44,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderDark,
  },
  dashed: { borderStyle: 'dashed' },
  name: { flex: 1 },
});
