/*
 * Runs the company profile: it loads the record, keeps the seller's entries in two forms and sends
 * them as one request. Data goes from the user in the store through storedValues into both forms,
 * and on saving from both forms through companyForm into patchProfile. Saving checks in order that
 * the fields are valid, that something has changed and that the tax certificate allows the chosen
 * status; the request goes out only after all three.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { useSmallPhoto } from '../../../components/upload/useSmallPhoto';
import { useOnNews } from '../../../core/navigation/useOnFocus';
import { getProfile } from '../../../core/session/profile';
import { selectUser } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector, type AppState } from '../../../core/state/appState';
import { useChange } from '../../../core/state/useChange';
import { useForm } from '../../../foundation/form/useForm';
import { showClosable, showSnackbar } from '../../../foundation/notices';
import { requestLocationPermission } from '../../../foundation/permissions';
import { noop } from '../../../foundation/values';
import { wait } from '../../../foundation/wait';
import type { UserData } from '../../../services/types/user';
import { loadLookups, resetState } from '../../completion/actions';
import { selectDraftStatus } from '../../completion/selectors';
import { getDocumentList } from '../../documents/actions';
import { selectDocument } from '../../documents/selectors';
import { patchProfile, patchProfileReset } from '../actions';
import { CHOICES, FIELDS, valuesIn, type CompanyValues } from './fields';
import { storedValues } from './stored';
import { companyForm, taxCertificateProblem } from './submission';
import { usePin } from './usePin';

const showMessage = (text: string) => void showSnackbar({ text, duration: 'long' });

/** Loads what the form shows and offers, and leaves nothing of it behind. */
function useCompanyData() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  useEffect(() => {
    // A rejection is swallowed here, since none of the loads below depends on the permission.
    requestLocationPermission().catch(noop);
    void dispatch(getProfile());
    dispatch(loadLookups());
    void dispatch(getDocumentList({}, 'init'));
    return () => {
      // The draft status is read at the moment of leaving. Selecting it in the hook would make it
      // a dependency, and each change of it would run this cleanup and load everything again.
      dispatch(resetState(selectDraftStatus(store.getState())));
      dispatch(patchProfileReset());
    };
  }, [dispatch, store]);
}

/** The company's profile as the seller changes it. */
export function useCompanyProfile() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const user = useAppSelector(selectUser);
  const fields = useForm(FIELDS);
  const choices = useForm(CHOICES);
  const logo = useSmallPhoto();
  const pin = usePin(choices.form.pin.value, (point) => choices.change('pin', point));
  const { isBusy, change } = useChange();
  useCompanyData();
  const reload = () => void dispatch(getProfile());
  useOnNews(() => {
    void dispatch(getDocumentList({}, 'init'));
    reload();
  });

  // An effect event sees the current forms without being a dependency, so the effect below runs
  // for a new user record and not whenever the seller types.
  const show = useEffectEvent((now: UserData) => {
    const values = storedValues(now);
    fields.fillUnchanged(values);
    choices.fillUnchanged(values);
  });
  // Every answered load brings a new record, also one with the same values.
  useEffect(() => show(user), [user]);

  /** These are the stored values now, which the next profile may replace. */
  function accept(saved: CompanyValues) {
    fields.fill(saved);
    choices.fill(saved);
  }

  async function save() {
    if (!fields.validate()) return;
    // A newly picked logo counts as a change by itself, even with both forms untouched.
    if (!fields.isChanged && !choices.isChanged && !logo.part) {
      return showMessage('Perubahan gagal disimpan. Karena tidak ada perubahan data.');
    }
    // Taken before the request, so that accept later gets exactly what was sent, even if the
    // seller has typed on meanwhile.
    const values = { ...valuesIn(fields.form), ...valuesIn(choices.form) };
    // Read from the store at the time of saving, so the certificate loaded last decides. It
    // matters only for pkp_status 0; for 1 the problem is false.
    const certificate = selectDocument('sppkp_file')(store.getState());
    const problem = values.pkp_status === 0 && taxCertificateProblem(certificate);
    if (problem) return showMessage(problem);
    const outcome = await change({
      about: 'company profile',
      name: 'Profil perusahaan',
      where: 'Periksa halaman "Profil Perusahaan"',
      send: () => dispatch(patchProfile(companyForm(values, logo.part))),
    });
    // A failure leaves the entries and the logo as they are, so saving again sends them once more.
    if (outcome.ok) {
      accept(values);
      logo.forget();
    }
    // A success has already been taken into the forms by now, so returning here skips only the
    // notice and the reset that goes with it.
    if (outcome.end === 'outdated' || outcome.isAway) return;
    await wait(100);
    showClosable(outcome.ok ? 'Profil perusahaan berhasil diubah' : outcome.message, () =>
      dispatch(patchProfileReset()),
    );
  }

  const isLoading = useAppSelector((state) => state.core.isLoading);
  return {
    seller: user.seller,
    fields,
    choices,
    logo,
    pin,
    isLoading,
    isSaving: isBusy,
    reload,
    save: () => void save(),
  };
}

export type CompanyProfileForm = ReturnType<typeof useCompanyProfile>;
