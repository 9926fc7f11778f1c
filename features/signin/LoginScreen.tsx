/*
 * Draws the sign-in page and leaves its behaviour to useLogin, which supplies the field bindings,
 * the submit function and the error. Pressing the button and submitting from the password field
 * call the same submit. The other ways on are the reset of a forgotten password, the Google button
 * and the registration.
 */
import { Text, View } from 'react-native';
import { AuthPage } from '../../components/auth/AuthPage';
import { ButtonGoogleAuth } from '../../components/auth/ButtonGoogleAuth';
import { FieldRoom } from '../../components/auth/FieldRoom';
import { LinkLine } from '../../components/auth/LinkLine';
import { ToastAuth } from '../../components/auth/ToastAuth';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { FormMain } from '../../components/fields/FormMain';
import { useNav } from '../../core/navigation/navigation';
import { ImageFooterLoginNew } from '../../foundation/images/entrance';
import { ImageLogoVorna } from '../../foundation/images/logo';
import { makeStyles, row } from '../../foundation/theme';
import { useLogin } from './useLogin';

export function Login() {
  const styles = useStyles();
  const nav = useNav();
  // `error` is spread into ToastAuth, so its keys have to be props of that component; while it is
  // visible, the link to the registration is left out. `changePassword` must come after the spread
  // of bind('password'), since the later prop wins over a handler from the binding.
  const { bind, changePassword, isLoading, canSubmit, submit, error } = useLogin();
  return (
    <AuthPage footer={ImageFooterLoginNew}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          Login Penjual
        </Text>
        <ImageLogoVorna height={48} />
      </View>
      <View style={styles.fields}>
        <FieldRoom>
          <FormMain {...bind('email')} type="email-address" />
        </FieldRoom>
        <FieldRoom>
          <FormMain
            {...bind('password')}
            onChangeText={changePassword}
            secureTextEntry
            onSubmit={submit}
          />
        </FieldRoom>
      </View>
      {error.visible && <ToastAuth {...error} />}
      <ButtonMain title="Login" onPress={submit} disabled={!canSubmit} isLoad={isLoading} />
      <LinkLine
        text="Lupa Kata Sandi? "
        link="Atur Ulang Kata Sandi"
        onPress={() => nav.navigate('forgot')}
      />
      <ButtonGoogleAuth />
      {!error.visible && (
        <LinkLine
          text="Belum punya akun? "
          link="Daftar Sekarang"
          onPress={() => nav.navigate('register')}
        />
      )}
    </AuthPage>
  );
}

/**
 * The title may shrink, so a large font wraps it instead of pushing the logo out of the row.
 */
const useStyles = makeStyles((_, text) => ({
  header: { ...row, justifyContent: 'space-between', paddingVertical: 8 },
  // The last field's free line is room enough before the button.
  fields: { marginBottom: -12 },
  title: { ...text.bold22, flexShrink: 1 },
}));
