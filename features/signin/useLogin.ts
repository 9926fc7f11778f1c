/*
 * Supplies the login screen with its form, its submit and its error notice. Typing goes through
 * useForm, submitting dispatches loginUser, and the outcome comes back through the login state in
 * the store. Whether the notice was closed is kept here, not in the store.
 */
import { useEffect, useState } from 'react';
import { keepStrength } from '../../core/session/passwordStrength';
import { loginUser, resetLoginState } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { removeAsyncData, VAR_STORAGE } from '../../foundation/deviceStorage';
import { initialForm, isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { noop } from '../../foundation/values';

const FIELDS = {
  email: { ...initialForm, label: 'Email', placeholder: 'nama@contoh.com' },
  password: {
    ...initialForm,
    label: 'Kata sandi',
    field: 'Kata Sandi',
    placeholder: 'Masukkan kata sandi',
    keepsBlanks: true,
  },
};

export function useLogin() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.login.isLoading);
  const isError = useAppSelector((state) => state.login.isError);
  const message = useAppSelector((state) => state.login.message);
  const { form, bind, change, validate } = useForm(FIELDS);
  const [isErrorClosed, setErrorClosed] = useState(false);
  // Setting state while rendering makes React render again at once, and the condition is false by
  // then, so it can't loop. Without this line a notice closed once would stay hidden at the next
  // failed login.
  if (isErrorClosed && !isError) setErrorClosed(false);

  useEffect(() => {
    // What was restored from the last run may have failed.
    dispatch(resetLoginState());
    // The signing account of the seller who was here before.
    removeAsyncData(VAR_STORAGE.ESIGN).catch(noop);
  }, [dispatch]);

  return {
    bind,
    changePassword: (text: string) => {
      change('password', text);
      void keepStrength(text);
    },
    isLoading,
    canSubmit: !isSubmitDisabled(form),
    submit: () => {
      // A form that doesn't validate stops here, before anything is dispatched.
      if (!validate()) return;
      const email = form.email.value.toLowerCase();
      void dispatch(loginUser({ email, password: form.password.value }));
    },
    error: { visible: isError && !isErrorClosed, message, onClose: () => setErrorClosed(true) },
  };
}
