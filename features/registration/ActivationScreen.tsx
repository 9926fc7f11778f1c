import { AuthPage } from '../../components/auth/AuthPage';
import { LockTitle } from '../../components/auth/LockTitle';
import { NewPasswordFields } from '../../components/auth/NewPasswordFields';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonMainLine } from '../../components/buttons/ButtonMainLine';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { BackButton } from '../../components/headers/BackButton';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { ActiveBadge } from './parts/ActiveBadge';
import { useActivation } from './useActivation';

/** Opens from the mailed link. Another link starts over. */
export function ActivationAccount({ route }: ScreenProps<'activate'>) {
  const token = route.params?.token ?? '';
  return <ActivationForm key={token} token={token} />;
}

function ActivationForm({ token }: { token: string }) {
  const nav = useNav();
  const activation = useActivation(token);
  const { account, password, isActive } = activation;
  return (
    <AuthPage header={nav.canGoBack() ? <BackButton onPress={nav.goBack} /> : undefined}>
      <LockTitle title="Atur Kata Sandi" />
      {isActive && <ActiveBadge onClose={() => nav.navigate('login')} />}
      <FormMain
        label="Alamat Email"
        placeholder="Masukkan email"
        value={account.email ?? ''}
        disabled={false}
      />
      <NewPasswordFields value={password} canEdit={!isActive} onSubmit={activation.submit} />
      <ButtonMain
        title="Simpan"
        onPress={activation.submit}
        disabled={isActive || !password.canSave}
        isLoad={activation.isBusy}
      />
      {activation.hasFailed && (
        <ButtonMainLine title="Masuk" onPress={() => nav.navigate('login')} />
      )}
      <ModalSuccess
        opened={activation.isDone}
        setOpened={activation.setDone}
        title="Pendaftaran Berhasil"
        desc="Silahkan lengkapi data toko/perusahaan Anda sebelum mulai berjualan"
        btnText="Lengkapi Data"
        onPress={activation.signIn}
      />
    </AuthPage>
  );
}
