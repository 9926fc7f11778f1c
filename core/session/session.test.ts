/*
 * Runs the session's thunks on a store from `openStore`, against a marketplace that the tests
 * steer through `market.control`: its routes can refuse, drop or answer with a status, and its
 * request list shows what was sent. The tests cover signing in, loading the profile and the terms,
 * and signing out. Several of them are races, where an answer or a timer of one session meets the
 * next one, so the order of the dispatches matters there.
 */
import { retrieveData, VAR_STORAGE } from '../../foundation/deviceStorage';
import { reports } from '../../platform/reporting/reports';
import { openStore } from '../../testing/openStore';
import { until } from '../../testing/until';
import { LOGIN_STATE } from './actions';
import { onSignOut } from './onSignOut';
import { keepStrength } from './passwordStrength';
import { getProfile, setLogoutSuccess, setWalkthroughCore } from './profile';
import { loginByGoogle, loginUser, logoutSession, logoutUser } from './signIn';
import { getTNCStatus, getTNCStatusReset } from './terms';

const email = 'budi@majujaya.example';
const password = 'Rahasia123';

beforeEach(() => {
  // Emptied in place, as the code that reports holds this same array; otherwise one test would
  // read the reports of another.
  reports.length = 0;
});
afterEach(() => jest.useRealTimers());

test.each([
  ['plain texts', { email, password }],
  ['the fields of a form', { email: { value: email }, password: { value: password } }],
])('a sign-in with %s keeps the reply and no password', async (_, form) => {
  const { dispatch, state } = await openStore();
  const onDone = jest.fn();
  await dispatch(loginUser(form, onDone));
  expect(onDone).toHaveBeenCalledWith(true);
  expect(state().login).toMatchObject({ isSuccess: true, isModalSLANewUser: true });
  expect(state().core.auth?.token).toBe(state().login.authToken);
  // Looks through the whole state and the reports at once, so a password kept under any key of
  // either would be found.
  expect(JSON.stringify([state(), reports])).not.toContain(password);
  expect(reports.at(-1)).toMatchObject({
    name: 'Login_Seller',
    data: { status: 'Success', error_message: 'success', method: 'Manual' },
  });
});

test.each([
  ['/login', { refuse: 'Kata sandi salah', code: 202 }, 'Kata sandi salah'],
  ['/login', { refuse: 'Terkunci', code: 423 }, 'Terkunci'],
  ['/login', { status: 401 }, expect.stringMatching(/./)],
  ['/login', { withoutData: true }, 'Something went wrong'],
  ['/login-google', { refuse: 'Belum terdaftar', code: 202 }, 'Belum terdaftar'],
  ['/login-google', { status: 404 }, 'Email belum terdaftar'],
  ['/login-google', { drop: true }, 'Network Error'],
])('%s with %j ends as a failure', async (path, fault, message) => {
  const { market, dispatch, state } = await openStore();
  // Each row of the table lays its own fault over the sign-in route; the rest of the marketplace
  // answers as usual.
  market.control.route({ method: 'POST', path, ...fault });
  const onDone = jest.fn();
  if (path === '/login') await dispatch(loginUser({ email, password }, onDone));
  else await dispatch(loginByGoogle({ id_token: email }, onDone));
  // Exactly one call, with false: a failed sign-in must neither leave the screen waiting nor call
  // it twice.
  expect(onDone.mock.calls).toEqual([[false]]);
  expect(state().login).toMatchObject({ isLoading: false, isError: true, message, authToken: '' });
});

test('only the password that signed in counts as weak, not one that was typed before', async () => {
  const { dispatch } = await openStore();
  await keepStrength('rahasia');
  await dispatch(loginUser({ email, password }));
  expect(await retrieveData(VAR_STORAGE.CHANGE_PASSWORD)).toBe('true');
  await keepStrength('rahasia');
  // A Google sign-in carries no password, so `loginByGoogle` drops what was kept for the one typed
  // just before.
  await dispatch(loginByGoogle({ id_token: email }));
  expect(await retrieveData(VAR_STORAGE.CHANGE_PASSWORD)).toBeUndefined();
});

test('the profile is loaded once at a time and replaced as a whole', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  // The second call finds the first still under way and sends nothing, hence one request for two
  // dispatches.
  await Promise.all([dispatch(getProfile()), dispatch(getProfile())]);
  expect(market.control.requests()).toHaveLength(1);
  const first = state().core.userData;
  await dispatch(getProfile());
  expect(state().core.userData).toEqual(first);
  // Equal content in another object shows that the reply took the place of the old data.
  expect(state().core.userData).not.toBe(first);

  market.control.route({ method: 'GET', path: '/seller/profile', refuse: 'Gangguan' });
  await dispatch(getProfile());
  // A refused reload only adds the error: the profile loaded before stays, and still counts as
  // complete.
  expect(state().core).toMatchObject({ isError: true, message: 'Gangguan', statComplete: true });
  expect(state().core.userData).toEqual(first);
});

test('the terms status is asked once at start, and again once the seller has agreed', async () => {
  const { market, dispatch } = await openStore({ signedIn: true });
  await dispatch(getTNCStatus());
  // Comes within the 5000 ms for which an answer counts as new, so it returns before sending.
  await dispatch(getTNCStatus());
  expect(market.control.requests()).toHaveLength(1);
  // The age of an answer is looked up by the data object in the state. Once the reset has replaced
  // that object no age is found, and the next call asks again at once.
  dispatch(getTNCStatusReset());
  await dispatch(getTNCStatus());
  expect(market.control.requests()).toHaveLength(2);
});

test('a profile that arrives after the sign-out reaches nobody', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  // Not awaited, so that the sign-out and the next sign-in both happen while this request is under
  // way.
  const late = dispatch(getProfile());
  dispatch(setLogoutSuccess());
  dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  await late;
  expect(state().core).toMatchObject({ userData: {}, statComplete: false });
});

test('the delayed sign-out of a former session leaves the new one alone', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  jest.useFakeTimers();
  dispatch(logoutUser());
  dispatch(setLogoutSuccess());
  const token = market.signIn();
  dispatch(LOGIN_STATE.SUCCESS({ token }));
  // Well past the 500 ms of `logoutUser`. Its timer finds another token than the one it began with
  // and leaves the state alone.
  jest.advanceTimersByTime(1000);
  expect(state().login.authToken).toBe(token);
  // This time the token is still the same when the timer fires, so the session does end.
  dispatch(logoutUser());
  jest.advanceTimersByTime(1000);
  expect(state().login.authToken).toBe('');
});

test('a sign-out at the server ends the session there and here', async () => {
  const { market, dispatch, state } = await openStore({ signedIn: true });
  const token = state().login.authToken;
  // Refuses once only: the first try must keep the token, and the second one gets through with it.
  market.control.route({ method: 'POST', path: '/auth/logout', refuse: 'Gagal', times: 1 });
  await dispatch(logoutSession(token));
  expect(state().login).toMatchObject({ isError: true, message: 'Gagal', authToken: token });
  await dispatch(logoutSession(token));
  // `logoutSession` resolves before the timers of `endSession` have fired, so the empty token has
  // to be waited for.
  await until(() => state().login.authToken === '');
  expect(market.state.sessions).toEqual({});
});

test('every step of a sign-out runs once, whatever another one does', async () => {
  const { dispatch } = await openStore({ signedIn: true });
  const step = jest.fn();
  // The failing step is registered first, to show that its rejection doesn't keep the next one
  // from running.
  const stops = [onSignOut(() => Promise.reject(new Error('full'))), onSignOut(step)];
  dispatch(setWalkthroughCore('preOrder', true));
  await Promise.resolve();
  expect(step).not.toHaveBeenCalled();
  dispatch(setLogoutSuccess());
  // Signing out again with no session in between must not run the steps a second time.
  dispatch(setLogoutSuccess());
  await Promise.resolve();
  expect(step).toHaveBeenCalledTimes(1);
  for (const stop of stops) stop();
  // A new session makes the next sign-out a real one, so the count stays at 1 only because the
  // steps were taken off.
  dispatch(LOGIN_STATE.SUCCESS({ token: 'next' }));
  dispatch(setLogoutSuccess());
  await Promise.resolve();
  expect(step).toHaveBeenCalledTimes(1);
});
