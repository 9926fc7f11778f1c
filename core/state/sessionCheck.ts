import { appStore } from './storeReference';

const tokenNow = () => appStore().getState().login.authToken;

/**
 * Begins with the session of now and says later whether it still runs. What one seller asked for
 * or entered must never reach the next; what began with nobody signed in may end so.
 *
 *     const isSameSession = sessionCheck();
 *     const photo = await media.camera();
 *     if (!isSameSession()) return;
 */
export function sessionCheck(): () => boolean {
  const token = tokenNow();
  return () => tokenNow() === token;
}
