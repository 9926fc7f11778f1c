/*
 * Loads the seller's account into a form and saves the form back. Arriving on the page dispatches
 * a load, whose account comes through the store and fills the fields by an effect. Saving checks
 * the fields, sends them with the chosen photo, and hands over a reload for afterwards. The result
 * is told in a snackbar, unless a later change or the seller's leaving has made it pointless.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSmallPhoto } from '../../components/upload/useSmallPhoto';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { getProfile } from '../../core/session/profile';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { useChange } from '../../core/state/useChange';
import { initialForm } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { firstFailing } from '../../foundation/form/validationResult';
import { showSnackbar } from '../../foundation/notices';
import { storedPhoneNumber } from '../../foundation/numbers';
import { hasMembers } from '../../foundation/values';
import { wait } from '../../foundation/wait';
import type { Form } from '../../platform/files/form';
import type { SellerAccount } from '../../services/types/user';
import { getSellerAccount, patchProfile, patchProfileReset } from './actions';
import { selectSellerAccount } from './selectors';

const FIELDS = {
  name: {
    ...initialForm,
    label: 'Nama Lengkap Pemilik Perusahaan',
    field: 'Nama',
    placeholder: 'Budi',
    checksOnBlur: true,
    // The pattern also accepts an empty name, so it is the length rule that refuses one. "Budi2"
    // passes both lengths and fails by its digit.
    check: (name: string) =>
      firstFailing(
        [name.length > 50, 'Nama maksimum 50 karakter'],
        [name.length < 2, 'Nama minimum 2 karakter'],
        [!/^[A-Za-z\s]*$/.test(name), 'Nama hanya bisa diinputkan menggunakan spasi dan huruf'],
      ),
  },
  phone: {
    ...initialForm,
    label: 'No Handphone',
    field: 'Nomor handphone',
    placeholder: '123XXXXXXXX',
    checksOnBlur: true,
    // The value is the number without its "62": 15 digits here are the 17 of the message.
    check: (phone: string) =>
      firstFailing(
        // With the country code.
        [phone.length > 15, 'Nomor handphone maksimal 17 digit'],
        [phone.length < 8, 'Nomor Handphone minimal 8 digit'],
        [
          !/^\d*$/.test(phone),
          'Nomor handphone tidak boleh menggunakan spesial karakter atau huruf',
        ],
      ),
  },
};

/** The account's form, filled again with each answered load. */
export function useEditProfile() {
  const dispatch = useAppDispatch();
  const account = useAppSelector(selectSellerAccount);
  const isLoading = useAppSelector((state) => state.editProfile.isLoading);
  const { form, bind, fill, fillUnchanged, validate } = useForm(FIELDS);
  const { isBusy, change: sendChange } = useChange();
  const photo = useSmallPhoto();

  // The reset comes first: after the load's start it would wipe the loading state just set.
  useOnArrival(() => {
    dispatch(patchProfileReset());
    void dispatch(getSellerAccount());
  });

  // The reload after a save may be slow, and the seller typing again.
  const show = useEffectEvent(({ name, phone_number }: SellerAccount) =>
    fillUnchanged({ name: name ?? '', phone: storedPhoneNumber(phone_number) }),
  );
  // Runs on a new account object only. The empty one from before the first load is passed over, so
  // it can't blank the form.
  useEffect(() => {
    if (hasMembers(account)) show(account);
  }, [account]);

  async function save() {
    if (!validate()) return;
    // Taken once, so that the body and the later `fill` hold the same values. The phone stays
    // without "62" here, as the field shows it: "81234567890" is sent as "6281234567890".
    const sent = { name: form.name.value, phone: form.phone.value };
    const phone_number = `62${sent.phone}`;
    const body: Form = [
      ...(photo.part ? [['avatar', photo.part] as const] : []),
      ['name', sent.name],
      ['phone_number', phone_number],
    ];
    // Given to `patchProfile` for after the save. It returns the load of the account as an action,
    // but dispatches that of the profile itself without waiting for it.
    const reload = () => {
      fill(sent);
      photo.forget();
      // Codes go to the number in the profile.
      void dispatch(getProfile());
      return getSellerAccount();
    };
    const outcome = await sendChange({
      about: 'seller account',
      name: 'Perubahan akun',
      where: 'Periksa halaman "Ubah Akun"',
      send: () => dispatch(patchProfile(body, reload)),
    });
    if (outcome.end === 'outdated' || outcome.isAway) return;
    // The spinner is still leaving.
    await wait(100);
    const { ok } = outcome;
    showSnackbar({
      text: ok ? 'Profile berhasil dirubah' : outcome.message,
      duration: 'long',
      isError: !ok,
      action: { text: 'Tutup', onPress: ok ? () => dispatch(patchProfileReset()) : undefined },
    });
  }

  return {
    account,
    isLoading: isLoading || isBusy,
    bind,
    photo,
    // Drops the promise, so a press handler gets nothing back.
    save: () => void save(),
  };
}
