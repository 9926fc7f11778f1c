import { loadGuard } from '../../../core/state/loadGuard';
import { showSnackbar } from '../../../foundation/notices';
import { hasMembers } from '../../../foundation/values';
import { getArea } from '../../completion/actions';
import { getNpwp, getSertel, getStatus } from '../actions';
import { newCertificate } from './newCertificate';
import type { TaxScreenTools } from './state';

const DAY_MS = 86_400_000;

/** The certificate that signs the tax invoices: the one in use, and the way to a new one. */
export function certificate({ view, dispatch, getState, nav }: TaxScreenTools) {
  const checks = loadGuard();
  const upload = newCertificate({ view, dispatch, getState }, () => void getData());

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
        else void dispatch(getArea({}, 'init'));
        return view.set({ modalUpload: true });
      }),
    );
  }

  return {
    getData,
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
    },
  };
}
