import { useEffect, useEffectEvent, useRef } from 'react';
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
import { CHOICES, FIELDS, valuesIn } from './fields';
import { snapshotOf, storedPin, storedValues, type Snapshot } from './stored';
import { companyForm, holdsTaxStatus, isUnchanged } from './submission';
import { usePin } from './usePin';

const showMessage = (text: string) => showSnackbar({ text, duration: 'long' });

/** Loads what the form shows and offers, and leaves nothing of it behind. */
function useCompanyData() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  useEffect(() => {
    requestLocationPermission().catch(noop);
    void dispatch(getProfile());
    dispatch(loadLookups());
    void dispatch(getDocumentList({}, 'init'));
    return () => {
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
  const pin = usePin();
  const stored = useRef<Snapshot>(undefined);
  /** After a save, or when the page is pulled down, the next profile takes the place of all entries. */
  const isWanted = useRef(false);
  const isChanged = fields.isChanged || choices.isChanged || pin.isMoved;
  const { isBusy, change } = useChange();
  useCompanyData();
  useOnNews(() => {
    void dispatch(getDocumentList({}, 'init'));
    // The answer would take the place of what the seller has entered.
    if (!isChanged) void dispatch(getProfile());
  });

  const show = useEffectEvent((now: UserData) => {
    // What another screen has loaded takes nothing away that the seller has entered here.
    if (isChanged && !isWanted.current) return;
    isWanted.current = false;
    const values = storedValues(now);
    fields.fill(values);
    choices.fill(values);
    stored.current = snapshotOf(now);
    void pin.showStored(storedPin(now.seller));
  });
  // Every answered load brings a new record, also one with the same values.
  useEffect(() => show(user), [user]);

  async function save() {
    if (!fields.validate() || logo.isTooLarge) return;
    const values = { ...valuesIn(fields.form), ...valuesIn(choices.form) };
    if (!logo.part && stored.current && isUnchanged(stored.current, values, pin.point)) {
      showMessage('Perubahan gagal disimpan. Karena tidak ada perubahan data.');
      return;
    }
    const certificate = selectDocument('sppkp_file')(store.getState());
    if (values.pkp_status === 0 && holdsTaxStatus(certificate)) {
      showMessage('Silakan hapus dokumen SPPKP terlebih dahulu');
      return;
    }
    const outcome = await change({
      about: 'company profile',
      name: 'Profil perusahaan',
      where: 'Periksa halaman "Profil Perusahaan"',
      send: () => dispatch(patchProfile(companyForm(values, pin.point, logo.part))),
    });
    if (outcome.ok) isWanted.current = true;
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
    reload() {
      isWanted.current = true;
      void dispatch(getProfile());
    },
    save: () => void save(),
  };
}

export type CompanyProfileForm = ReturnType<typeof useCompanyProfile>;
