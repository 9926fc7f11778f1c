import { selectToken } from '../../core/session/selectors';
import { appStore } from '../../core/state/storeReference';
import { UserError } from '../../platform/userError';
import { chatApp } from './cloudApp';
import { isSignedIn, signInWithCustomToken } from './signIn';

/**
 * The chat's database and files wait for the sign-in to them. Their first use starts it, and so does
 * the next one after a failure.
 */
async function entered() {
  const { dispatch, getState } = appStore();
  const token = selectToken(getState());
  if (!isSignedIn(token)) await dispatch(signInWithCustomToken(token));
  if (!isSignedIn(token)) throw new UserError('Chat belum dapat dibuka, silakan coba lagi.');
  return chatApp();
}

export const firestore = () => ({ firestoreConnection: async () => (await entered()).db });
export const storage = () => ({ storageConnection: async () => (await entered()).files });
export const authentication = () => ({
  authenticationConnection: async () => (await chatApp()).auth,
});
