/*
 * Deletes the seller's account after the password was entered twice and a dialog confirmed, then
 * signs out. The footer button sets `isAsking`, and `lacksPassword` decides which of two dialogs
 * that opens: the one for sellers without a password, or the confirmation whose button runs
 * `remove`. The request goes through `useChange`, whose outcome decides between signing out,
 * staying silent and showing a message.
 */
import { useState } from 'react';
import { NoPassword } from '../../components/auth/NoPassword';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { Page } from '../../components/page/Page';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { logoutUser } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { useChange } from '../../core/state/useChange';
import { initialForm, isSubmitDisabled, type FormState } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { showClosable } from '../../foundation/notices';
import { validateConfirmPassword, validatePassword } from '../../foundation/validators';
import { wait } from '../../foundation/wait';
import { ensureSellerAccount } from '../account/actions';
import { selectLacksPassword } from '../account/selectors';
import { deleteAccountUser, deleteAccountUserReset } from './actions';

const FIELDS = {
  password: {
    ...initialForm,
    label: 'Kata Sandi',
    field: 'Password',
    placeholder: 'Masukkan Kata Sandi',
    keepsBlanks: true,
    // Checks are also called with the field's name and the form; the wrapper passes on just the
    // text.
    check: (text: string) => validatePassword(text),
  },
  passwordConfirmation: {
    ...initialForm,
    label: 'Konfirmasi Kata Sandi',
    field: 'Konfirmasi Password',
    placeholder: 'Masukkan Konfirmasi Kata Sandi',
    keepsBlanks: true,
    // Compares with what the password field holds at that moment: 'Rahasia12' fails against
    // 'Rahasia123'.
    check: (text: string, _name: string, form: FormState) =>
      validateConfirmPassword(String(form.password?.value), text),
  },
};

export function AccountDelete() {
  const dispatch = useAppDispatch();
  const lacksPassword = useAppSelector(selectLacksPassword);
  const { form, bind, change: enter } = useForm(FIELDS);
  const [isAsking, setAsking] = useState(false);
  const { isBusy, change } = useChange();

  // `lacksPassword` is read from the store, so the account has to be there before the button is
  // pressed.
  useOnArrival(() => dispatch(ensureSellerAccount()));

  async function remove() {
    setAsking(false);
    // Gives the dialog time to close before the request starts.
    await wait(200);
    const outcome = await change({
      about: 'account deletion',
      name: 'Akun Anda',
      done: 'dihapus',
      where: 'Keluar, lalu coba masuk lagi',
      // Once it is done the marketplace knows no session of the account, and the app ends it at once.
      send() {
        // The thunk reads the session token as soon as it is dispatched, so the request has it
        // before the reset below. The promise is returned without being awaited.
        const answer = dispatch(deleteAccountUser(form.password.value));
        dispatch(deleteAccountUserReset());
        return answer;
      },
    });
    if (outcome.end === 'outdated') return;
    // Stands before the test of `isAway`: a deleted account must be signed out even if the seller
    // has left this screen.
    if (outcome.ok) {
      dispatch(logoutUser());
      return;
    }
    if (outcome.isAway) return;
    // From here on the deletion has failed and the seller is still here. The message waits three
    // seconds, and the record is reset before it appears and again through the callback given to
    // it.
    await wait(3000);
    dispatch(deleteAccountUserReset());
    showClosable(outcome.message, () => dispatch(deleteAccountUserReset()));
  }

  const enterPassword = (text: string) => {
    enter('password', text);
    // What was said of the repetition may no longer hold.
    const { value } = form.passwordConfirmation;
    // Entering the same text again repeats its check, after the new password has been entered. An
    // empty repetition is skipped, so it gets no complaint before anything was typed there.
    if (value) enter('passwordConfirmation', value);
  };

  return (
    <Page
      title="Hapus Akun"
      white
      contentStyle={{ gap: 16 }}
      footer={
        <ButtonMain
          title="Konfirmasi"
          // Without a password the press says so.
          disabled={!lacksPassword && (isBusy || isSubmitDisabled(form))}
          onPress={() => setAsking(true)}
        />
      }
    >
      <FormMain {...bind('password')} secureTextEntry onChangeText={enterPassword} />
      <FormMain {...bind('passwordConfirmation')} secureTextEntry />
      <NoPassword visible={isAsking && lacksPassword} onClose={() => setAsking(false)} />
      <ModalSuccess
        opened={isAsking && !lacksPassword}
        setOpened={setAsking}
        title="Konfirmasi Hapus Akun"
        desc="Apakah Anda yakin ingin menghapus akun?"
        showCancelBtn
        btnCancelText="Nanti Saja"
        btnText="Ya"
        onPress={() => void remove()}
      />
    </Page>
  );
}
