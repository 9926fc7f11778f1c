/*
 * Draws the sheet in which a seller uploads a tax invoice, as one of three views: the uploader,
 * the calendar or the notice of success. The hook's state picks the view, and Content and Buttons
 * read the same `modal`, so body and footer change together. While `loading` is true a spinner
 * replaces the body and the footer goes, so neither can be pressed between two views.
 */
import { ActivityIndicator } from 'react-native';
import { ImageNotif } from '../../../foundation/images';
import { makeStyles } from '../../../foundation/theme';
import { Illustration } from '../../base/Illustration';
import { ButtonHorizontal } from '../../buttons/ButtonHorizontal';
import { ButtonMain } from '../../buttons/ButtonMain';
import { Calendar } from '../../dates/Calendar';
import { MessageTexts } from '../../dialogs/MessageTexts';
import { Sheet } from '../../sheets/Sheet';
import { TaxUploader } from './TaxUploader';
import {
  useBottomSheetTaxUpload,
  type BottomSheetTaxUploadProps,
  type TaxUpload,
} from './useBottomSheetTaxUpload';

/**
 * Uploads the tax invoice of an order that the buyer has paid already. Swiped away it goes on where
 * it was at the next opening; each order has a form of its own.
 */
export function BottomSheetTaxUpload(props: BottomSheetTaxUploadProps) {
  // The key ties the state to the invoice: another number mounts a new Upload with an empty form,
  // while a mere change of `isVisible` keeps the old one.
  return <Upload key={props.invNumber} {...props} />;
}

function Upload({ isVisible, ...props }: BottomSheetTaxUploadProps) {
  // Called above the Sheet, so the form doesn't depend on whether the Sheet keeps its children
  // while hidden.
  const upload = useBottomSheetTaxUpload(props);
  const { loading, modal } = upload;
  const styles = useStyles();
  return (
    <Sheet
      visible={isVisible}
      label="Unggah Faktur Pajak"
      title={modal === 'uploader' && !loading ? 'Unggah Faktur Pajak' : undefined}
      onSwipe={props.onClose}
      onBack={props.onClose}
      footer={!loading && <Buttons {...upload} />}
    >
      {loading ? (
        <ActivityIndicator size="large" color={styles.spinner.color} style={styles.spinner} />
      ) : (
        <Content {...upload} />
      )}
    </Sheet>
  );
}

function Content(upload: TaxUpload) {
  const { modal, date, onChangeDate } = upload;
  const styles = useStyles();
  if (modal === 'uploader') return <TaxUploader {...upload} />;
  if (modal === 'calendar') {
    // An empty day from the calendar is ignored, so `date` stays a Date.
    return <Calendar isSingle startDate={date} onDateChange={(day) => day && onChangeDate(day)} />;
  }
  return (
    <>
      <Illustration source={ImageNotif} height={180} />
      <MessageTexts title="Faktur Pajak Berhasil Diunggah" titleStyle={styles.title}>
        Faktur pajak berhasil diunggah dan tanggal faktur pajak akan disimpan dan digunakan sebagai
        tanggal invoice.
      </MessageTexts>
    </>
  );
}

function Buttons(upload: TaxUpload) {
  const styles = useStyles();
  if (upload.modal === 'uploader') {
    return (
      <ButtonHorizontal
        mainContainer={styles.buttons}
        secondaryTitle="Batal"
        onPressSecondary={upload.onCancelUpload}
        primaryTitle="Simpan"
        onPressPrimary={upload.onPressSubmit}
        disabled={upload.selectedDate === '' || upload.documentSelected === undefined}
        loading={upload.isSending}
      />
    );
  }
  // What isn't the uploader has a single button: in the calendar it confirms the marked day, after
  // success it closes the sheet and empties the form.
  const [title, onPress] =
    upload.modal === 'calendar'
      ? ['Pilih Tanggal', upload.onSelectDate]
      : ['Selesai', upload.onPressDone];
  return <ButtonMain title={title} onPress={onPress} customStylesBtn={styles.button} />;
}

const useStyles = makeStyles((c) => ({
  spinner: { marginVertical: 80, color: c.secondaryLight },
  title: { marginVertical: 12 },
  buttons: { flex: 1 },
  button: { backgroundColor: c.secondaryLight },
}));
