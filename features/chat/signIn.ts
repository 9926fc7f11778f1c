import { onSignOut } from '../../core/session/onSignOut';
import type { Thunk } from '../../core/state/appState';
import { ask } from '../../core/state/send';
import { sessionCheck } from '../../core/state/sessionCheck';
import { base64ToBytes } from '../../foundation/base64';
import { createQueue } from '../../platform/timing/queue';
import { UserError } from '../../platform/userError';
import { USER } from '../../services';
import { FIREBASE_AUTH_CUSTOM_TOKEN as SIGN_IN, type TokenClaims } from './actionTypes';
import { chatApp, failureText } from './cloudApp';

/** The bearer token of the session that is signed in to the chat. */
let signedInWith = '';
let running: { token: string; done: Promise<unknown> } | undefined;

/** A sign-in that is still under way would undo the sign-out, or the next seller's sign-in. */
const inQueue = createQueue();

onSignOut(() => {
  if (!signedInWith && !running) return;
  signedInWith = '';
  running = undefined;
  return inQueue(async () => (await chatApp()).auth.signOut());
});

export const isSignedIn = (token: string) => token !== '' && token === signedInWith;

/** The token for the chat that the marketplace makes out for the seller. */
async function getCustomToken(token: string) {
  const answer = await ask(() => USER.getTokenAuth(token));
  if (!answer.ok) throw new UserError(answer.message);
  return answer.reply.data?.token ?? '';
}

/** What the token says; whether it is genuine is for the cloud to check. */
function claimsOf(customToken: string): TokenClaims {
  const [, payload = ''] = customToken.split('.');
  return JSON.parse(new TextDecoder().decode(base64ToBytes(payload)));
}

/**
 * Signs the seller in to the chat, and keeps the key of its texts. It never rejects: a failure is
 * what it resolves to. Who asks while it is under way gets the same one.
 */
export const signInWithCustomToken =
  (token = ''): Thunk<Promise<unknown>> =>
  (dispatch) => {
    if (!token) return Promise.resolve();
    if (running?.token === token) return running.done;
    const end = () => {
      if (running === own) running = undefined;
    };
    const own = { token, done: dispatch(enter(token)).finally(end) };
    running = own;
    return own.done;
  };

const enter =
  (token: string): Thunk<Promise<unknown>> =>
  async (dispatch) => {
    const isSameSession = sessionCheck();
    try {
      const customToken = await getCustomToken(token);
      const claims = claimsOf(customToken);
      if (!isSameSession()) return undefined;
      dispatch(SIGN_IN.start(claims));
      const { auth } = await chatApp();
      const result = await inQueue(async () =>
        isSameSession() ? auth.signIn(customToken) : undefined,
      );
      if (!result || !isSameSession()) return undefined;
      signedInWith = token;
      dispatch(SIGN_IN.success(result));
      return result;
    } catch (error) {
      if (!isSameSession()) return undefined;
      dispatch(SIGN_IN.failure({ message: failureText(error) }));
      return error;
    }
  };
