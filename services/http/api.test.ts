/*
 * Checks, on fake timers, that waiting for the clients' code has its own limit and takes nothing
 * from a request's timeout.
 */
import type { AxiosAdapter } from 'axios';
import { noop } from '../../foundation/values';
import { api, prepareClients } from './api';

/** Answers with the time that the request has. */
const adapter: AxiosAdapter = async (config) => {
  const { timeout: data, headers } = config;
  return { data, headers, config, status: 200, statusText: '' };
};
const ask = () => api.get('/profile', { timeout: 10_000, adapter });

test('a request has all its time once its code has come, which is waited for by itself', async () => {
  jest.useFakeTimers();
  let come = noop;
  prepareClients(
    () =>
      new Promise<void>((resolve) => {
        come = resolve;
      }),
  );
  // Asked at 0 s, `given` has failed by 30 s. `patient`, asked at 20 s, has waited 25 s when the
  // code comes at 45 s, and still has its whole 10 s.
  const given = ask().catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(20_000);
  const patient = ask();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await given).toBe('Network Error');
  await jest.advanceTimersByTimeAsync(15_000);
  come();
  expect(await patient).toMatchObject({ data: 10_000 });
});
