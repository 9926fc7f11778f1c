/*
 * The page where the owner of a new account sets a password. The hook takes the token from the
 * route and supplies the account, the password fields' state and the progress; the page itself
 * merely shows these. An account that is active already gets a badge, and both the fields and the
 * button are locked. Otherwise saving leads either to a success dialog, whose button signs the
 * user in, or to an extra button for the login page.
 */
import { Text, View } from 'react-native';
import { AuthPage } from '../../components/auth/AuthPage';
import { LockTitle } from '../../components/auth/LockTitle';
import { NewPasswordFields } from '../../components/auth/NewPasswordFields';
import { ButtonIcon } from '../../components/buttons/ButtonIcon';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonMainLine } from '../../components/buttons/ButtonMainLine';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { BackButton } from '../../components/headers/BackButton';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { IconCloseX, IconInfoDanger } from '../../foundation/icons/common';
import { makeStyles, row } from '../../foundation/theme';
import { useActivation } from './useActivation';

/** Opens from the mailed link. */
export function ActivationAccount({ route }: ScreenProps<'activate'>) {
  // The page can be the first one in the app when a link opens it. There is then nothing to go
  // back to, so the back button is shown only if `canGoBack` says so.
  const nav = useNav();
  const activation = useActivation(route.params?.token ?? '');
  // `isActive` and `password.canSave` together decide whether the button can be pressed: an active
  // account blocks it even if the password would do.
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

/** Somebody has opened the link of an account that needs no activation any more. */
function ActiveBadge({ onClose }: { onClose: () => void }) {
  // Closing the badge does not just hide it: the page passes a handler that goes to the login
  // page, and the button's label says so.
  const styles = useStyles();
  return (
    <View style={styles.box} role="alert">
      <IconInfoDanger />
      <Text style={styles.text}>Akun Anda Sudah Aktif</Text>
      <ButtonIcon icon={<IconCloseX />} label="Ke halaman login" onPress={onClose} />
    </View>
  );
}

const useStyles = makeStyles((c, text) => ({
  box: { ...row, gap: 12, padding: 12, borderRadius: 8, backgroundColor: c.errorAccent },
  text: { ...text.semiBold14, flex: 1, color: c.danger },
}));
