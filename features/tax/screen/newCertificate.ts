/*
 * Gathers a certificate file and its details in the view's `newCertificate`, then sends them as
 * one form with the tax number's data from the store. In step 1 the upload button only leads to
 * step 2; pressed there, it sends. Each change replaces the entry object, so comparing objects
 * after the reply tells whether the sheet still holds what was sent. A stored upload triggers
 * `onSent` even when the sheet has moved on.
 */
import { takeDocuments } from '../../../components/upload/takeFiles';
import { analyticsLog } from '../../../core/reporting/analytics';
import { filePart } from '../../../foundation/files';
import { showSnackbar } from '../../../foundation/notices';
import { tidy } from '../../../foundation/text';
import type { PickedDocument } from '../../../platform/files/files';
import type { Form } from '../../../platform/files/form';
import { handInCertificate } from '../changes/certificate';
import type { SellerNpwp } from '../types';
import { showOutcome } from './showOutcome';
import { NO_CERTIFICATE, type TaxScreenTools } from './state';

const P12 = 'application/x-pkcs12';

type NewCertificate = typeof NO_CERTIFICATE;

/** An area reads "Jawa Barat, Kota Bandung, Coblong"; a stored town may come alone. */
function townOf({ label }: NewCertificate['city']): string {
  const parts = String(label ?? '').split(',');
  // "Jawa Barat, Kota Bandung, Coblong" gives its second part, trimmed to "Kota Bandung"; a text
  // without a comma has no second part and is returned whole.
  return (parts[1] ?? parts[0] ?? '').trim();
}

const formOf = (file: PickedDocument, entered: NewCertificate, npwp: SellerNpwp): Form => [
  ['filep12', filePart(file)],
  ['passphrase', entered.passphrase],
  ['signatory_type', entered.signatoryType],
  ['signer', tidy(entered.signer)],
  ['signatory_position', tidy(entered.signatoryPosition)],
  ['npwp_seller_phone', npwp.npwp_seller_phone],
  ['npwp_seller', npwp.npwp_seller],
  ['npwp_seller_name', npwp.npwp_seller_name],
  ['npwp_seller_address', `${npwp.npwp_seller_address ?? ''}, ${townOf(entered.city)}`],
];

/** The sheet in which the seller uploads a certificate. `onSent` follows when it is stored. */
export function newCertificate(
  { view, dispatch, getState }: Omit<TaxScreenTools, 'nav'>,
  onSent: () => void,
) {
  // Builds a new object instead of changing the old one: `send` relies on that, and
  // `NO_CERTIFICATE` is a shared constant.
  const enter = (change: Partial<NewCertificate>) =>
    view.set({ newCertificate: { ...view.get().newCertificate, ...change } });

  function handleCloseModalUpload() {
    view.set({ modalUpload: false, uploadType: null, newCertificate: NO_CERTIFICATE, step: 1 });
  }

  async function send() {
    const { newCertificate: entered, isLoading } = view.get();
    const { file } = entered;
    // `isLoading` is set before the first await, so a second press during the upload stops here.
    if (!file || isLoading) return;
    void analyticsLog('lanjutkan_unggah_sertel');
    view.set({ isLoading: true });
    const form = formOf(file, entered, getState().tax.npwp.data);
    const outcome = await dispatch(handInCertificate(form));
    view.set({ isLoading: false });
    // Loading has already been cleared, so the button works again even though nothing else follows
    // an outdated outcome.
    if (outcome.end === 'outdated') return;
    // The seller may have closed the sheet meanwhile and started over.
    const isOpen = view.get().newCertificate === entered;
    // What was refused can be corrected.
    if (outcome.ok && isOpen) handleCloseModalUpload();
    showOutcome(outcome, 'Sertifikat elektronik berhasil diunggah');
    if (outcome.ok) onSent();
  }

  return {
    /** Starts with what the certificate in use says; its file and passphrase are asked for again. */
    fillFromPresent() {
      const { signing_location, signer, signatory_type, signatory_position } =
        getState().tax.sertel.data;
      // The stored town serves as both label and value, and `enter` keeps the fields not named
      // here.
      enter({
        city: { label: signing_location ?? '', value: signing_location ?? '' },
        signer: signer ?? '',
        signatoryType: String(signatory_type ?? NO_CERTIFICATE.signatoryType),
        signatoryPosition: signatory_position ?? '',
      });
    },
    action: {
      handleCloseModalUpload,
      async selectFile() {
        // A picker that returns nothing leaves `file` undefined, and the earlier choice stays.
        const [file] = (await takeDocuments({ types: ['any'], maxMb: 5 })) ?? [];
        if (!file) return;
        if (file.type === P12) enter({ file });
        else showSnackbar({ text: 'Tipe file harus .p12' });
      },
      setFile: (file: PickedDocument | undefined) => enter({ file }),
      setPassphrase: (passphrase: string) => enter({ passphrase }),
      setCity: (city: NewCertificate['city']) => enter({ city }),
      setSignatoryType: (signatoryType: string) => enter({ signatoryType }),
      // Capitals are applied while typing, so the form shows what will be sent.
      setSigner: (signer: string) => enter({ signer: signer.toUpperCase() }),
      setSignatoryPosition: (signatoryPosition: string) => enter({ signatoryPosition }),
      stepBack: () => view.set({ step: 1 }),
      handleUploadCertificate() {
        if (view.get().step === 1) view.set({ step: 2 });
        else void send();
      },
    },
  };
}
