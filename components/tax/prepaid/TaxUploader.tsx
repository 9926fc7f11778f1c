/*
 * Lays out the first view of the upload: an explanation with a link, the box for the PDF and the
 * field for the date. It keeps no state; presses go to the functions of `upload`, whose new values
 * come back as props. The date field only opens the calendar, and a day appears here after it was
 * confirmed there.
 */
import { Text, View } from 'react-native';
import { IconCalendar } from '../../../foundation/icons';
import { goToDjpOnline } from '../../../foundation/outsideLinks';
import { makeStyles, outlined, row } from '../../../foundation/theme';
import { Press } from '../../base/Press';
import { TextLink } from '../../base/TextLink';
import { PdfBox } from '../../upload/PdfBox';
import type { TaxUpload } from './useBottomSheetTaxUpload';

/** Asks for the document and shows the day that was confirmed. */
export function TaxUploader(upload: TaxUpload) {
  const { documentName, selectedDate } = upload;
  const styles = useStyles();
  // Decides what a press on the box does: without a document it opens the picker, with one it
  // opens that document. To choose another, the seller removes the first.
  const hasDocument = documentName !== undefined;
  return (
    <View style={styles.content}>
      <Text style={styles.text}>
        Faktur pajak akan diunggah dan tanggal faktur pajak akan disimpan dan digunakan sebagai
        tanggal invoice. Generate faktur pajak Anda{' '}
        <TextLink style={styles.link} onPress={goToDjpOnline}>
          disini
        </TextLink>
      </Text>
      <PdfBox
        name={documentName}
        hint="Maks ukuran file 10 MB (hanya pdf)"
        onPress={hasDocument ? upload.viewDocumentSelected : () => void upload.pickDocument()}
        onRemove={upload.clearDocument}
      />
      <Text style={styles.label}>Tanggal Faktur Pajak</Text>
      <Press style={styles.date} onPress={upload.onOpenCalendar}>
        <Text style={[styles.day, selectedDate === '' && styles.placeholder]}>
          {selectedDate || 'Pilih tanggal faktur pajak'}
        </Text>
        <IconCalendar />
      </Press>
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  content: { gap: 12 },
  text: { ...text.regular14, lineHeight: 21 },
  link: { color: c.secondaryLight },
  label: text.bold14,
  date: { ...row, ...outlined(c), minHeight: 46, paddingHorizontal: 12, borderRadius: 5 },
  day: { ...text.regular14, flex: 1 },
  placeholder: { color: c.textPlaceholder },
}));
