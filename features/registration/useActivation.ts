import { useState } from 'react';
import { useNewPassword } from '../../components/auth/useNewPassword';
import { useOnOpen } from '../../core/navigation/useOnFocus';
import { loginUser } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { lookFor, tellFailure } from '../../core/state/makeSure';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { useChange } from '../../core/state/useChange';
import { REGISTER } from '../../services/register';
import {
  accountActivationResetStatus,
  accountActivationUser,
  checkAccountActivationResetStatus,
  checkAccountActivationUser,
} from './actions';

export function useActivation(token: string) {
  const dispatch = useAppDispatch();
  const password = useNewPassword();
  const [isDone, setDone] = useState(false);
  const { isBusy: isActivating, change } = useChange();
  const account = useAppSelector((state) => state.accountActivation.checkActivation.data);
  const hasFailed = useAppSelector((state) => state.accountActivation.checkActivation.isError);
  const isBusy = useAppSelector(
    ({ accountActivation, login }) =>
      accountActivation.checkActivation.isLoading || login.isLoading,
  );

  /** Whose link it is; nothing when that isn't known. */
  async function check() {
    const outcome = await dispatch(checkAccountActivationUser({ token }));
    if (outcome.ok) {
      dispatch(checkAccountActivationResetStatus());
      return outcome.reply.data ?? {};
    }
    tellFailure(outcome);
    return undefined;
  }

  useOnOpen(() => {
    // What became of an earlier link says nothing about this one.
    dispatch(accountActivationResetStatus());
    void check();
  });

  async function submit() {
    // The connection may have been away as the link opened.
    const owner = account.email ? account : await check();
    if (!owner || owner.activated) return;
    const body = { email: owner.email ?? '', password: password.password };
    const outcome = await change({
      about: `activate ${token}`,
      name: `Akun ${body.email}`,
      done: 'diaktifkan',
      where: 'Coba masuk dengan kata sandi Anda',
      entered: body.password,
      sendOnce: () => dispatch(accountActivationUser(token, body)),
      isDone: () =>
        lookFor(
          ask(() => REGISTER.checkActivation({ token }), lacksSuccess),
          (now) => now?.activated,
        ),
    });
    if (outcome.isAway || outcome.end === 'outdated') return;
    if (outcome.ok) return setDone(true);
    tellFailure(outcome);
    // Another link may have activated the account: then the page shows the way to the login.
    if (outcome.end === 'refused') await check();
  }

  function signIn() {
    setDone(false);
    const credentials = { email: account.email ?? '', password: password.password };
    // The gate, the first screen of the signed-in, leads on to the company's data. After a failed
    // sign-in the check finds the account active, and the page shows the way to the login.
    void dispatch(loginUser(credentials, (isSignedIn) => void (isSignedIn || check())));
  }

  return {
    account,
    isActive: Boolean(account.activated),
    /** The link may be used up; it may also have opened the only screen there is. */
    hasFailed,
    password,
    isBusy: isBusy || isActivating,
    isDone,
    setDone,
    submit: () => void submit(),
    signIn,
  };
}
