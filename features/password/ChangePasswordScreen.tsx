/*
 * Shows three password fields, the rules for a new password and, after a successful save, a dialog
 * that leads to a new sign-in. State, checks and requests live in `useChangePassword`; this
 * component ties them to the fields, the button and the dialog. While a save is running the button
 * is disabled and changes its title.
 */
import { PasswordRules } from '../../components/auth/PasswordRules';
import { Illustration } from '../../components/base/Illustration';
import { LoaderComponent } from '../../components/base/LoaderComponent';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ModalMain } from '../../components/dialogs/ModalMain';
import { FormMain } from '../../components/fields/FormMain';
import { Page } from '../../components/page/Page';
import type { ScreenProps } from '../../core/navigation/navigation';
import { ImageSuccessCheck } from '../../foundation/images';
import { useChangePassword } from './useChangePassword';

export function ChangePassword({ route }: ScreenProps<'changePassword'>) {
  // The route may come without parameters, and the token is then undefined. `enterPassword` must
  // stay behind the spread of `bind('new_password')`, because the later prop wins; otherwise a
  // corrected password would not have its repetition checked again.
  const { bind, isLoading, ...password } = useChangePassword(route.params?.token);
  return (
    <Page
      title="Atur Kata Sandi"
      white
      contentStyle={{ gap: 16 }}
      footer={
        <ButtonMain
          title={isLoading ? 'Loading...' : 'Simpan'}
          disabled={isLoading || !password.canSave}
          onPress={password.save}
        />
      }
    >
      <FormMain {...bind('old_password')} secureTextEntry disabled={password.hasPassword} />
      <FormMain {...bind('new_password')} secureTextEntry onChangeText={password.enterPassword} />
      <FormMain {...bind('password_confirmation')} secureTextEntry />
      <PasswordRules
        password={password.newPassword}
        title=" Kata sandi harus memiliki:"
        names={[' Minimal 8 Karakter', ' Huruf besar', ' Huruf Kecil', ' Angka']}
      />
      <LoaderComponent loading={isLoading} />
      <ModalMain
        visible={password.isDone}
        illustration={<Illustration source={ImageSuccessCheck} width={100} height={100} />}
        title="Kata Sandi Berhasil Diubah"
        description="Silakan melakukan login kembali"
        buttonTitle="Login Kembali"
        onButtonPress={password.signInAgain}
      />
    </Page>
  );
}
