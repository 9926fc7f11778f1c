import { takeDocuments } from '../../../components/upload/takeFiles';
import { analyticsLog } from '../../../core/reporting/analytics';
import { loadGuard } from '../../../core/state/loadGuard';
import { isAnswered } from '../../../core/state/outcome';
import { filePart } from '../../../foundation/files';
import { showSnackbar } from '../../../foundation/notices';
import { hasMembers } from '../../../foundation/values';
import type { PickedDocument } from '../../../platform/files';
import type { Form } from '../../../platform/form';
import { getArea } from '../../completion/actions';
import { getNpwp, getSertel, getSertelReset, getStatus } from '../actions';
import { handInCertificate } from '../changes/certificate';
import type { SellerNpwp } from '../types';
import { NO_CERTIFICATE, type TaxScreenTools } from './state';
import { tell } from './tell';

const DAY_MS = 86_400_000;
const P12 = 'application/x-pkcs12';

type NewCertificate = typeof NO_CERTIFICATE;

/** An area reads "Jawa Barat, Kota Bandung, Coblong"; a stored town may come alone. */
function townOf({ label }: NewCertificate['city']): string {
  const parts = String(label ?? '').split(',');
  return (parts[1] ?? parts[0] ?? '').trim();
}

const formOf = (file: PickedDocument, entered: NewCertificate, npwp: SellerNpwp): Form => [
  ['filep12', filePart(file)],
  ['passphrase', entered.passphrase],
  ['signatory_type', entered.signatoryType],
  ['signer', entered.signer],
  ['signatory_position', entered.signatoryPosition],
  ['npwp_seller_phone', npwp.npwp_seller_phone],
  ['npwp_seller', npwp.npwp_seller],
  ['npwp_seller_name', npwp.npwp_seller_name],
  ['npwp_seller_address', `${npwp.npwp_seller_address ?? ''}, ${townOf(entered.city)}`],
];

/** The certificate that signs the tax invoices: the one in use, and the upload of a new one. */
export function certificate({ view, dispatch, getState, nav }: TaxScreenTools) {
  const checks = loadGuard();

  const getData = () =>
    dispatch(
      getSertel(() => {
        // The one that was known before stays when it can't be loaded again.
        const { is_active, upload_at } = getState().tax.sertel.data;
        if (is_active) {
          void dispatch(getStatus());
        } else if (upload_at) {
          const processDate = Date.parse(upload_at) + DAY_MS;
          view.set({ processDate, isLimit: Date.now() > processDate });
        }
      }),
    );

  const enter = (change: Partial<NewCertificate>) =>
    view.set({ newCertificate: { ...view.get().newCertificate, ...change } });

  function handleCloseModalUpload() {
    view.set({ modalUpload: false, uploadType: null, newCertificate: NO_CERTIFICATE, step: 1 });
  }

  /** The seller checks the tax number's data first; they must have been verified. */
  async function getNpwpDetail(uploadType: 'update' | null = null) {
    if (getState().tax.npwp.isLoading) return;
    view.set({ modalActivate: false, uploadType });
    const isAwaited = checks.begin();
    await dispatch(
      getNpwp({ buyer_id: '' }, ({ success, data, message = '' }) => {
        if (!success) return showSnackbar({ text: message });
        if (!isAwaited()) return undefined;
        if (!hasMembers(data)) return view.set({ modalVerifNpwp: true });
        if (uploadType === 'update') fillFromPresent();
        else void dispatch(getArea({}, 'init'));
        return view.set({ modalUpload: true });
      }),
    );
  }

  function fillFromPresent() {
    const { signing_location, signer, signatory_type, signatory_position } =
      getState().tax.sertel.data;
    enter({
      city: { label: signing_location ?? '', value: signing_location ?? '' },
      signer: signer ?? '',
      signatoryType: String(signatory_type ?? NO_CERTIFICATE.signatoryType),
      signatoryPosition: signatory_position ?? '',
    });
  }

  async function send() {
    const { newCertificate, isLoading } = view.get();
    const { file } = newCertificate;
    if (!file || isLoading) return;
    void analyticsLog('lanjutkan_unggah_sertel');
    view.set({ isLoading: true });
    const form = formOf(file, newCertificate, getState().tax.npwp.data);
    const outcome = await dispatch(handInCertificate(form));
    view.set({ isLoading: false });
    if (outcome.isOutdated) return;
    // The seller may have closed the sheet meanwhile and started over.
    const isOpen = view.get().newCertificate === newCertificate;
    if (isAnswered(outcome) && isOpen) handleCloseModalUpload();
    tell(outcome, 'Sertifikat elektronik berhasil diunggah');
    if (!outcome.ok) return;
    dispatch(getSertelReset());
    void getData();
  }

  return {
    getData,
    /** What opens by itself no longer does. */
    stopChecks: checks.end,
    action: {
      getData,
      getNpwpDetail,
      handleCloseModalUpload,
      goToDocuments() {
        view.set({ modalVerifNpwp: false });
        nav.navigate('document');
      },
      async selectFile() {
        const [file] = (await takeDocuments({ types: ['any'], maxMb: 5 })) ?? [];
        if (!file) return;
        if (file.type === P12) enter({ file });
        else showSnackbar({ text: 'Tipe file harus .p12' });
      },
      setFile: (file: PickedDocument | undefined) => enter({ file }),
      setPassphrase: (passphrase: string) => enter({ passphrase }),
      setCity: (city: NewCertificate['city']) => enter({ city }),
      setSignatoryType: (signatoryType: string) => enter({ signatoryType }),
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
