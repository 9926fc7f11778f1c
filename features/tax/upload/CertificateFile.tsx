/*
 * Shows either the picked certificate file, with a button that clears it, or a box that starts the
 * picking. It keeps no state: both presses go to `action`, and the outcome comes back through the
 * `file` prop, which decides between the two views.
 */
import { View } from 'react-native';
import { Press } from '../../../components/base/Press';
import { bytesToSize } from '../../../foundation/files';
import { IconCertificate, IconCloseX, IconDocument } from '../../../foundation/icons';
import { centred, makeStyles, row } from '../../../foundation/theme';
import { VornaText } from '../../../kit';
import type { PickedDocument } from '../../../platform/files/files';
import type { TaxInvoice } from '../screen/useTaxInvoice';

/**
 * The parent reads `file` from the view store and passes it down; undefined means that nothing is
 * picked.
 */
type CertificateFileProps = Pick<TaxInvoice, 'action'> & { file: PickedDocument | undefined };

/**
 * A picked file that reports no size is shown with the text for 0 bytes.
 */
export function CertificateFile({ file, action }: CertificateFileProps) {
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      {file ? (
        <View style={styles.file}>
          <IconCertificate width={24} height={24} />
          <View style={styles.name}>
            <VornaText variant="BodySmallSemibold" numberOfLines={2}>
              {file.name}
            </VornaText>
            <VornaText variant="CaptionLargeRegular">{bytesToSize(file.size ?? 0)}</VornaText>
          </View>
          <Press isSmall aria-label="Hapus berkas" onPress={() => action.setFile(undefined)}>
            <IconCloseX width={20} height={20} />
          </Press>
        </View>
      ) : (
        <Press style={styles.box} onPress={() => void action.selectFile()}>
          <IconDocument width={24} height={24} />
          <VornaText variant="BodySmallRegular">Klik untuk unggah dokumen</VornaText>
        </Press>
      )}
      <VornaText variant="CaptionLargeRegular">Pastikan format .p12</VornaText>
    </View>
  );
}

/**
 * `file` and `box` share a minimum height of 72, so the panel hardly moves when a file is picked
 * or removed.
 */
const useStyles = makeStyles((c) => ({
  panel: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: c.background },
  file: {
    ...row,
    gap: 12,
    minHeight: 72,
    padding: 12,
    borderRadius: 8,
    backgroundColor: c.container,
  },
  name: { flex: 1 },
  box: {
    ...centred,
    gap: 4,
    minHeight: 72,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: c.borderDark,
  },
}));
