import { useEffect, useState } from 'react';
import { useNewPassword } from '../../components/auth/useNewPassword';
import { loginUser } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { showSnackbar } from '../../foundation/notices';
import {
  accountActivationResetStatus,
  accountActivationUser,
  checkAccountActivationResetStatus,
  checkAccountActivationUser,
} from './actions';

const trimmed = (text: string) => text.trim();

export function useActivation(token: string) {
  const dispatch = useAppDispatch();
  const password = useNewPassword(trimmed);
  const [isDone, setDone] = useState(false);
  const account = useAppSelector((state) => state.accountActivation.checkActivation.data);
  const isBusy = useAppSelector(
    ({ accountActivation, login }) =>
      accountActivation.isLoading || accountActivation.checkActivation.isLoading || login.isLoading,
  );

  useEffect(() => {
    // What became of an earlier link says nothing about this one.
    dispatch(accountActivationResetStatus());
    const check = async () => {
      const outcome = await dispatch(checkAccountActivationUser({ token }));
      if (outcome.ok) dispatch(checkAccountActivationResetStatus());
      else if (!outcome.isOutdated) showSnackbar({ text: outcome.message, duration: 'long' });
    };
    void check();
  }, [dispatch, token]);

  const credentials = { email: account.email ?? '', password: password.password };

  async function submit() {
    const outcome = await dispatch(accountActivationUser(token, credentials));
    if (outcome.ok) setDone(true);
    else showSnackbar({ text: outcome.message, duration: 'long' });
  }

  function signIn() {
    setDone(false);
    // The gate, the first screen of the signed-in, leads on to the company's data.
    void dispatch(loginUser(credentials));
  }

  return {
    account,
    isActive: Boolean(account.activated),
    password,
    isBusy,
    isDone,
    setDone,
    submit: () => void submit(),
    signIn,
  };
}
