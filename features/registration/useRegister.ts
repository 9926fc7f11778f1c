import { useEffect, useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { loginByGoogle } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { ask } from '../../core/state/send';
import { lacksSuccess } from '../../core/state/verdict';
import { MODAL_DEFAULT, MODAL_ERROR } from '../../foundation/constants/modals';
import type { GoogleAccount } from '../../platform/google.types';
import type { FullTerms } from '../../services/types/terms';
import { USER } from '../../services/user';
import { registerUser, resetDefault } from './actions';
import { TAKEN_EMAIL } from './rules';
import { useRegisterForm } from './useRegisterForm';

/** The terms that a new seller agrees to; their texts show on the web site. */
function useTerms() {
  const [terms, setTerms] = useState<FullTerms>();
  useEffect(() => {
    const load = async () => {
      const outcome = await ask(() => USER.getTNCFullContent(), lacksSuccess);
      if (outcome.ok) setTerms(outcome.reply.data);
    };
    void load();
  }, []);
  return (email: string | undefined) =>
    ask(() =>
      USER.postTNCRegister({
        is_agree: true,
        tnc_version: terms?.tnc?.version ?? '',
        type: 'tnc',
        privacy_policy_version: terms?.privacy_policy?.version ?? '',
        email,
      }),
    );
}

export function useRegister(referral: string | undefined) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const form = useRegisterForm();
  const agree = useTerms();
  const [hasAgreed, setAgreed] = useState(false);
  const [google, setGoogle] = useState<GoogleAccount>();
  const [isSending, setSending] = useState(false);
  const [isDone, setDone] = useState(false);
  const [problem, setProblem] = useState(MODAL_DEFAULT);
  const isSigningIn = useAppSelector((state) => state.login.isLoading);

  const [lastReferral, setLastReferral] = useState<string>();
  if (referral !== undefined && referral !== lastReferral) {
    setLastReferral(referral);
    form.change('referal', referral);
  }

  function chooseGoogle(account: GoogleAccount) {
    setGoogle(account);
    // Their fields leave the form.
    form.setError('name', '');
    form.setError('email', '');
  }

  async function submit() {
    if (!form.check(google ? ['phone'] : ['name', 'email', 'phone'])) return;
    const { phone, referal } = form.values;
    const { name, email } = google ?? form.values;
    // Until the terms are recorded too: a second registration would be refused.
    setSending(true);
    const outcome = await dispatch(
      registerUser({
        email,
        name,
        phone_number: `62${phone}`,
        referal,
        ...(google && { auth_provider: 'google' }),
      }),
    );
    if (outcome.isOutdated) return;
    if (outcome.ok) await agree(outcome.reply.data?.email);
    setSending(false);
    if (outcome.ok) setDone(true);
    else if (outcome.message === TAKEN_EMAIL && !google) {
      form.setError('email', 'Email sudah terdaftar.');
    } else {
      const title = outcome.message.includes('referal') ? 'Kode Referal Tidak Valid' : '';
      setProblem(MODAL_ERROR(outcome.message, title));
    }
  }

  function finish() {
    setDone(false);
    form.clear();
    dispatch(resetDefault());
  }

  return {
    form,
    hasAgreed,
    setAgreed,
    google,
    chooseGoogle,
    canSubmit: hasAgreed && !form.hasError,
    isSending,
    submit: () => void submit(),
    problem,
    closeProblem: () => {
      setProblem(MODAL_DEFAULT);
      dispatch(resetDefault());
    },
    isDone,
    finish,
    isSigningIn,
    goToLogin: () => {
      finish();
      nav.navigate('login');
    },
    // The gate, the first screen of the signed-in, leads on to the company's data.
    signIn: () => void dispatch(loginByGoogle({ id_token: google?.idToken ?? '' })),
  };
}
