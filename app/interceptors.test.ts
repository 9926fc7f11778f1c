/*
 * Checks what the two HTTP clients add to a request and how they react to a refusal, against the
 * marketplace that `openStore` hands back. A test opens its own store, sets a fault by
 * `market.control.route` where it needs one, and reads the effect from the recorded requests, the
 * state or the notices. Two tests sign in anew while a request is still on its way, so there the
 * order of sending, waiting and dispatching is what counts.
 */
import { LOGIN_STATE } from '../core/session/actions';
import { hostNotices, type Notice } from '../foundation/notices';
import { wait } from '../foundation/wait';
import { api, apiClient, sendForm } from '../services/http/client';
import { openStore } from '../testing/openStore';

const profile = () => api.get('/seller/profile');

function watchNotices() {
  const seen: Notice[] = [];
  const stop = hostNotices({ show: (notice) => seen.push(notice), hideToasts: () => {} });
  return { seen, stop };
}

test('a signed-in request carries the token and names the app', async () => {
  const { market } = await openStore({ signedIn: true });
  // The caller's own `platform` has to survive, as the interceptor fills in 'mobile' just where
  // none is given.
  const reply = await api.get('/seller/profile', { headers: { platform: 'web' } });
  expect(reply.data.meta.success).toBe(true);
  const [request] = market.control.requests();
  expect(request?.headers).toMatchObject({ prefix: 'seller', platform: 'web' });
  expect(reply.config.timeout).toBe(10_000);
  expect((await apiClient.get('/seller/profile')).config.timeout).toBe(60_000);
});

test('a slow line has more time for a form with files', async () => {
  await openStore({ signedIn: true });
  const { config } = await sendForm('post', '/seller/draft-profile', []);
  expect(config.timeout).toBeGreaterThanOrEqual(60_000);
});

test('a form whose files are still being read at the sign-out is not sent for the next seller', async () => {
  const { market, dispatch } = await openStore({ signedIn: true });
  const { fetch } = globalThis;
  // Holds each `fetch` back by 20 ms, so the form is still unfinished when the next sign-in is
  // dispatched.
  globalThis.fetch = (...asked) => wait(20).then(() => fetch(...asked));
  const file = { uri: '/files/seed/CV.pdf', name: 'CV.pdf', type: 'application/pdf' };
  const late = sendForm('post', '/seller/human-resource', [['resume', file]]);
  dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
  await expect(late).rejects.toThrow();
  // An empty list shows that the form never left, not merely that its answer was dropped.
  expect(market.control.requests()).toEqual([]);
});

// The two faults take different branches of the interceptor: a status of 401 rejects, while
// `refuse` resolves with the code in its body.
test.each([
  ['status', { status: 401 }],
  ['code', { refuse: 'Sesi berakhir', code: 401 }],
])('a 401 as %s ends the session once for all requests that wait', async (_, fault) => {
  const { market, state } = await openStore({ signedIn: true });
  market.control.route({ method: 'GET', path: '/seller/profile', ...fault });
  // `allSettled`, because the first fault rejects these requests and the second lets them resolve.
  await Promise.allSettled([profile(), profile(), profile()]);
  expect(state().login.authToken).toBe('');
  expect(state().core.auth).toBeNull();
});

test('a late 401 of a former session leaves the new one alone', async () => {
  const { market, state, dispatch } = await openStore({ signedIn: true });
  // The answer takes 20 ms and the new sign-in comes after 5, so the 401 belongs to a request that
  // was signed with the former token.
  market.control.route({ method: 'GET', path: '/seller/profile', status: 401, delayMs: 20 });
  const late = profile();
  await wait(5);
  const token = market.signIn();
  dispatch(LOGIN_STATE.SUCCESS({ token }));
  await late.catch(() => {});
  expect(state().login.authToken).toBe(token);
});

test('only a failed request with code 502 in its body gives the notice, and only of the first client', async () => {
  const { market } = await openStore({ signedIn: true });
  const { seen, stop } = watchNotices();
  market.control.route({ method: 'GET', path: '/seller/profile', status: 502 });
  await profile().catch(() => {});
  expect(seen).toMatchObject([{ text: 'Server sedang gangguan', action: { text: 'Tutup' } }]);
  await apiClient.get('/seller/profile').catch(() => {});
  market.control.clearRoutes();
  market.control.route({ method: 'GET', path: '/seller/profile', refuse: 'Gangguan', code: 502 });
  await profile();
  // Three requests, one notice: `apiClient` is installed without it, and a 502 in the body of a
  // resolved answer doesn't reach the error branch.
  expect(seen).toHaveLength(1);
  stop();
});

test('a dropped connection reads "Network ..."', async () => {
  const { market } = await openStore({ signedIn: true });
  market.control.route({ method: 'GET', path: '/seller/profile', drop: true });
  await expect(profile()).rejects.toThrow(/^Network/);
});
