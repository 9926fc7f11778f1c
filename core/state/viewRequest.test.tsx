/*
 * Runs a view's two request hooks against hand-made answers instead of the network. A call goes
 * through the hook's `service` or `load` inside `act`, so that the state has settled before it is
 * read. A test then checks how the promise ended, what the state holds, or both. `end` turns
 * fulfilment and rejection into plain records, so that one comparison serves either.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { Answer } from '../../services/http/api';
import type { ApiResponse } from '../../services/http/reply';
import { openStore } from '../../testing/openStore';
import { LOGIN_STATE } from '../session/actions';
import { useGetService } from './useGetService';
import { useSendService } from './useSendService';

type Shop = { name?: string };

const answer = (body: ApiResponse<Shop>) => Promise.resolve({ data: body }) as Answer<Shop>;
const done = (name: string) => answer({ meta: { success: true }, data: { name } });
const refused = (message?: string) => answer({ meta: { success: false, message } });
/**
 * `refused` resolves with a body that says no, while this rejects as Axios does. The code sits in
 * the body's `meta`, and the response has no HTTP status.
 */
const failed = (code: number) => {
  const response = { data: { meta: { code, message: 'Dari server' } } } as AxiosResponse;
  return Promise.reject(new AxiosError('', '', undefined, undefined, response)) as Answer<Shop>;
};

const IDLE = { isLoading: false, isSuccess: false, isError: false, message: '', data: {} };

/** What a promise ends with, its rejection as well. */
const end = (promise: Promise<unknown>) =>
  promise.then(
    (value) => ({ value }),
    (reason: unknown) => ({ reason }),
  );

beforeEach(() => openStore());

test('a change gives the whole body, and a refusal keeps the data of before', async () => {
  const { result } = await renderHook(() => useSendService<Shop>());
  expect(result.current.state).toEqual(IDLE);

  let ended: unknown;
  await act(async () => {
    ended = await end(result.current.service(() => done('Maju')));
  });
  expect(ended).toEqual({ value: { meta: { success: true }, data: { name: 'Maju' } } });

  await act(async () => {
    ended = await end(result.current.service(() => refused('Ditolak')));
  });
  expect(ended).toMatchObject({ reason: { meta: { message: 'Ditolak' } } });
  // The failure is merged over the state of before, and its code isn't 404, so the name from the
  // first call stays.
  expect(result.current.state).toEqual({
    ...IDLE,
    isError: true,
    message: 'Ditolak',
    data: { name: 'Maju' },
  });

  const broken = new AxiosError('Network Error');
  await act(async () => {
    ended = await end(
      result.current.service(() => {
        // This call throws at once instead of returning a rejected promise, and still has to end
        // as a rejection.
        throw broken;
      }),
    );
  });
  expect(ended).toEqual({ reason: broken });
  expect(result.current.state.message).toBe('Network Error');
});

// A reading call gives the bare data or a bare text, where a change gives whole records. Both
// failures carry the same server text, but for 504 another one replaces it.
test.each([
  ['its data', () => done('Maju'), { value: { name: 'Maju' } }],
  ['the refusal', () => refused('Ditolak'), { reason: 'Ditolak' }],
  ["the server's text", () => failed(500), { reason: 'Dari server' }],
  ['the text of a gateway', () => failed(504), { reason: 'Server Sedang Mengalami Gangguan' }],
])('a reading call ends with %s', async (_, call, expected) => {
  const { result } = await renderHook(() => useGetService(call));
  let ended: unknown;
  await act(async () => {
    ended = await end(result.current.service());
  });
  expect(ended).toEqual(expected);
  if ('reason' in expected) expect(result.current.state.message).toBe(expected.reason);
});

test('of two calls at once the state shows the answer that came last', async () => {
  const open: Record<string, () => void> = {};
  const { result } = await renderHook(() =>
    useGetService(async (name: string) => {
      await new Promise<void>((resolve) => {
        open[name] = resolve;
      });
      return done(name);
    }),
  );
  await act(async () => {
    void result.current.service('first');
    void result.current.service('second');
  });
  expect(result.current.state.isLoading).toBe(true);
  // The second call is answered first, then the first one: the state goes from "second" to
  // "first", because the order of arrival counts and not that of the calls.
  await act(async () => open['second']?.());
  await act(async () => open['first']?.());
  expect(result.current.state.data).toEqual({ name: 'first' });
});

test.each([
  ['loading', { ...IDLE, data: { name: 'Maju' } }],
  ['data', { ...IDLE, isSuccess: true }],
  [undefined, IDLE],
] as const)('reset(%p)', async (kind, expected) => {
  const { result } = await renderHook(() => useSendService<Shop>());
  await act(async () => void (await result.current.service(() => done('Maju'))));
  // `useViewRequest` computes a reset from the state its render has seen. So `reset` is taken from
  // `result.current` only after the answer has been rendered.
  await act(async () => result.current.reset(kind));
  expect(result.current.state).toEqual(expected);
});

test('a change is sent once for its subject, however often it is pressed', async () => {
  const { result } = await renderHook(() => useSendService<Shop>());
  const call = jest.fn(() => done('Maju'));
  const press = (subject: string) => end(result.current.service(call, subject));
  const value = { meta: { success: true }, data: { name: 'Maju' } };
  // All three presses start before any answer. The second INV-1 finds the first under way and is
  // rejected, while INV-2 is a subject of its own: three presses, two calls.
  await act(async () =>
    expect(await Promise.all(['INV-1', 'INV-1', 'INV-2'].map(press))).toMatchObject([
      { value },
      { reason: { message: '' } },
      { value },
    ]),
  );
  expect(call).toHaveBeenCalledTimes(2);
  expect(result.current.state.isSuccess).toBe(true);
});

test('what a former seller asked for doesn’t reach the state, and its promises reject without a text', async () => {
  const { dispatch } = await openStore({ signedIn: true });
  const { promise, resolve } = Promise.withResolvers<Awaited<Answer<Shop>>>();
  const { result } = await renderHook(() => ({
    change: useSendService<Shop>(),
    load: useGetService(() => promise),
  }));
  const ends: Promise<unknown>[] = [];
  await act(async () => {
    ends.push(end(result.current.change.service(() => promise)));
    ends.push(end(result.current.load.service()));
  });
  expect(result.current.change.state.isLoading).toBe(true);
  dispatch(LOGIN_STATE.SUCCESS({ token: 'next' }));
  // Both hooks wait for this one promise. Its refusal would normally set `isError` and a message,
  // so a state equal to `IDLE` shows that it was dropped.
  await act(async () => resolve(await refused('Ditolak')));
  expect(await Promise.all(ends)).toMatchObject([{ reason: { message: '' } }, { reason: '' }]);
  expect(result.current.change.state).toEqual(IDLE);
});

test('what a load brought stays through a failure, unless it is gone', async () => {
  const calls = [
    () => done('Maju'),
    () => failed(500),
    () => answer({ meta: { success: false, code: 404, message: 'Tidak ditemukan' } }),
  ];
  const { result } = await renderHook(() => useGetService((call: () => Answer<Shop>) => call()));
  const held: unknown[] = [];
  for (const call of calls) {
    // `load` is awaited without `end`, so a rejection would fail the test: here a failure shows in
    // the state only. Code 404 empties the data, 500 doesn't.
    await act(async () => void (await result.current.load(call)));
    held.push(result.current.state.data);
  }
  expect(held).toEqual([{ name: 'Maju' }, { name: 'Maju' }, {}]);
});
