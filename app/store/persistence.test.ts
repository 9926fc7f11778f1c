import { configureStore } from '@reduxjs/toolkit';
import { dispatcher, LOGIN_STATE } from '../../core/session/actions';
import { setInfoUserData } from '../../core/session/profile';
import { wait } from '../../foundation/wait';
import { storage } from '../../platform/storage';
import { rootReducer } from '../rootReducer';
import { cipher } from './cipher';
import { persist, withRestoring } from './persistence';

async function run(secret: string) {
  const store = configureStore({ reducer: withRestoring(rootReducer) });
  await persist(store, secret);
  return store;
}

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

test('a damaged text starts clean', async () => {
  await storage.set('root', 'not hex at all');
  expect((await run('key')).getState().login.authToken).toBe('');
});

test('without a key nothing is written', async () => {
  await signInAndStop('');
  expect(await storage.get('root')).toBeNull();
});

test('a field that an older version did not store has its first value', async () => {
  await signInAndStop('key');
  const older = { login: { authToken: 'old' } };
  await storage.set('root', cipher('key').close(JSON.stringify(older)));
  expect((await run('key')).getState().login).toMatchObject({ authToken: 'old', message: '' });
});
