import { isTestBuild } from '../app/config';
import type { Google, GoogleAccount } from './google.types';

export type { GoogleAccount } from './google.types';

/**
 * The browser's form, for builds against the stand-in marketplace: it "chooses" this account, whose
 * token is its e-mail. Tests set it; null is a user who closes the dialog.
 */
export const browserGoogle: { account: GoogleAccount | null } = {
  account: { idToken: 'budi@majujaya.example', email: 'budi@majujaya.example', name: 'Budi' },
};

/** Browser tests set the account in the page, before or after this code has come. */
const chosen = () => {
  const { googleAccount = browserGoogle.account } = globalThis as {
    googleAccount?: GoogleAccount | null;
  };
  return googleAccount;
};

export const google: Google = {
  isOffered: isTestBuild,
  async signIn() {
    const account = chosen();
    if (!account) throw new Error('No Google account was chosen');
    return account;
  },
  signOut: () => Promise.resolve(),
};
