import { useNav } from '../../core/navigation/navigation';
import { loginByGoogle } from '../../core/session/signIn';
import { useAppDispatch } from '../../core/state/appState';
import { tellFailure } from '../../core/state/makeSure';
import { IconGoogle } from '../../foundation/icons/drawn';
import { makeStyles } from '../../foundation/theme';
import { UserError } from '../../platform/userError';
import { google } from '../../platform/web/google';
import type { GoogleAccount } from '../../platform/web/google.types';
import { ButtonMainLine } from '../buttons/ButtonMainLine';
import { GapAuthOptions } from './GapAuthOptions';

type ButtonGoogleAuthProps = {
  type?: 'login' | 'register';
  /** Called in place of the sign-in when a new seller registers. */
  onAuthGoogle?: (account: GoogleAccount) => void;
};

/** A closed chooser and a phone without Google's services look alike: nothing happens. */
async function chooseAccount() {
  try {
    const account = await google.signIn();
    // So that the next press shows the chooser again.
    await google.signOut();
    return account;
  } catch {
    return undefined;
  }
}

/** The other way in, below the form. Builds that can't ask Google go without it. */
export function ButtonGoogleAuth({ type = 'login', onAuthGoogle }: ButtonGoogleAuthProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const nav = useNav();

  async function choose() {
    const account = await chooseAccount();
    if (!account) return;
    if (type === 'register') return onAuthGoogle?.(account);
    const outcome = await dispatch(loginByGoogle({ id_token: account.idToken }));
    // What was never sent says nothing of the account.
    const isUnknown = outcome.end === 'refused' && !(outcome.cause instanceof UserError);
    if (!isUnknown) return;
    nav.navigate('register');
    tellFailure(outcome);
  }

  if (!google.isOffered) return null;
  return (
    <>
      <GapAuthOptions />
      <ButtonMainLine
        title={`${type === 'register' ? 'Daftar' : 'Login'} dengan Google`}
        customLogo={<IconGoogle width={20} height={20} />}
        styleContainer={styles.body}
        styleText={styles.label}
        onPress={() => void choose()}
      />
    </>
  );
}

const useStyles = makeStyles((c) => ({
  body: { borderColor: c.border },
  label: { color: c.text },
}));
