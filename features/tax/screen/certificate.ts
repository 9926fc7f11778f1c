import { analyticsLog } from '../../../core/reporting/analytics';
import { loadGuard } from '../../../core/state/loadGuard';
import { tellFailure } from '../../../core/state/makeSure';
import { showSnackbar } from '../../../foundation/notices';
import { contactWhatsappCustomText } from '../../../foundation/outsideLinks';
import { hasMembers } from '../../../foundation/values';
import { getArea } from '../../completion/actions';
import { getNpwp, getSertel, getSertelReset, getStatus } from '../actions';
import { switchEfaktur } from '../changes/certificate';
import { newCertificate } from './newCertificate';
import { showOutcome } from './showOutcome';
import type { TaxScreenTools } from './state';

const DAY_MS = 86_400_000;
const REQUEST = 'Halo Admin, saya ingin melakukan pencabutan berkas PJAP fitur eFaktur Otomatis.';

/** The certificate that signs the tax invoices: the one in use, and the way to a new one. */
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

  /** The certificate has changed: the one known before no longer counts. */
  function loadChanged() {
    dispatch(getSertelReset());
    void getData();
  }
  const upload = newCertificate({ view, dispatch, getState }, loadChanged);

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
        if (uploadType === 'update') upload.fillFromPresent();
        void dispatch(getArea({}, 'init'));
        return view.set({ modalUpload: true });
      }),
    );
  }

  return {
    /** What opens by itself no longer does. */
    stopChecks: checks.end,
    action: {
      ...upload.action,
      getData,
      getNpwpDetail,
      goToDocuments() {
        view.set({ modalVerifNpwp: false });
        nav.navigate('document');
      },
      /** False switches off, true withdraws the records as well; without it e-Faktur is on again. */
      async handleDeactivate(revoke_data?: boolean) {
        const outcome = await dispatch(switchEfaktur(revoke_data));
        tellFailure(outcome);
        if (!outcome.ok) return;
        loadChanged();
        view.set({ modalDeactivate: false });
        if (!revoke_data) {
          const done = revoke_data === undefined ? 'E-faktur aktif' : 'E-faktur dinonaktifkan';
          return showOutcome(outcome, outcome.reply.data?.message ?? done);
        }
        void analyticsLog('cabut_berkas_efaktur');
        view.set({ modalRevokeData: false });
        if (!outcome.isAway) contactWhatsappCustomText(REQUEST);
      },
    },
  };
}
