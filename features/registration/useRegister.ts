import { useEffect, useState } from 'react';
import { useNav } from '../../core/navigation/navigation';
import { loginByGoogle } from '../../core/session/signIn';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import type { Failure } from '../../core/state/outcome';
import { lacksSuccess } from '../../core/state/refusals';
import { ask } from '../../core/state/send';
import { MODAL_DEFAULT, MODAL_ERROR } from '../../foundation/constants/modals';
import { readable } from '../../foundation/errors';
import { useForm } from '../../foundation/form/useForm';
import { untilIdle } from '../../platform/timing/untilIdle';
import type { GoogleAccount } from '../../platform/web/google.types';
import type { FullTerms } from '../../services/types/terms';
import { USER } from '../../services/user';
import { registerUser, resetDefault } from './actions';
import { FIELDS } from './fields';

const TAKEN_EMAIL = 'Email anda sudah terdaftar.';
const MAY_BE_STORED = 'Pendaftaran Anda mungkin sudah diterima.';
const LOOK_FOR_MAIL = 'Periksa email Anda sebelum mencoba lagi.';
/** Such an account is active at once, and no e-mail comes. */
const TRY_GOOGLE = 'Coba masuk dengan akun Google Anda.';

/** The terms that a new seller agrees to; their texts show on the web site. */
function useTerms() {
  const [terms, setTerms] = useState<FullTerms>();
  useEffect(() => {
    const load = async () => {
      // They are needed once the form is sent, the form itself at once.
      await untilIdle();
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

/** Why nobody has been registered, as far as that is known. */
function problemOf({ message }: Failure, advice?: string) {
  if (advice) return MODAL_ERROR(`${readable(message)} ${MAY_BE_STORED} ${advice}`);
  return MODAL_ERROR(message, message.includes('referal') ? 'Kode Referal Tidak Valid' : '');
}

const NOBODY = { name: '', email: '' };

/** What the seller enters. A Google account brings name and e-mail along. */
function useFields(referral: string | undefined) {
  const { fill, setRequired, ...fields } = useForm(FIELDS);
  const { form, change } = fields;
  const [google, setGoogle] = useState<GoogleAccount>();
  /** Entered before an account was chosen. */
  const [typed, setTyped] = useState(NOBODY);
  const [lastReferral, setLastReferral] = useState<string>();
  if (referral !== undefined && referral !== lastReferral) {
    setLastReferral(referral);
    fill({ referal: referral });
  }
  const chooseGoogle = (account: GoogleAccount | undefined) => {
    if (!google) setTyped({ name: form.name.value, email: form.email.value });
    setGoogle(account);
    // Their fields leave the form, and come back with what was entered, which is checked as it was.
    fill(NOBODY);
    for (const key of ['name', 'email'] as const) {
      setRequired(key, !account);
      if (!account && typed[key]) change(key, typed[key]);
    }
  };
  return { ...fields, fill, google, chooseGoogle };
}

export function useRegister(referral: string | undefined) {
  const dispatch = useAppDispatch();
  const nav = useNav();
  const { form, bind, fill, validate, google, chooseGoogle } = useFields(referral);
  const agree = useTerms();
  const [takenEmail, setTakenEmail] = useState('');
  /** Whose registration got no answer. Nothing but its e-mail, or another try, tells of it. */
  const [lostEmail, setLostEmail] = useState('');
  const [hasAgreed, setAgreed] = useState(false);
  const [isSending, setSending] = useState(false);
  const [isDone, setDone] = useState(false);
  const [problem, setProblem] = useState(MODAL_DEFAULT);
  const isSigningIn = useAppSelector((state) => state.login.isLoading);

  async function submit() {
    if (!validate()) return;
    const { name, email } = google ?? { name: form.name.value, email: form.email.value };
    // Until the terms are recorded too: a second registration would be refused.
    setSending(true);
    const outcome = await dispatch(
      registerUser({
        email,
        name,
        phone_number: `62${form.phone.value}`,
        referal: form.referal.value,
        ...(google && { auth_provider: 'google' }),
      }),
    );
    if (outcome.end === 'outdated') return;
    if (outcome.ok) await agree(outcome.reply.data?.email);
    setSending(false);
    const isLost = outcome.end === 'unanswered';
    const isTakenNow = !outcome.ok && !isLost && outcome.message === TAKEN_EMAIL;
    const isOwn = isTakenNow && email === lostEmail;
    if (isLost) setLostEmail(email);
    // The Google account itself proves whose registration it is.
    if (outcome.ok || (isOwn && google)) setDone(true);
    else if (isTakenNow && !isOwn && !google) setTakenEmail(email);
    else {
      const advice = google ? TRY_GOOGLE : LOOK_FOR_MAIL;
      setProblem(problemOf(outcome, isLost || isOwn ? advice : undefined));
    }
  }

  function finish() {
    setDone(false);
    fill({ name: '', email: '', phone: '', referal: '' });
    dispatch(resetDefault());
  }

  const isTaken = takenEmail !== '' && form.email.value === takenEmail;
  return {
    bind,
    isTaken,
    hasAgreed,
    setAgreed,
    google,
    chooseGoogle,
    canSubmit: hasAgreed && !isTaken && !Object.values(form).some(({ error }) => error),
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
    signIn: () =>
      void dispatch(loginByGoogle({ id_token: google?.idToken ?? '' })).then((end) =>
        tellFailure(end),
      ),
  };
}
