/*
 * Tests the chat sign-in against a simulated marketplace and cloud: the custom token is fetched,
 * its claims are stored, and then the cloud signs the user in. The cases cover calls that share
 * one sign-in, failures followed by a new try, and a sign-out that overtakes a sign-in. Each test
 * opens its own store, and routes with "times: 1" disturb a single request, so that the next one
 * gets the ordinary answer.
 */
import { LOGIN_STATE } from '../../core/session/actions';
import { getProfile, setLogoutSuccess } from '../../core/session/profile';
import { decryptedMessage } from '../../foundation/decryptedMessage';
import { openStore } from '../../testing/openStore';
import { until } from '../../testing/until';
import { onAuthStateChange, signInWithCustomToken } from './actions';
import { chatApp, initializeApps } from './cloudApp';
import { firestore } from './connection';
import type { ChatRoom } from './types';

const TOKEN = '/firebase-chat-custom-token';
const rooms = { path: ['room-users'] };

/**
 * The token is read once, on return, so it stays that of the first session even after a test has
 * signed out.
 */
async function open() {
  const app = await openStore({ signedIn: true });
  await app.dispatch(getProfile());
  return { ...app, token: app.state().login.authToken };
}

test('the sign-in brings the key with which the texts can be read', async () => {
  const { market, dispatch, state, token } = await open();
  await dispatch(signInWithCustomToken(''));
  expect(market.control.requests(TOKEN)).toHaveLength(0);
  // The second call finds the first under way with the same token and gets its promise, hence one
  // request for two calls.
  await Promise.all([
    dispatch(signInWithCustomToken(token)),
    dispatch(signInWithCustomToken(token)),
  ]);
  expect(market.control.requests(TOKEN)).toHaveLength(1);
  expect(state().inbox).toMatchObject({ user: { uid: 'seller-majujaya' }, isSuccess: true });

  const db = await firestore().firestoreConnection();
  const found = await db.get({ ...rooms, where: [['userId', 'array-contains', 'buyer-rina']] });
  const room = found[0]?.data as ChatRoom | undefined;
  const key = state().inbox.privateKey;
  const text = await decryptedMessage(
    room?.lastMessage,
    key,
    room?.decipher?.iv,
    room?.decipher?.tag,
  );
  expect(text).toBe('Selamat pagi, apakah bisa dikirim hari ini?');
});

test('whoever needs the database first signs in, again after a failure', async () => {
  const { market, state } = await open();
  market.control.route({ method: 'GET', path: TOKEN, status: 500, times: 1 });
  const { firestoreConnection } = firestore();
  await expect(firestoreConnection()).rejects.toThrow();
  expect(state().inbox.isError).toBe(true);
  // "x" has no dot, so claimsOf finds no payload and the parsing throws before SIGN_IN.start is
  // dispatched.
  const withoutToken = { method: 'GET', path: TOKEN, data: { token: 'x' }, times: 1 };
  market.control.route(withoutToken);
  await expect(firestoreConnection()).rejects.toThrow('Chat belum dapat dibuka');
  expect(state().inbox.message).toMatch(/^Maaf, sistem/);
  const db = await firestoreConnection();
  expect(await db.get(rooms)).toHaveLength(2);
});

test('a reported user starts the inbox, none starts the sign-in', async () => {
  const { dispatch, state } = await open();
  const { auth } = await chatApp();
  // With nobody signed in, the first report has no user and must start the sign-in; the user which
  // that brings then starts the inbox.
  await auth.signOut();
  const stop = await dispatch(onAuthStateChange());
  await until(() => state().inbox.data.length === 2);
  stop();
});

test('a sign-in that ends after the sign-out leaves nobody signed in', async () => {
  const { market, dispatch, state, token } = await open();
  const { auth } = await chatApp();
  await auth.signOut();
  const users: unknown[] = [];
  const stop = auth.onChange((user) => users.push(user));
  market.control.route({ method: 'POST', path: '/cloud/sign-in', delayMs: 50, times: 1 });
  const signingIn = dispatch(signInWithCustomToken(token));
  // The key comes with SIGN_IN.start, before the cloud is asked. Waiting for it and then for the
  // request puts the sign-out in the middle of the delayed cloud call.
  await until(() => state().inbox.privateKey !== null);
  await until(() => market.control.requests('/cloud/sign-in').length > 0);
  dispatch(setLogoutSuccess());
  await signingIn;
  // The sign-out waits in the queue behind the sign-in, so the user may still be reported briefly;
  // only the last report counts.
  await until(() => users.length > 2);
  expect(users.at(-1)).toBeNull();
  expect(state().inbox.user).toBeNull();

  // A new session must be able to sign in after the one that was cut off.
  dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  await expect(firestore().firestoreConnection()).resolves.toBeDefined();
  stop();
});

test('the settings are noted once', async () => {
  await initializeApps();
  // The second call resolves to the error instead of rejecting with it.
  expect(await initializeApps()).toEqual(new Error('error initializeApp'));
});
