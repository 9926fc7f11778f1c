/*
 * Leads through a certificate upload in one modal with two pages: a review of the tax number data
 * from the app state, then the form. Page, visibility, loading and entries are read from the view
 * store, and the buttons change them through `action`. The main button calls
 * `handleUploadCertificate` on both pages, so that handler has to tell moving on from sending.
 */
import { View } from 'react-native';
import { FileImage } from '../../../components/base/FileImage';
import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useAppSelector } from '../../../core/state/appState';
import { useViewStore } from '../../../core/state/viewStore';
import { IconPdf } from '../../../foundation/icons';
import { formatNpwp } from '../../../foundation/numbers';
import { makeStyles, row } from '../../../foundation/theme';
import { VornaAlert, VornaText } from '../../../kit';
import { Questions } from '../activation/Questions';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import type { SellerNpwp } from '../types';
import { CertificateForm } from './CertificateForm';

/** A new certificate: first the tax number that it must belong to, then its file and who signs. */
export function UploadSheet({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalUpload }) => modalUpload);
  // Any step other than 2 shows the review.
  const isForm = useViewStore(view, ({ step }) => step === 2);
  const isSending = useViewStore(view, ({ isLoading }) => isLoading);
  // `city` is tested by its `value`, because the object itself would count as filled even with
  // nothing chosen. With all entries made but an empty position the result is false, and 'Simpan'
  // stays disabled. Reducing the list to a boolean here gives the sheet a value that changes only
  // when completeness does.
  const isComplete = useViewStore(view, ({ newCertificate }) => {
    const { file, passphrase, city, signer, signatoryPosition } = newCertificate;
    return [file, passphrase, city.value, signer, signatoryPosition].every(Boolean);
  });
  // Completeness blocks the main button on the form alone; the review can be left without any
  // entry.
  return (
    <ModalTaxInvoice
      visible={isOpen}
      title={isForm ? 'Unggah Sertifikat Elektronik' : 'Nomor Peserta Wajib Pajak'}
      onClose={action.handleCloseModalUpload}
      button={isForm ? { title: 'Sebelumnya', onPress: action.stepBack } : undefined}
      secondButton={{
        title: isForm ? 'Simpan' : 'Lanjutkan',
        disabled: isForm && !isComplete,
        onPress: action.handleUploadCertificate,
      }}
      isLoading={isSending}
    >
      {isForm ? <CertificateForm action={action} view={view} /> : <NpwpReview />}
      <Questions action={action} view={view} isInUpload />
    </ModalTaxInvoice>
  );
}

/** The newer numbers have 16 digits, and no dots. */
const written = (number = '') => (/^\d{16}$/.test(number) ? number : formatNpwp(number));

/** What the tax service knows of the seller. The invoices will say the same. */
function NpwpReview() {
  const styles = useStyles();
  const npwp = useAppSelector(({ tax }) => tax.npwp.data);
  // `written` passes a number of exactly 16 digits through unchanged; one of 15 digits, or an
  // empty text in place of an undefined number, goes to `formatNpwp`.
  const facts = [
    ['Nama Wajib Pajak', npwp.npwp_seller_name],
    ['Nomor NPWP', written(npwp.npwp_seller)],
    ['Alamat', npwp.npwp_seller_address],
  ] as const;
  return (
    <View style={styles.page}>
      <VornaAlert
        title="Pastikan data NPWP dan Sertifikat Elektronik sama"
        description="Informasi data berikut akan digunakan dalam pembuatan dokumen faktur pajak. Kesalahan input data, merupakan tanggung jawab Wajib Pajak."
      />
      <NpwpFile npwp={npwp} />
      {facts.map(([label, value]) => (
        <View key={label} style={styles.fact}>
          <VornaText variant="BodySmallRegular" style={styles.half}>
            {label}
          </VornaText>
          <VornaText variant="BodySmallSemibold" style={styles.half}>
            {value || '-'}
          </VornaText>
        </View>
      ))}
    </View>
  );
}

function NpwpFile({ npwp }: { npwp: SellerNpwp }) {
  const styles = useStyles();
  // A PDF is represented by its icon and name, since the image view below is used for pictures
  // only.
  if (npwp.fileType === 'PDF') {
    return (
      <View style={styles.file}>
        <IconPdf />
        <VornaText variant="BodySmallRegular" style={styles.half}>
          {npwp.fileName}
        </VornaText>
      </View>
    );
  }
  // An empty type, or none because no data has been loaded, shows no file at all; the facts
  // beneath still appear.
  if (npwp.fileType !== 'Image') return null;
  return (
    <View style={styles.panel}>
      <FileImage
        source={{ uri: npwp.npwp_seller_img }}
        resizeMode="contain"
        aria-label="Foto NPWP"
        style={styles.picture}
      />
    </View>
  );
}

/**
 * `card` and `row` are spread first, so that the `gap` and `padding` written after them win.
 */
const useStyles = makeStyles((c, _text, card) => ({
  page: { gap: 16 },
  file: { ...card, ...row, gap: 12, padding: 12 },
  panel: { alignItems: 'center', padding: 12, borderRadius: 8, backgroundColor: c.background },
  picture: { width: '100%', height: 160 },
  fact: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
}));
