import { configureStore, createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { NETWORK_ERROR, readable } from '../../foundation/errors';
import { wait } from '../../foundation/wait';
import { reports } from '../../platform/reporting/reports';
import { UserError } from '../../platform/userError';
import * as services from '../../services';
import type { Answer } from '../../services/http/api';
import { inEnvelope } from '../../services/http/bareReply';
import type { ApiResponse } from '../../services/http/reply';
import { openStore } from '../../testing/openStore';
import { LOGIN_STATE } from '../session/actions';
import { setLogoutSuccess } from '../session/profile';
import { lacksCode200, neverRefused } from './refusals';
import { requestActions } from './requestActions';
import { ask, send, type Outcome } from './send';
import { bindStore, type AppStore } from './storeReference';

const GENERAL = 'Oops!! Something Went Wrong';
const answer = (data: unknown) => Promise.resolve({ data }) as Answer;
type Body<Data = unknown> = ApiResponse<Data> | Promise<ApiResponse<Data>>;
const reply = (body: Body) => async () => answer(await body);

beforeEach(() => {
  reports.length = 0;
});

test.each([
  ['a sign-in', undefined, undefined, true],
  ['the same session', 'a', 'a', true],
  ['a sign-out', 'a', undefined, false],
  ['another seller', 'a', 'b', false],
  ['somebody who signed in meanwhile', undefined, 'b', false],
])('an answer counts only for the session that asked: %s', async (_, before, after, counts) => {
  const { dispatch } = await openStore();
  const enter = (token?: string) =>
    dispatch(token ? LOGIN_STATE.SUCCESS({ token }) : setLogoutSuccess());
  enter(before);
  const asked = ask(reply({ data: 'KTP' }));
  enter(after);
  expect(await asked).toMatchObject(counts ? { reply: { data: 'KTP' } } : { end: 'outdated' });
});

test.each([
  ['a refusal by its code alone', { meta: { code: 404, success: true, message: 'Tidak ada' } }],
  ['a refusal', { meta: { code: 202, success: false, message: 'Tidak ada' } }],
])('%s speaks with the words of the server', async (_, body) => {
  await openStore();
  expect(await ask(reply(body), lacksCode200)).toMatchObject({ ok: false, message: 'Tidak ada' });
});

test('what the marketplace sends as null reads as if it were left out', async () => {
  await openStore();
  const profile = { name: null, phone_number: null };
  const data = { orders: [null, { files: { tax: null }, buyer: null }], paginator: null, profile };
  expect(await ask(reply({ data }))).toEqual({
    ok: true,
    // A phone number that is null was never given: the seller is asked for it.
    reply: { data: { orders: [{ files: {} }], profile: { phone_number: null } } },
  });
});

test.each([
  ['a page of several', { page: 1, pageCount: 3 }, 2],
  ['the last page', { page: 3, pageCount: 3 }, undefined],
  ['a page that is called the last', { page: 1, pageCount: 3, hasNextPage: false }, undefined],
])('after %s that names no next one there is page %p', async (_, paginator, nextPage) => {
  await openStore();
  const outcome = await ask(reply({ data: { paginator } }));
  expect(outcome).toMatchObject({ ok: true });
  const { data } = (outcome.ok && outcome.reply) as { data: { paginator: { nextPage?: number } } };
  expect(data.paginator.nextPage).toBe(nextPage);
});

test.each([
  ['an answer', (page: unknown) => answer(page)],
  ['a record without an envelope', (page: unknown) => inEnvelope(answer(page))],
])('a gateway’s page in place of %s is none, nothing at all is one', async (_, call) => {
  await openStore();
  for (const given of ['<html>', { message: 'Service Unavailable' }]) {
    const page = await ask(() => call(given), neverRefused);
    expect(page).toMatchObject({ end: 'unanswered' });
    expect(!page.ok && readable(page.message)).toBe(NETWORK_ERROR.SERVER_ERROR.message);
  }
  for (const given of ['', {}, []]) {
    expect(await ask(() => call(given), neverRefused)).toMatchObject({ ok: true });
  }
  expect(reports).toEqual([]);
});

test.each([true, 'record'] as const)(
  'no request takes a gateway’s page for an answer: %s',
  async (page) => {
    const { market } = await openStore({ signedIn: true });
    market.control.route({ method: '*', path: '/*', page });
    type Call = (...input: unknown[]) => Answer;
    const calls = Object.values(services).flatMap((area: object) =>
      Object.entries<Call>({ ...area }),
    );
    const successes = await Promise.all(
      // A list without entries passes for an id, a body and a form.
      calls.map(async ([name, call]) => {
        const { ok } = await ask(() => call([], [], []), neverRefused);
        return ok ? [name] : [];
      }),
    );
    expect(successes.flat()).toEqual([]);
    const writes = market.control.requests().filter(({ method }) => method !== 'GET');
    expect(writes.length).toBeGreaterThan(100);
  },
);

test.each([
  [new TypeError('undefined is not a function'), GENERAL, 1],
  [new UserError('File tidak ditemukan'), 'File tidak ditemukan', 0],
])('%s is told as "%s"', async (error, message, reported) => {
  await openStore();
  const outcome = await ask(() => {
    throw error;
  });
  expect(outcome).toMatchObject({ ok: false, message });
  expect(reports.filter(({ to }) => to === 'errors')).toHaveLength(reported);
});

type Name = { isLoading?: boolean; name?: string; message?: string };
const RENAME = requestActions<string>()('RENAME');

/** A store that can't take an empty name. */
function openNames() {
  const names = createReducer<Name>({}, (on) => {
    on.addCase(RENAME.start, () => ({ isLoading: true }));
    on.addCase(RENAME.success, (_, { payload: name }) => {
      if (!name) throw new TypeError('No name');
      return { name };
    });
    on.addCase(RENAME.failure, (_, { payload }) => ({ message: payload.message }));
  });
  const store = configureStore({ reducer: { names, login: () => ({ authToken: 'a' }) } });
  bindStore(store as unknown as AppStore);
  const rename = (
    body: Body<string>,
    read: Partial<{ success: () => string; failure: (_: string, cause: unknown) => object }> = {},
  ) =>
    store.dispatch(
      send(RENAME, reply(body) as () => Answer<string>, read as never) as unknown as UnknownAction,
    ) as unknown as Promise<Outcome>;
  return { store, rename };
}

const broken = () => {
  throw new TypeError('undefined is not a function');
};

test.each([
  ['the reducer throws', { data: '' }, {}, GENERAL],
  ['the reply can’t be read', { data: 'Maju' }, { success: broken }, GENERAL],
  [
    'the refusal can’t be read',
    { meta: { success: false, message: 'Ditolak' } },
    { failure: (message: string, cause: unknown) => (cause ? broken() : { message }) },
    'Ditolak',
  ],
  [
    'the screen has its own text',
    { meta: { success: false, message: 'Ditolak' } },
    { failure: () => ({ message: 'Nama sudah dipakai' }) },
    'Nama sudah dipakai',
  ],
])('when %s the record ends with the text that the caller gets', async (_, body, read, message) => {
  const { store, rename } = openNames();
  expect(await rename(body, read)).toMatchObject({ ok: false, message });
  expect(store.getState().names).toEqual({ message });
});

test('the store keeps the newest answer, each caller has his own', async () => {
  const { store, rename } = openNames();
  const late = rename(wait(20).then(() => ({ data: 'Lama' })));
  const refused = rename(wait(10).then(() => ({ meta: { success: false, message: 'Tidak ada' } })));
  expect(await rename({ data: 'Baru' })).toMatchObject({ reply: { data: 'Baru' } });
  expect(await refused).toMatchObject({ message: 'Tidak ada' });
  expect(await late).toMatchObject({ reply: { data: 'Lama' } });
  expect(store.getState().names).toEqual({ name: 'Baru' });
});

test('a screen that throws on hearing of a success leaves it one', async () => {
  const { store, rename } = openNames();
  store.subscribe(() => store.getState().names.name && broken());
  expect(await rename({ data: 'Maju' })).toMatchObject({ ok: true });
  expect(store.getState().names).toEqual({ name: 'Maju' });
});
