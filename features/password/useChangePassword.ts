/*
 * Runs the form for a new password: its checks, the request, and what follows each outcome. The
 * account in the store decides whether the old password is required and when the button may be
 * pressed. `save` validates, sends through `useChange` and ends in the success state or a message;
 * the session goes on until `signInAgain` ends it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useOnArrival } from '../../core/navigation/useOnFocus';
import { endSession } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { initialForm, isSubmitDisabled, type FormState } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { firstFailing } from '../../foundation/form/validationResult';
import { showClosable } from '../../foundation/notices';
import { newValidatePassword } from '../../foundation/validators';
import { wait } from '../../foundation/wait';
import { TRANSACTION } from '../../services/transaction';
import { getSellerAccount } from '../account/actions';
import { selectSellerAccount } from '../account/selectors';
import { putChangePassword, reset } from './actions';

const isWeak = (password: string) => newValidatePassword(password, '').error;

const password = (label: string, field: string) => ({
  ...initialForm,
  label,
  field,
  placeholder: label,
  keepsBlanks: true,
  checksOnBlur: true,
});

const FIELDS = {
  old_password: {
    ...password('Kata Sandi Lama', 'Kata sandi lama'),
    required: false,
    // Tests the length alone, where 7 characters fail and 8 pass; whether the password is right is
    // for the marketplace to say.
    check: (text: string) => firstFailing([text.length < 8, 'Kata Sandi minimal 8 karakter']),
  },
  new_password: {
    ...password('Kata Sandi Baru', 'Kata sandi baru'),
    check: (text: string) => newValidatePassword(text, ''),
  },
  password_confirmation: {
    ...password('Ulangi Kata Sandi Baru', 'Ulangi kata sandi'),
    // The repetition must be strong enough itself and equal to the new password, with one message
    // for both.
    check: (text: string, _name: string, form: FormState) =>
      firstFailing([
        isWeak(text) || text !== form.new_password?.value,
        'Kata sandi baru dan ulangi kata sandi harus sama',
      ]),
  },
};

/** The new password of the seller who is signed in; an account may have none yet. */
export function useChangePassword(token: string | undefined) {
  const dispatch = useAppDispatch();
  // Counts as false until the account is loaded, so the old password becomes required when the
  // answer arrives.
  const { has_password: hasPassword = false } = useAppSelector(selectSellerAccount);
  const { isBusy, change } = useChange();
  const { form, bind, change: enter, setRequired, validate } = useForm(FIELDS);
  const [isDone, setDone] = useState(false);

  useOnArrival(() => void dispatch(getSellerAccount()));
  // As an effect event it can use the current `setRequired` without being a dependency, so the
  // effect below runs again just when `hasPassword` changes.
  const requireOld = useEffectEvent((is: boolean) => setRequired('old_password', is));
  useEffect(() => requireOld(hasPassword), [hasPassword]);

  async function save() {
    // Needed although the button can be disabled: without an old password it is enabled on an
    // empty form, and this stops the request and marks what is missing.
    if (!validate()) return;
    // Also fills in for an empty old password: with 'Baru12345' as the new one, both fields of the
    // body carry it. The later question whether the change went through uses this same value.
    const new_password = form.new_password.value;
    const body = {
      // The marketplace wants one, also of an account that has none.
      old_password: form.old_password.value || new_password,
      new_password,
      password_confirmation: form.password_confirmation.value,
    };
    const outcome = await change({
      about: 'password',
      name: 'Kata sandi baru',
      where: 'Keluar, lalu coba masuk dengan kata sandi baru itu',
      send: () => dispatch(putChangePassword(token, body)),
      // Whichever password is right by now answers it.
      isDone: () =>
        ask(() => TRANSACTION.postValidationPassword({ password: new_password }), lacksSuccess),
    });
    if (outcome.end === 'outdated') return;
    // Comes before the test of `isAway`, so the record goes back to idle even if the seller has
    // left.
    dispatch(reset());
    if (outcome.isAway) return;
    if (outcome.ok) {
      setDone(true);
      return;
    }
    // Reached by a failure with the seller still here. The form isn't cleared, so the typed
    // passwords can be corrected.
    await wait(500);
    showClosable(outcome.message);
  }

  return {
    bind,
    enterPassword(text: string) {
      enter('new_password', text);
      // What was said of the repetition may no longer hold.
      const { value } = form.password_confirmation;
      // Repeats the check of a repetition that was already typed: 'Baru12345' fails beside
      // 'Baru1234' and passes once the new password is 'Baru12345' too.
      if (value) enter('password_confirmation', value);
    },
    hasPassword,
    newPassword: form.new_password.value,
    isLoading: isBusy,
    // Without an old password the press says what is missing.
    canSave: !hasPassword || !isSubmitDisabled(form),
    save: () => void save(),
    isDone,
    // Closes the dialog first, then ends the session, which a successful save has left open.
    signInAgain: () => {
      setDone(false);
      dispatch(endSession());
    },
  };
}
