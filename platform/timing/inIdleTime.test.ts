/*
 * Runs the idle loader on fake timers to check its retries and its end.
 */
import { inIdleTime } from './inIdleTime';

beforeEach(() => {
  jest.useFakeTimers();
  // Like some browsers, this page doesn't tell when it is idle.
  Object.assign(globalThis, { document: {} });
});
afterEach(() => {
  Reflect.deleteProperty(globalThis, 'document');
  jest.useRealTimers();
});

test('what is loaded ahead goes on once the line is back, and gives up what never comes', async () => {
  let isOffline = true;
  const loads: string[] = [];
  const piece = (name: string) => async () => {
    loads.push(name);
    if (isOffline || name === 'gone') throw new Error('offline');
  };
  inIdleTime(['gone', 'a', 'b'].map(piece));
  // The first try comes at 2 seconds and fails; the next waits until 12, so at 8 only one is seen.
  await jest.advanceTimersByTimeAsync(8000);
  expect(loads).toEqual(['gone']);
  isOffline = false;
  await jest.advanceTimersByTimeAsync(60_000);
  // A failed piece goes to the back of the queue, so a and b come before its second and third try.
  expect(loads).toEqual(['gone', 'a', 'b', 'gone', 'gone']);
});

test('it ends with who wanted it', async () => {
  const load = jest.fn().mockRejectedValue(new Error('offline'));
  const end = inIdleTime([load, load]);
  await jest.advanceTimersByTimeAsync(8000);
  end();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(1);
});
