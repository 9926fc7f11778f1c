/*
 * Checks what outlives a run of the app by starting several stores on one mocked storage. A test
 * signs in, lets the write finish, starts another store with the same or another key and looks at
 * what that one restores. Two stores that run side by side stand for two tabs. Writes are
 * asynchronous, so a short wait has to come between a change and the next start.
 */
import mockStorage from '@react-native-async-storage/async-storage';
import { configureStore } from '@reduxjs/toolkit';
import { dispatcher, LOGIN_STATE } from '../../core/session/actions';
import { saveDraft, setInfoUserData, setLogoutSuccess } from '../../core/session/profile';
import { wait } from '../../foundation/wait';
import { changeAppState } from '../../platform/app/appState';
import { storage } from '../../platform/storage/storage';
import { rootReducer } from '../rootReducer';
import { cipher } from './cipher';
import { persist, withRestoring } from './persistence';

/**
 * One start of the app. The store of an earlier run isn't shut down: it goes on listening, which
 * the tests with two tabs rely on.
 */
async function run(secret: string) {
  const store = configureStore({ reducer: withRestoring(rootReducer) });
  await persist(store, secret);
  return store;
}

/**
 * Going to the background writes at once instead of after the 300 ms pause. Coming back to active
 * lets the next call be a change of state again.
 */
const leave = async () => {
  changeAppState('background');
  changeAppState('active');
  await wait(10);
};

/**
 * The new token makes the store write without the pause, so 10 ms are enough. The write starts
 * after the three dispatches, so it already holds the walkthrough. The infoUser slice isn't among
 * the persisted ones.
 */
async function signInAndStop(secret: string) {
  const { dispatch } = await run(secret);
  dispatch(LOGIN_STATE.SUCCESS({ token: 'a-bearer-token' }));
  dispatch(dispatcher.setWalkthroughCore({ key: 'preOrder', value: true }));
  dispatch(setInfoUserData('hasPostpaid', true));
  await wait(10);
}

test('the sign-in survives a restart, every other slice starts afresh', async () => {
  await signInAndStop('key');
  const state = (await run('key')).getState();
  expect(state.login.authToken).toBe('a-bearer-token');
  expect(state.core.walkthrough.preOrder).toBe(true);
  expect(state.infoUser.hasPostpaid).toBe(false);
});

test('nothing can be read without the key', async () => {
  await signInAndStop('key');
  expect(await storage.get('root')).not.toContain('token');
  expect((await run('another key')).getState().login.authToken).toBe('');
});

// The token is still in the state after LOGOUT. While isLoading is set, the keeper notes that
// token as ended, so it stores an empty session even after RESET has cleared the flag.
test('who has begun to sign out is signed out though the app closes first', async () => {
  await signInAndStop('key');
  const { dispatch } = await run('key');
  dispatch(LOGIN_STATE.LOGOUT());
  // A message leads to an order meanwhile.
  dispatch(LOGIN_STATE.RESET());
  await wait(10);
  expect((await run('key')).getState()).toMatchObject({
    core: { auth: null },
    login: { authToken: '', isLoading: false },
  });
});

// hexToBytes throws here before any decryption, and the restoring turns that into an empty state.
test('a damaged text starts clean', async () => {
  await storage.set('root', 'not hex at all');
  expect((await run('key')).getState().login.authToken).toBe('');
});

test('without a key nothing is written', async () => {
  await signInAndStop('');
  expect(await storage.get('root')).toBeNull();
});

/**
 * Both halves are needed: a stored state with just one of auth and authToken is dropped as a
 * whole.
 */
const SESSION = { core: { auth: { token: 'old' } }, login: { authToken: 'old' } };

test.each([
  [
    'a field that an older version did not store has its first value',
    SESSION,
    { login: { authToken: 'old', message: '' } },
  ],
  [
    'null counts as missing',
    { ...SESSION, core: { ...SESSION.core, userData: null, walkthrough: null }, complete: null },
    { core: { userData: {}, walkthrough: { countSelfSkipped: 0 } }, complete: { areaData: [] } },
  ],
  ['a token without its session is none', { login: SESSION.login }, { login: { authToken: '' } }],
  [
    'nor does a session without its token leave a draft for the next seller',
    { core: { ...SESSION.core, data: { name: 'Toko' } } },
    { core: { auth: null, data: {} } },
  ],
  [
    'what ran when the app ended runs no more, what had ended has',
    {
      core: { isLoading: true, isSuccess: true },
      complete: { isLoadingComplete: true, isLoadingAreaData: true, isErrorDraft: true },
      login: { isLoading: true, isError: true, message: 'Terkunci' },
    },
    {
      core: { isLoading: false, isSuccess: true },
      complete: { isLoadingComplete: false, isLoadingAreaData: false, isErrorDraft: true },
      login: { isLoading: false, isError: true, message: 'Terkunci' },
    },
  ],
])('%s', async (_, left, expected) => {
  // Closed directly with the key, so that the storage can hold states that the app's own writing
  // wouldn't leave.
  await storage.set('root', cipher('key').close(JSON.stringify(left)));
  expect((await run('key')).getState()).toMatchObject(expected);
});

// The timer starts with the first change and isn't put off by later ones. Twenty changes, 30 ms
// apart, take about 600 ms, which leaves room for two writes at a pause of 300 ms. The last
// letters then depend on leaving the app.
test('a draft is written now and then while it grows, and at once when the app is left', async () => {
  await signInAndStop('key');
  const { dispatch } = await run('key');
  const writes = jest.spyOn(mockStorage, 'setItem').mockClear();
  for (let length = 1; length <= 20; length++) {
    dispatch(saveDraft({ name: 'x'.repeat(length) }));
    await wait(30);
  }
  expect(writes.mock.calls.length).toBeLessThanOrEqual(2);
  await leave();
  expect((await run('key')).getState().core.data).toEqual({ name: 'x'.repeat(20) });
});

const text = (value: string) => ({ value, error: false });
const draft = (companyName: string, ktpInfo: string, steps = false) => ({
  steps,
  formDoc: { companyName: text(companyName), ktpInfo: text(ktpInfo) },
});

test.each([
  [
    'loads the profile',
    dispatcher.profileSuccess({ _id: 'U1' }),
    { data: draft('Toko Maju', '', true), userData: { _id: 'U1' } },
  ],
  [
    'goes on with the draft as it was before',
    saveDraft(draft('Toko', '3175')),
    { data: draft('Toko Maju', '3175', true) },
  ],
])('what a tab has stored stays when an older one %s', async (_, action, expected) => {
  await signInAndStop('key');
  (await run('key')).dispatch(saveDraft(draft('Toko', '')));
  await leave();
  // Both start from the same draft, name "Toko" and no ktpInfo, which is the base for joining.
  // When the older one enters "3175", its name still equals the base, so the newer "Toko Maju"
  // wins, while "3175" is its own change and stays.
  const [older, newer] = [await run('key'), await run('key')];
  newer.dispatch(saveDraft(draft('Toko Maju', '', true)));
  await leave();
  older.dispatch(action);
  await leave();
  expect((await run('key')).getState().core).toMatchObject(expected);
});

// The older tab drops ktpImage, which the newer one has left as it was, so the removal counts;
// steps comes from the newer one. toEqual is needed here, as toMatchObject would overlook a
// ktpImage that came back.
test('what one tab removes stays away, though an older version has left gaps in the draft', async () => {
  const left = { formDoc: null, companyType: 'micro' };
  await signInAndStop('key');
  (await run('key')).dispatch(saveDraft({ ...left, ktpImage: 'ktp.jpg' }));
  await leave();
  const [older, newer] = [await run('key'), await run('key')];
  newer.dispatch(saveDraft({ ...left, ktpImage: 'ktp.jpg', steps: true }));
  await leave();
  older.dispatch(saveDraft(left));
  await leave();
  expect((await run('key')).getState().core.data).toEqual({ ...left, formDoc: {}, steps: true });
});

const full = () => Promise.reject(new Error('full'));

// When the write fails, the stored text is removed instead. When that fails too, the first 24
// characters of the text are noted under another key, and the next start removes a text that
// begins with them.
test.each([
  ['the write fails', false],
  ['removing it fails too', true],
])('a sign-out leaves no sign-in behind though %s', async (_, removalFails) => {
  await signInAndStop('key');
  const { dispatch } = await run('key');
  jest.spyOn(mockStorage, 'setItem').mockImplementationOnce(full);
  if (removalFails) jest.spyOn(mockStorage, 'removeItem').mockImplementationOnce(full);
  dispatch(setLogoutSuccess());
  await wait(10);
  expect((await run('key')).getState().login.authToken).toBe('');
  expect(await storage.get('root')).toBeNull();
  // The noted beginning may still be there, but it must not cost the next session its sign-in: 24
  // hex digits are the 12 bytes of the nonce, which is drawn anew for each write.
  await signInAndStop('key');
  expect((await run('key')).getState().login.authToken).toBe('a-bearer-token');
});
