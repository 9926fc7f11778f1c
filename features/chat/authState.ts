import type { Thunk } from '../../core/state/appState';
import { sessionCheck } from '../../core/state/sessionCheck';
import { noop } from '../../foundation/values';
import type { Stop } from '../../platform/cloud/cloud.types';
import { FIREBASE_AUTH_CUSTOM_TOKEN as SIGN_IN } from './actionTypes';
import { failureText } from './cloudApp';
import { authentication } from './connection';
import { firestoreGetInbox } from './operations/inbox';
import { stopOf } from './operations/listen';
import { signInWithCustomToken } from './signIn';

/** What the failure is while the seller, whom the chat doesn't know yet, is being signed in. */
export const SIGNING_IN = 'error';

/**
 * Follows the sign-in to the chat: with a user the inbox goes live, without one the seller is
 * signed in. The stop function ends both.
 */
export const onAuthStateChange =
  (receiveStop: (stop: Stop) => void = noop): Thunk<Promise<Stop>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck();
    let stopInbox: Stop = noop;
    let stopFollowing: Stop = noop;
    const stop = () => {
      stopFollowing();
      stopInbox();
    };
    try {
      const auth = await authentication().authenticationConnection();
      stopFollowing = auth.onChange((user) => {
        if (!isSameSession()) return;
        if (user) {
          dispatch(SIGN_IN.success({ user }));
          stopInbox = stopOf(dispatch(firestoreGetInbox()));
          return;
        }
        void dispatch(signInWithCustomToken(getState().core.auth?.token));
        dispatch(SIGN_IN.failure({ message: SIGNING_IN }));
      });
    } catch (error) {
      dispatch(SIGN_IN.failure({ message: failureText(error) }));
    }
    receiveStop(stop);
    return stop;
  };
