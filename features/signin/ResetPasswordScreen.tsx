/*
 * Sets a new password with the token from the route and then leads to the sign-in. useNewPassword
 * holds both fields and says whether they can be saved; submit sends the password and turns the
 * outcome into the success dialog or an error text. A lost answer is remembered, because it
 * changes what a later refusal means. Both ways out replace this screen with the sign-in.
 */
import { useEffect, useState } from 'react';
import { AuthPage } from '../../components/auth/AuthPage';
import { LockTitle } from '../../components/auth/LockTitle';
import { NewPasswordFields } from '../../components/auth/NewPasswordFields';
import { ToastAuth } from '../../components/auth/ToastAuth';
import { useNewPassword } from '../../components/auth/useNewPassword';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonMainLine } from '../../components/buttons/ButtonMainLine';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { useAppDispatch } from '../../core/state/appState';
import { readable } from '../../foundation/errors';
import { resetPassword, resetPasswordState } from './actions';

/**
 * Said when no answer came, which nothing but a sign-in can make up for, and when the link is refused
 * after that: it counts once.
 */
const MAY_HOLD =
  'Kata sandi yang Anda kirim mungkin sudah berlaku. Silakan coba masuk dengan kata sandi tersebut.';

/** Opens from the mailed link. */
export function ResetPassword({ route }: ScreenProps<'reset'>) {
  const token = route.params?.token ?? '';
  const nav = useNav();
  const dispatch = useAppDispatch();
  const password = useNewPassword();
  const [isSending, setSending] = useState(false);
  const [isDone, setDone] = useState(false);
  // Its text opens the toast and also brings up the button to the sign-in, so closing the toast
  // takes that button away too.
  const [error, setError] = useState('');
  // Never set back while the screen lives: the request without an answer may have used up the
  // link, so no later refusal proves that the password wasn't set.
  const [isAnswerLost, setAnswerLost] = useState(false);

  useEffect(() => {
    // This is the same shared action that starts the request, so merely opening the screen also
    // clears the flags of other slices.
    dispatch(resetPasswordState());
  }, [dispatch]);

  async function submit() {
    setError('');
    setSending(true);
    const outcome = await dispatch(resetPassword({ payload: password.password, tokens: token }));
    if (outcome.end === 'outdated') return;
    setSending(false);
    if (outcome.ok) return setDone(true);
    const isUnknown = outcome.end === 'unanswered';
    if (isUnknown) setAnswerLost(true);
    // For example, a first try without an answer shows the connection message followed by
    // MAY_HOLD; if the second try is refused, MAY_HOLD stands alone and the refusal's own text is
    // dropped.
    if (isUnknown) return setError(`${readable(outcome.message)} ${MAY_HOLD}`);
    return setError(isAnswerLost ? MAY_HOLD : outcome.message);
  }

  return (
    <AuthPage>
      <LockTitle title="Lupa Kata Sandi?" />
      <NewPasswordFields value={password} onSubmit={() => void submit()} />
      <ButtonMain
        title="Simpan"
        onPress={() => void submit()}
        disabled={!password.canSave}
        isLoad={isSending}
      />
      <ToastAuth visible={error} message={error} onClose={() => setError('')} />
      {/* A used-up link is no use, and it may have opened the only screen there is. */}
      {Boolean(error) && (
        <ButtonMainLine title="Masuk Ke Vorna Sekarang" onPress={() => nav.replace('login')} />
      )}
      <ModalSuccess
        opened={isDone}
        setOpened={setDone}
        title="Ubah Kata Sandi Berhasil"
        desc="Kata Sandi akun sudah berhasil direset"
        btnText="Masuk Ke Vorna Sekarang"
        onPress={() => {
          // The dialog is closed and the typed passwords are cleared before the screen is
          // replaced, so going back from the sign-in doesn't lead to a link already used.
          setDone(false);
          password.clear();
          nav.replace('login');
        }}
      />
    </AuthPage>
  );
}
