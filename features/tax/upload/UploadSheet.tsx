import { ModalTaxInvoice } from '../../../components/tax/ModalTaxInvoice';
import { useViewStore } from '../../../core/state/viewStore';
import { Questions } from '../activation/Questions';
import type { TaxInvoice } from '../screen/useTaxInvoice';
import { CertificateForm } from './CertificateForm';
import { NpwpReview } from './NpwpReview';

/** A new certificate: first the tax number that it must belong to, then its file and who signs. */
export function UploadSheet({ action, view }: TaxInvoice) {
  const isOpen = useViewStore(view, ({ modalUpload }) => modalUpload);
  const isForm = useViewStore(view, ({ step }) => step === 2);
  const isSending = useViewStore(view, ({ isLoading }) => isLoading);
  const isComplete = useViewStore(view, ({ newCertificate }) => {
    const { file, passphrase, city, signer, signatoryPosition } = newCertificate;
    return [file, passphrase, city.value, signer, signatoryPosition].every(Boolean);
  });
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
