import { useEffect, useState } from 'react';
import { loginUser, resetLoginState } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { removeAsyncData, storeData, VAR_STORAGE } from '../../foundation/deviceStorage';
import { validateEmail, validatePassword } from '../../foundation/validators';
import { noop } from '../../foundation/values';
import { fieldMessage } from './fieldMessage';

/** Marks of the seller who was here before. */
const FORMER_MARKS = [VAR_STORAGE.FUND, VAR_STORAGE.INCOME_BALANCE, VAR_STORAGE.ESIGN];

/** Beranda asks for a better password when this one is weaker. */
const isStrong = (password: string) => /^(?=.*\d)(?=.*[A-Z])\S{8,}$/.test(password);

export function useLogin() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.login.isLoading);
  const isError = useAppSelector((state) => state.login.isError);
  const message = useAppSelector((state) => state.login.message);
  const [typedEmail, setTypedEmail] = useState<string>();
  const [password, setPassword] = useState<string>();
  const [isErrorClosed, setErrorClosed] = useState(false);
  if (isErrorClosed && !isError) setErrorClosed(false);

  useEffect(() => {
    // What was restored from the last run may still be loading or failed.
    dispatch(resetLoginState());
    for (const key of FORMER_MARKS) removeAsyncData(key).catch(noop);
  }, [dispatch]);

  const email = typedEmail?.toLowerCase();
  const messages = {
    email: fieldMessage(email, 'Email', validateEmail),
    password: fieldMessage(password, 'Kata Sandi', validatePassword),
  };
  const isComplete = Boolean(email && password && !messages.email && !messages.password);

  return {
    email: { value: typedEmail ?? '', message: messages.email, onChangeText: setTypedEmail },
    password: {
      value: password ?? '',
      message: messages.password,
      onChangeText: (text: string) => {
        setPassword(text);
        void storeData(VAR_STORAGE.CHANGE_PASSWORD, String(isStrong(text)));
      },
    },
    isLoading,
    canSubmit: isComplete,
    submit: () => {
      if (!email || !password || !isComplete) return;
      void dispatch(loginUser({ email, password }));
    },
    error: { visible: isError && !isErrorClosed, message, onClose: () => setErrorClosed(true) },
  };
}
