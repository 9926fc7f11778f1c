import { analyticsLog } from '../../../core/reporting/analytics';
import { tellFailure } from '../../../core/state/makeSure';
import { contactWhatsappCustomText } from '../../../foundation/outsideLinks';
import { getSertelReset } from '../actions';
import { switchEfaktur } from '../changes/certificate';
import { showOutcome } from './showOutcome';
import type { TaxScreenTools } from './state';

const REQUEST = 'Halo Admin, saya ingin melakukan pencabutan berkas PJAP fitur eFaktur Otomatis.';

/** Switches e-Faktur off and on, and withdraws the seller's records. `reload` loads what is left. */
export function activation({ view, dispatch }: TaxScreenTools, reload: () => unknown) {
  return {
    /** False switches off, true withdraws the records as well; without it e-Faktur is on again. */
    async handleDeactivate(revoke_data?: boolean) {
      const outcome = await dispatch(switchEfaktur(revoke_data));
      tellFailure(outcome);
      if (!outcome.ok) return;
      dispatch(getSertelReset());
      reload();
      view.set({ modalDeactivate: false });
      if (!revoke_data) {
        const done = revoke_data === undefined ? 'E-faktur aktif' : 'E-faktur dinonaktifkan';
        return showOutcome(outcome, outcome.reply.data?.message ?? done);
      }
      void analyticsLog('cabut_berkas_efaktur');
      view.set({ modalRevokeData: false });
      if (!outcome.isAway) contactWhatsappCustomText(REQUEST);
    },
    askDeactivate() {
      void analyticsLog('deaktivasi_efaktur');
      view.set({ modalDeactivate: true });
    },
  };
}
