/*
 * Draws one tax document as a title with icon buttons, and lets the presence of its file decide
 * which buttons appear. Without a file there is just the upload; with one there is the preview,
 * plus revising and deleting where the parent passes a handler. The parent thus controls
 * permissions by leaving handlers out, while previewing is handled here.
 */
import { Text, View } from 'react-native';
import { ButtonIcon } from '../../../../../components/buttons/ButtonIcon';
import { useNav } from '../../../../../core/navigation/navigation';
import { analyticsLog } from '../../../../../core/reporting/analytics';
import {
  IconDelete,
  IconDocument,
  IconEdit,
  IconEye,
  IconUpload,
} from '../../../../../foundation/icons';
import { makeStyles, row, useColors } from '../../../../../foundation/theme';
import type { TaxDocumentKind } from '../../../../../services/types/order';

type TaxDocumentProps = {
  title: string;
  kind: TaxDocumentKind;
  /** Its address without a scheme; it is uploaded while there is none. */
  file?: string;
  onUpload: () => void;
  /** Each has its icon. */
  onRevise?: () => void;
  onDelete?: () => void;
};

export function TaxDocument(props: TaxDocumentProps) {
  const { title, kind, file, onUpload, onRevise, onDelete } = props;
  const nav = useNav();
  const { secondary, danger } = useColors();
  const styles = useStyles();
  // Reads the file only when pressed, and the button for it is drawn only while there is a file;
  // otherwise the link would end in "undefined". The kind becomes part of the event, so "pph21"
  // logs "detail_transaksi_lihat_pph21".
  const show = () => {
    nav.navigate('previewDocument', { link: `https://${file}` });
    analyticsLog(`detail_transaksi_lihat_${kind}`);
  };
  // The icon has no text beside it, so the label joins action and title, as in "Lihat" plus the
  // row's title, to tell equal icons of different rows apart.
  const button = (name: string, Icon: typeof IconEye, onPress: () => void, color = secondary) => (
    <ButtonIcon
      icon={<Icon width={18} height={18} color={color} />}
      label={`${name} ${title}`}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.row}>
      <IconDocument width={20} height={20} />
      <Text style={styles.title}>{title}</Text>
      {!file && button('Unggah', IconUpload, onUpload)}
      {file && button('Lihat', IconEye, show)}
      {file && onRevise && button('Revisi', IconEdit, onRevise)}
      {file && onDelete && button('Hapus', IconDelete, onDelete, danger)}
    </View>
  );
}

const useStyles = makeStyles((_, text) => ({
  row: { ...row, gap: 20, minHeight: 32 },
  title: { ...text.regular12, flex: 1, marginLeft: -12, lineHeight: 18 },
}));
