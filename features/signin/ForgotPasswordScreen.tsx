import { useState } from 'react';
import { Image } from 'react-native';
import { AuthPage } from '../../components/auth/AuthPage';
import { LockTitle } from '../../components/auth/LockTitle';
import { ButtonMain, ToastAuth } from '../../components/basic';
import { FormMain, ModalSuccess } from '../../components/form';
import { BackButton } from '../../components/headers/BackButton';
import { Gap } from '../../components/primitive';
import { useNav } from '../../core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '../../core/state/appState';
import { forgotPasswordModalIlustration } from '../../foundation/illustrations';
import { useColors } from '../../foundation/theme';
import { validateEmail } from '../../foundation/validators';
import { forgotPassword } from './actions';
import { fieldMessage } from './fieldMessage';

const TOO_MANY_REQUESTS = 429;

export function ForgotPassword() {
  const colors = useColors();
  const nav = useNav();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.forgotReducer.isLoading);
  const refusal = useAppSelector((state) => state.forgotReducer.message);
  const [email, setEmail] = useState<string>();
  const [shown, setShown] = useState<'sent' | 'refused' | 'limit'>();
  const hide = () => setShown(undefined);

  const message = fieldMessage(email, 'Alamat Email', validateEmail);

  async function submit() {
    if (!email || message) return;
    hide();
    const outcome = await dispatch(forgotPassword({ email }));
    if (outcome.isOutdated) return;
    if (outcome.ok) setShown('sent');
    else setShown(outcome.code === TOO_MANY_REQUESTS ? 'limit' : 'refused');
  }

  return (
    <AuthPage header={<BackButton onPress={nav.goBack} />}>
      <LockTitle
        title="Lupa Kata Sandi?"
        note="Harap masukkan email Anda dan kami akan kirimkan instruksi reset kata sandi ke email tersebut."
      />
      <Gap lineBottom={1} borderColor={colors.border} />
      <ToastAuth visible={shown === 'refused'} message={refusal} onClose={hide} />
      <FormMain
        value={email ?? ''}
        onChangeText={setEmail}
        message={message}
        label="Alamat Email"
        type="email-address"
        placeholder="Masukkan email"
        required
        onSubmit={() => void submit()}
      />
      <ButtonMain
        title="Reset Kata Sandi"
        onPress={() => void submit()}
        disabled={!email || Boolean(message)}
        isLoad={isLoading}
      />
      <ToastAuth visible={shown === 'limit'} type="forgot" onClose={hide} />
      <ModalSuccess
        opened={shown === 'sent'}
        setOpened={hide}
        from="register"
        illustration={
          <Image
            source={forgotPasswordModalIlustration}
            style={{ width: 300, height: 150 }}
            resizeMode="contain"
          />
        }
        title="Lupa Password"
        desc={`Link reset kata sandi telah dikirim ke email ${email}. Mohon cek email Anda.`}
        btnText="Mengerti"
        onPress={() => {
          hide();
          setEmail(undefined);
          nav.goBack();
        }}
      />
    </AuthPage>
  );
}
