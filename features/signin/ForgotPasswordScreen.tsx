/*
 * Sends the address typed by the seller to forgotPassword and tells how that ended. submit
 * validates the form, waits for the outcome and turns it into one value of `shown`, which picks
 * the success dialog, the toast with the refusal or the toast about the limit. The loading flag
 * comes from the store, while the notices and their texts are local to the screen. Confirming the
 * success closes the dialog, resets the form and goes back.
 */
import { useState } from 'react';
import { AuthPage } from '../../components/auth/AuthPage';
import { LockTitle } from '../../components/auth/LockTitle';
import { ToastAuth } from '../../components/auth/ToastAuth';
import { Gap } from '../../components/base/Gap';
import { Illustration } from '../../components/base/Illustration';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { BackButton } from '../../components/headers/BackButton';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { readable } from '../../foundation/errors';
import { initialForm, isSubmitDisabled } from '../../foundation/form/formState';
import { useForm } from '../../foundation/form/useForm';
import { forgotPasswordModalIlustration } from '../../foundation/illustrations/entrance';
import { useColors } from '../../foundation/theme';
import { forgotPassword } from './actions';

const TOO_MANY_REQUESTS = 429;
/** The marketplace sends few of them a day. */
const MAY_BE_SENT = 'Link mungkin sudah dikirim: periksa email Anda sebelum mencoba lagi.';

const FIELDS = {
  email: { ...initialForm, label: 'Alamat Email', placeholder: 'Masukkan email' },
};

export function ForgotPassword() {
  const colors = useColors();
  const nav = useNav();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.forgotReducer.isLoading);
  const { form, bind, change, validate } = useForm(FIELDS);
  // submit closes over this value, so the address that is sent and the one kept in `sentTo` are
  // the same, even if the seller types on during the request.
  const email = form.email.value;
  // One value instead of three flags, so two notices can't be open at once; undefined shows none.
  const [shown, setShown] = useState<'sent' | 'refused' | 'limit'>();
  const [refusal, setRefusal] = useState('');
  /** The address in the field may have changed meanwhile. */
  const [sentTo, setSentTo] = useState('');
  const hide = () => setShown(undefined);

  async function submit() {
    if (!validate()) return;
    hide();
    const outcome = await dispatch(forgotPassword({ email }));
    // No notice follows here: the earlier one was hidden before the request and nothing takes its
    // place.
    if (outcome.end === 'outdated') return;
    if (outcome.ok) {
      setSentTo(email);
      return setShown('sent');
    }
    // Without an answer the mail may be on its way all the same, so the hint to look for it is
    // added to the message. When an answer came, its message is shown alone.
    const isUnknown = outcome.end === 'unanswered';
    setRefusal(isUnknown ? `${readable(outcome.message)} ${MAY_BE_SENT}` : outcome.message);
    // Code 429 opens the limit toast, which isn't given `refusal`; with any other code the refusal
    // toast shows that text.
    return setShown(outcome.code === TOO_MANY_REQUESTS ? 'limit' : 'refused');
  }

  return (
    <AuthPage header={<BackButton onPress={nav.goBack} />}>
      <LockTitle
        title="Lupa Kata Sandi?"
        note="Harap masukkan email Anda dan kami akan kirimkan instruksi reset kata sandi ke email tersebut."
      />
      <Gap lineBottom={1} borderColor={colors.border} />
      <ToastAuth visible={shown === 'refused'} message={refusal} onClose={hide} />
      <FormMain {...bind('email')} type="email-address" onSubmit={() => void submit()} />
      <ButtonMain
        title="Reset Kata Sandi"
        onPress={() => void submit()}
        disabled={isSubmitDisabled(form)}
        isLoad={isLoading}
      />
      <ToastAuth visible={shown === 'limit'} type="forgot" onClose={hide} />
      <ModalSuccess
        opened={shown === 'sent'}
        setOpened={hide}
        from="register"
        illustration={<Illustration source={forgotPasswordModalIlustration} height={150} />}
        title="Lupa Password"
        desc={`Link reset kata sandi telah dikirim ke email ${sentTo}. Mohon cek email Anda.`}
        btnText="Mengerti"
        onPress={() => {
          hide();
          change('@reset');
          nav.goBack();
        }}
      />
    </AuthPage>
  );
}
