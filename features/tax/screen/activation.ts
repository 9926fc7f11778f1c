import { showToastAlert } from '../../../components/notices/ToastAlert';
import { analyticsLog } from '../../../core/reporting/analytics';
import { showSnackbar } from '../../../foundation/notices';
import { contactWhatsappCustomText } from '../../../foundation/outsideLinks';
import { deactivateEfaktur, getSertelReset } from '../actions';
import type { TaxScreenTools } from './state';

const REQUEST = 'Halo Admin, saya ingin melakukan pencabutan berkas PJAP fitur eFaktur Otomatis.';

/** Switches e-Faktur off and on, and withdraws the seller's records. `reload` loads what is left. */
export function activation({ view, dispatch }: TaxScreenTools, reload: () => unknown) {
  return {
    /** False switches off, true withdraws the records as well; without it e-Faktur is on again. */
    handleDeactivate: (revoke_data?: boolean) =>
      dispatch(
        deactivateEfaktur(revoke_data === undefined ? {} : { revoke_data }, (report) => {
          const { success, message = '' } = report;
          if (!success) return showSnackbar({ text: message });
          dispatch(getSertelReset());
          reload();
          view.set({ modalDeactivate: false });
          if (!revoke_data) return showToastAlert({ success, message });
          void analyticsLog('cabut_berkas_efaktur');
          view.set({ modalRevokeData: false });
          return contactWhatsappCustomText(REQUEST);
        }),
      ),
    askDeactivate() {
      void analyticsLog('deaktivasi_efaktur');
      view.set({ modalDeactivate: true });
    },
  };
}
