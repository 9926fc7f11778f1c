/*
 * Lets an Android user choose a Google account through the phone's sign-in library and returns its
 * ID token, e-mail and name; both client IDs come from the app's config.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { config } from '../app/config';
import { os } from '../app/os';
import type { Google } from './google.types';

export type { GoogleAccount } from './google.types';

export const google: Google = {
  isOffered: os === 'android' && config('GOOGLE_WEB_CLIENT_ID') !== '',
  async signIn() {
    GoogleSignin.configure({
      webClientId: config('GOOGLE_WEB_CLIENT_ID'),
      iosClientId: config('GOOGLE_IOS_CLIENT_ID') || undefined,
      offlineAccess: true,
    });
    await GoogleSignin.hasPlayServices();
    const { data } = await GoogleSignin.signIn();
    // The sign-in can resolve without an account, which becomes a rejection here, as `Google`
    // promises.
    if (!data?.idToken) throw new Error('No Google account was chosen');
    return { idToken: data.idToken, email: data.user.email, name: data.user.name ?? '' };
  },
  async signOut() {
    await GoogleSignin.signOut();
  },
};
