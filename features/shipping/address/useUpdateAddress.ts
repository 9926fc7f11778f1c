/*
 * Holds the form for the pick-up address: fills it from the signed-in user, checks it and sends
 * it. Mounting asks for the profile and for the areas, and each new user object refills the fields
 * as long as the seller has changed nothing. A save goes through validation, the test for changes
 * and the request, in that order; then it closes the sheet and tells the result. The map point is
 * no field of the form but comes from the store, so choosing another point alone doesn't count as
 * a change.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ChooseItem } from '../../../components/choices/ChooseItem';
import { getProfile } from '../../../core/session/profile';
import { selectUser } from '../../../core/session/selectors';
import { useAppDispatch, useAppSelector } from '../../../core/state/appState';
import { useChange } from '../../../core/state/useChange';
import { initialForm } from '../../../foundation/form/formState';
import { useForm } from '../../../foundation/form/useForm';
import { firstFailing } from '../../../foundation/form/validationResult';
import { showClosable, showSnackbar } from '../../../foundation/notices';
import { asText } from '../../../foundation/text';
import { wait } from '../../../foundation/wait';
import type { Position } from '../../../platform/maps/location.types';
import type { UserData } from '../../../services/types/user';
import { putProfileWithoutCms, putProfileWithoutCmsReset } from '../../company/actions';
import { getSellerArea, getSellerValue, toZipcode } from '../../company/selectors';
import { getArea, resetState } from '../../completion/actions';
import type { AreaOption } from '../../completion/types';

const FIELDS = {
  address: {
    ...initialForm,
    label: 'Alamat Lengkap',
    field: 'Alamat lengkap',
    checksOnBlur: true,
    // Each pair is a failing condition with its message: 4 characters fail, 5 and 150 pass, 151
    // fail.
    check: (text: string) =>
      firstFailing(
        [text.length > 150, 'Alamat maksimal 150 karakter'],
        [text.length < 5, 'Alamat lengkap minimal 5 karakter'],
      ),
  },
  area: { ...initialForm, value: null as AreaOption | null },
  zipcode: { ...initialForm, value: null as ChooseItem | null },
};

function valuesOf(user: UserData) {
  const { seller } = user;
  // An empty postal code becomes null instead of an option without text, so the dropdown shows no
  // choice.
  const zipcode = asText(getSellerValue(seller, 'zipcode'));
  return {
    address: asText(getSellerValue(seller, 'address')),
    area: getSellerArea(user),
    zipcode: zipcode ? toZipcode(zipcode) : null,
  };
}

/** 0 means that no point was chosen: sent, it would wipe the store's own. */
function pointOf({ latitude, longitude }: Position) {
  // One missing coordinate drops both, so half a point is never sent: latitude -6.9 with longitude
  // 0 gives an empty object.
  if (!latitude || !longitude) return {};
  return { latitude: String(latitude), longitude: String(longitude) };
}

/** The address at which couriers fetch the store's parcels. */
export function useUpdateAddress(close: () => void) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const point = useAppSelector((state) => state.addressCoordinate.value);
  const { isBusy, change: sendChange } = useChange();
  const draftStatus = useAppSelector((state) => state.complete.draftStatus);
  const { form, bind, change, fill, setRequired, validate, isChanged } = useForm(FIELDS);

  // As an effect event this reads the draft status of the latest render. Were the status a
  // dependency of the effect below, each change of it would run the cleanup and load everything
  // again.
  const leave = useEffectEvent(() => dispatch(resetState(draftStatus)));
  useEffect(() => {
    void dispatch(getProfile());
    void dispatch(getArea({}, 'init'));
    return () => void leave();
  }, [dispatch]);

  const show = useEffectEvent((now: UserData) => {
    // A profile that comes late takes nothing away that the seller has entered.
    if (!isChanged) fill(valuesOf(now));
  });
  // Depends on the user alone. The effect event reads isChanged, so a change in the form doesn't
  // start a refill by itself.
  useEffect(() => show(user), [user]);

  async function save() {
    if (!validate()) return;
    const address = form.address.value;
    const zipcode = String(form.zipcode.value?.value ?? '');
    const { province_id, city_id, district_id } = form.area.value?.value ?? {};
    // Stands after validation, so an unedited form that lacks a value shows its field errors and
    // not this notice.
    if (!isChanged) {
      const text = 'Perubahan gagal disimpan. Karena tidak ada perubahan data.';
      showSnackbar({ text, duration: 'long' });
      return;
    }
    const place = { province: province_id, city: city_id, district: district_id, zipcode };
    const outcome = await sendChange({
      about: 'pick-up address',
      name: 'Alamat penjemputan',
      done: 'diubah',
      where: 'Periksa alamat di profil perusahaan',
      // Without a point the spread adds no keys at all, so the request doesn't mention
      // coordinates.
      send: () => dispatch(putProfileWithoutCms({ address, ...place, ...pointOf(point) })),
    });
    // An outdated outcome does nothing more: it neither closes the sheet nor shows a notice.
    if (outcome.end === 'outdated') return;
    close();
    if (outcome.ok) {
      // Now these are the stored values, which the next profile may replace.
      fill({ address, area: form.area.value, zipcode: form.zipcode.value });
      // Done only after a success. A failure keeps its trigger and message in the company
      // profile's state.
      dispatch(putProfileWithoutCmsReset());
    }
    // Holds back only the notice; the sheet and the stored values are already dealt with.
    if (outcome.isAway) return;
    await wait(100);
    const text = outcome.ok ? 'Alamat penjemputan berhasil diubah' : outcome.message;
    showClosable(text);
  }

  return {
    form,
    bind,
    isSaving: isBusy,
    // The old postal code belongs to the old area, so it goes. A new one is compulsory only if the
    // area has codes to choose from; otherwise the seller could never get past validation, and the
    // code is sent as an empty text.
    chooseArea(area: AreaOption) {
      change('area', area);
      fill({ zipcode: null });
      setRequired('zipcode', area.value.zipcodes.length > 0);
    },
    save,
  };
}
