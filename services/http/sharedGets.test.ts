/*
 * Runs the shared client against the test store's marketplace and counts the requests that arrive,
 * which shows whether two GETs were joined. Delays hold an early answer back while something else
 * is written.
 */
import { openStore } from '../../testing/openStore';
import { CHAT } from '../chat';
import { NOTIFICATION } from '../notification';
import { api } from './client';

const load = (page = 1) => api.get('/seller/profile', { params: { page } });

test('identical requests under way are one, and each caller has its own answer', async () => {
  const { market } = await openStore({ signedIn: true });
  // Page 2 has other params and so a key of its own: three calls make two requests. The later call
  // finds no entry left and makes the third.
  const [first, second] = await Promise.all([load(), load(), load(2)]);
  expect(market.control.requests()).toHaveLength(2);
  expect(second.data).toEqual(first.data);
  expect(second.config).not.toBe(first.config);
  await load();
  expect(market.control.requests()).toHaveLength(3);
});

test('a failure reaches everybody who waits for it', async () => {
  const { market } = await openStore({ signedIn: true });
  // The route fails once only. The last load succeeds because a failed request leaves the map too.
  market.control.route({ method: 'GET', path: '/seller/profile', status: 500, times: 1 });
  const outcomes = await Promise.allSettled([load(), load()]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect((await load()).status).toBe(200);
});

test('what is read after a write never comes from before it', async () => {
  const { market } = await openStore({ signedIn: true });
  // The delay keeps `early` open during the write, which clears the map at its start and at its
  // end. So `during` can't join `early`, nor `late` join either of them: three requests.
  market.control.route({ method: 'GET', path: '/seller/profile', delayMs: 50, times: 1 });
  const early = load();
  const writing = api.put('/seller/profile/flagging', { flagging: 'seen' });
  const during = load();
  await writing;
  const late = load();
  await Promise.all([early, during, late]);
  expect(market.control.requests('/seller/profile')).toHaveLength(3);
  expect((await late).data.data.seller.flagging).toContain('seen');
});

test('so it is after a GET that writes', async () => {
  const { market } = await openStore({ signedIn: true });
  const [notice] = market.account().notifications.filter(({ hasRead }) => !hasRead);
  const path = '/seller/notification-center/count-unread';
  market.control.route({ method: 'GET', path, delayMs: 50, times: 1 });
  const early = NOTIFICATION.getCountUnreadNotif();
  await NOTIFICATION.getMarkReadNotifCenter(notice?.id);
  await Promise.all([early, NOTIFICATION.getCountUnreadNotif()]);
  expect(market.control.requests(path)).toHaveLength(2);
});

test('telling buyers that the seller is there makes nobody ask again', async () => {
  const { market } = await openStore({ signedIn: true });
  // The presence call must leave the map alone, or the second load would become a request of its
  // own.
  await Promise.all([load(), CHAT.setPresence('im-coming'), load()]);
  expect(market.control.requests('/seller/profile')).toHaveLength(1);
});
