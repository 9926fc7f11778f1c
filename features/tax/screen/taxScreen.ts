/*
 * Joins the parts of the tax invoice screen around one view store and merges their methods into a
 * single `action`, built once per call. `start` loads the certificate and begins the walkthrough,
 * and `leave` keeps a pending tax number check from opening a sheet. The sorting lives in the
 * app's store rather than in the view, so `end` has to reset it. Stored numbers lead back to the
 * first tab.
 */
import { analyticsLog } from '../../../core/reporting/analytics';
import { filterNsfpReset, getStatus, setFilterList } from '../actions';
import { DEFAULT_FILTER } from '../sorting';
import { certificate } from './certificate';
import { newNumbers } from './newNumbers';
import { createView, type TaxScreenTools } from './state';
import { tabs } from './tabs';
import type { Validity } from './validity';
import { walkthrough } from './walkthrough';

/** The logic of one view of the tax invoices: its state, and an `action` that stays the same. */
export function createTaxScreen(given: Omit<TaxScreenTools, 'view'>) {
  const view = createView();
  const tools = { ...given, view };
  const { dispatch, nav } = given;
  const held = certificate(tools);
  const sorted = tabs(tools);
  const guide = walkthrough(tools);

  type State = ReturnType<typeof view.get>;
  // Keeps only the names of boolean fields: `modalAdd` qualifies, `step` doesn't.
  type Flag = { [Name in keyof State]: State[Name] extends boolean ? Name : never }[keyof State];
  // Reads the flag when pressed, not when built, so the same function keeps working.
  const flips = (flag: Flag) => () => view.set({ [flag]: !view.get()[flag] });
  const sets = (flag: Flag) => (value: boolean) => view.set({ [flag]: value });

  // A later entry replaces an earlier one of the same name, so names must differ across the parts.
  const action = {
    ...held.action,
    ...sorted,
    ...guide.action,
    ...newNumbers(tools, () => sorted.handleChangeStatus(0)),
    toggleModalQnA: flips('modalQnA'),
    toggleModalAdd: flips('modalAdd'),
    toggleShowConfirmAddNsfp: flips('showConfirmAddNsfp'),
    toggleModalDeactivate: flips('modalDeactivate'),
    toggleModalVerifNpwp: flips('modalVerifNpwp'),
    toggleHideSertel: flips('hideSertel'),
    setModalActivate: sets('modalActivate'),
    setModalRevokeData: sets('modalRevokeData'),
    getStatusList: () => dispatch(getStatus()),
    /** The menu of the certificate's card. */
    getMenu(validity: Validity) {
      const renew = {
        name: 'Perbarui Sertifikat',
        onPress: () => void held.action.getNpwpDetail('update'),
      };
      const deactivate = {
        name: 'Deaktivasi Fitur E-Faktur',
        onPress() {
          void analyticsLog('deaktivasi_efaktur');
          view.set({ modalDeactivate: true });
        },
      };
      // Renewal is offered only for a "good" certificate; switching off is always there.
      return validity === 'good' ? [renew, deactivate] : [deactivate];
    },
    goToSearch: () => nav.navigate('search-tax-invoice'),
    goToDetailTransaction: (transaction_id: string) =>
      nav.navigate('detailTransaction', { transaction_id }),
  };

  return {
    action,
    view,
    start() {
      void held.action.getData();
      void guide.startWalkthrough();
    },
    leave: held.stopChecks,
    /** The next visit starts unsorted. */
    end() {
      // The applied sorting and the marked choices are separate state, so both are reset.
      dispatch(filterNsfpReset());
      dispatch(setFilterList(DEFAULT_FILTER));
    },
  };
}
