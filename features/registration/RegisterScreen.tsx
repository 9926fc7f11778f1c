/*
 * The page for registering as a seller, by hand or with a Google account. A single hook holds the
 * whole state, and its result is spread into the fields and the success dialog, so the parts of
 * the page cannot disagree. Whether `google` is set decides the most: which fields are asked for,
 * the button's text and what happens after success. Problems appear in a dialog of their own and
 * leave the page in place.
 */
import { Text, View } from 'react-native';
import { AuthPage } from '../../components/auth/AuthPage';
import { ButtonGoogleAuth } from '../../components/auth/ButtonGoogleAuth';
import { FieldRoom } from '../../components/auth/FieldRoom';
import { HeaderAuth } from '../../components/auth/HeaderAuth';
import { Illustration } from '../../components/base/Illustration';
import { ButtonMain } from '../../components/buttons/ButtonMain';
import { ButtonMainLine } from '../../components/buttons/ButtonMainLine';
import { ButtonText } from '../../components/buttons/ButtonText';
import { Checkbox } from '../../components/choices/Checkbox';
import { ModalMain } from '../../components/dialogs/ModalMain';
import { ModalSuccess } from '../../components/dialogs/ModalSuccess';
import { FormMain } from '../../components/fields/FormMain';
import { useNav, type ScreenProps } from '../../core/navigation/navigation';
import { emailRegisterModal } from '../../foundation/illustrations/entrance';
import { makeStyles, row } from '../../foundation/theme';
import { useRegister } from './useRegister';

/**
 * Taken from the hook's return type, so the parts below follow the hook when it changes and need
 * no list of props of their own.
 */
type Registering = ReturnType<typeof useRegister>;

export function Register({ route }: ScreenProps<'register'>) {
  const styles = useStyles();
  const nav = useNav();
  // A referral code that came with the route is handed to the hook; without params it is simply
  // undefined.
  const register = useRegister(route.params?.referral);
  // `google` is undefined for a registration by hand. Choosing an account sets it, and the button
  // for going on without Google passes undefined to the same function to return.
  const { google, problem, closeProblem } = register;
  return (
    <AuthPage
      header={<HeaderAuth navigation={nav} />}
      foot={
        <View style={styles.member}>
          <Text style={[styles.text, styles.question]}>Sudah punya akun Vorna UMKM?</Text>
          <ButtonMainLine title="Masuk" onPress={() => nav.navigate('login')} />
        </View>
      }
    >
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          Daftar Sebagai Penjual
        </Text>
        {google && (
          <Text style={styles.text}>
            {`Halo ${google.name} Anda mendaftar sebagai ${google.email}`}
          </Text>
        )}
      </View>
      <Fields {...register} />
      <Checkbox isTNC value={register.hasAgreed} onChangeValue={register.setAgreed} />
      <ButtonMain
        title={google ? 'Lanjutkan' : 'Daftar'}
        onPress={register.submit}
        disabled={!register.canSubmit}
        isLoad={register.isSending}
      />
      <ButtonGoogleAuth type="register" onAuthGoogle={register.chooseGoogle} />
      {google && (
        <View style={styles.way}>
          <ButtonText
            title="Daftar tanpa akun Google"
            onPress={() => register.chooseGoogle(undefined)}
          />
        </View>
      )}
      <ModalMain {...problem} onButtonPress={closeProblem} onBackdropPress={closeProblem} />
      <Success {...register} />
    </AuthPage>
  );
}

/**
 * With Google the name and e-mail fields are left out, because the account brings both and the
 * page's greeting shows them. Phone and referral code are asked for either way. A taken address is
 * reported as helper text at the e-mail field itself, so it is visible only in a registration by
 * hand.
 */
function Fields({ bind, isTaken, google }: Registering) {
  return (
    <View>
      {!google && (
        <>
          <FieldRoom>
            <FormMain {...bind('name')} autoCapitalize="words" />
          </FieldRoom>
          <FieldRoom>
            <FormMain
              {...bind('email')}
              type="email-address"
              helper={isTaken ? 'Email sudah terdaftar.' : undefined}
            />
          </FieldRoom>
        </>
      )}
      <FieldRoom>
        <FormMain {...bind('phone')} input="phone" types="phone" maxLength={15} />
      </FieldRoom>
      <FormMain {...bind('referal')} autoCapitalize="none" />
    </View>
  );
}

function Success({ isDone, google, finish, goToLogin, signIn, isSigningIn }: Registering) {
  // A Google user can be signed in straight from the dialog, so its button shows the progress of
  // that. Somebody who registered by hand must first open the confirmation mail, and is therefore
  // sent to the login page instead.
  const next = google
    ? {
        title: 'Pendaftaran Berhasil',
        desc: 'Silahkan lengkapi data toko/perusahaan Anda sebelum mulai berjualan',
        btnText: 'Lengkapi Data',
        onPress: signIn,
        isLoading: isSigningIn,
      }
    : {
        illustration: <Illustration source={emailRegisterModal} height={150} />,
        title: 'Konfirmasi Email',
        desc: 'Buka email untuk melanjutkan verifikasi akun',
        btnText: 'Mengerti',
        onPress: goToLogin,
      };
  // Closing goes through `finish`, whereas the dialog's button has the action chosen above.
  return <ModalSuccess opened={isDone} setOpened={finish} from="register" {...next} />;
}

const useStyles = makeStyles((_, text) => ({
  head: { gap: 8 },
  title: text.bold20,
  text: { ...text.regular14, lineHeight: 21 },
  way: { alignItems: 'center' },
  member: { ...row, justifyContent: 'space-between', gap: 12 },
  question: { flexShrink: 1 },
}));
