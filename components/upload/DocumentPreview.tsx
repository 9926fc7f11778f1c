/*
 * Shows a picked document in the way its type allows: a PDF as a row with its name, an eye to open
 * it and a mark to remove it, a video in a player, the rest as a picture. The type is asked first,
 * so a PDF stays a row even if `isVideo` is true. Pictures and videos also hand their size to
 * SizeError, which the row doesn't. The eye goes through show, which opens the file on a page of
 * the app or outside it.
 */
import { Text, View } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { fileUrl } from '../../foundation/files';
import { IconEye, IconPdf } from '../../foundation/icons';
import { boxed, centred, dashed, makeStyles, row, useRoom } from '../../foundation/theme';
import { noop } from '../../foundation/values';
import { files, type PickedDocument } from '../../platform/files/files';
import { isWebAddress } from '../../platform/web/WebView.types';
import { FileImage } from '../base/FileImage';
import { Press } from '../base/Press';
import { VideoPreview } from '../media/VideoPreview';
import { RemoveMark } from './RemoveMark';
import { SizeError } from './UploadError';

type DocumentPreviewProps = {
  document: PickedDocument;
  isVideo: boolean;
  onPress?: () => void;
  /**
   * Reached from the row of a PDF alone; pictures and videos draw no mark here.
   */
  onDelete?: () => void;
};

/** A file of the document picker: a PDF as a row, any other as it looks. */
export function DocumentPreview({ document, isVideo, onPress, onDelete }: DocumentPreviewProps) {
  // The copy is preferred for display; where it is undefined the picked address serves.
  const { type, size, uri, fileCopyUri = uri } = document;
  const styles = useStyles();
  // Leaves room at the sides of the picture: a window 390 wide gives 300.
  const width = useRoom().width - 90;
  if (type === 'application/pdf') {
    return <PdfRow document={document} onPress={onPress} onDelete={onDelete} />;
  }
  return (
    <>
      {isVideo ? (
        <VideoPreview uri={fileCopyUri} />
      ) : (
        <Press style={styles.frame} onPress={onPress} aria-label="Ganti gambar">
          <FileImage
            source={{ uri: fileCopyUri }}
            resizeMode="contain"
            style={[styles.picture, { width }]}
          />
        </Press>
      )}
      <SizeError bytes={size} isVideo={isVideo} />
    </>
  );
}

/** Files of the device and of the app's own site. Any other address may be one that runs code. */
const ON_DEVICE = /^(\/|(blob|kept|file|content):)/i;

function show(uri: string) {
  // Both tests look at the address that fileUrl gives, while openExternal gets the `uri` as it was
  // picked. What passes neither is not opened.
  const address = fileUrl(uri);
  if (isWebAddress(address)) nav.navigate('previewDocument', { link: address });
  // A phone without a viewer for the file shows nothing.
  else if (ON_DEVICE.test(address)) files.openExternal(uri).catch(noop);
}

function PdfRow({ document, onPress, onDelete }: Omit<DocumentPreviewProps, 'isVideo'>) {
  const { name, uri } = document;
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Press style={styles.file} onPress={onPress} aria-label={name}>
        <IconPdf />
        <Text style={styles.name}>{name.length > 28 ? `${name.slice(0, 32)}...` : name}</Text>
      </Press>
      <Press style={styles.eye} onPress={() => show(uri)} aria-label="Lihat file">
        <IconEye />
      </Press>
      <RemoveMark label="Hapus file" onPress={onDelete} />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  frame: { ...dashed, alignItems: 'center', padding: 8, borderColor: c.borderDark },
  picture: { maxWidth: '100%', height: 200 },
  row: { ...boxed, gap: 4, minHeight: 56, backgroundColor: c.card },
  file: { ...row, flex: 1, gap: 8, minHeight: 44 },
  name: { ...text.regular12, flexShrink: 1 },
  eye: { ...centred, width: 40, height: 40 },
}));
