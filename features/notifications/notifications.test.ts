/*
 * Runs the notification thunks against a store and a simulated market, without any screen. The
 * tests concern what happens when loads overlap, repeat, fail or meet a list that has shifted in
 * the meantime. They compare the ids in the store with the requests that the market has logged.
 */
import { openStore } from '../../testing/openStore';
import {
  getAllNotificationCenter,
  getCountUnreadNotif,
  getMarkReadNotification,
  markReadAllNotification,
} from './actions';

const LIST = { method: 'GET', path: '/seller/notification-center' };
/**
 * Two notices to a page keep the expected ids short: page 1 is n0 and n1, page 2 is n2 and n3.
 */
const page = (number: number, type = 'transaction') => ({ page: number, limit: 2, type });

/**
 * Seeds ten unread notices, n0 to n4 as transactions and n5 to n9 as updates. ids reads the store
 * at each call, so it shows the state of that moment.
 */
async function open() {
  const app = await openStore({ signedIn: true });
  app.market.account().notifications = Array.from({ length: 10 }, (_, index) => ({
    id: `n${index}`,
    type: index < 5 ? 'transaction' : 'update',
    hasRead: false,
  }));
  const asked = (path: string) => app.market.control.requests(path);
  const ids = () => app.state().notificationCenter.transaction.transactionNotif.map(({ id }) => id);
  return { ...app, asked, ids };
}

test('the end of the list, reached twice, brings the next page once', async () => {
  const { dispatch, state, asked, ids } = await open();
  await dispatch(getAllNotificationCenter(page(1), 'init'));
  const more = () => dispatch(getAllNotificationCenter(page(2), 'load-more'));
  await Promise.all([more(), more()]);
  // One request for page 1 and one for page 2; the second of the two simultaneous calls sent
  // nothing.
  expect(asked(LIST.path)).toHaveLength(2);
  expect(ids()).toEqual(['n0', 'n1', 'n2', 'n3']);
  expect(state().notificationCenter.transaction.page).toBe(2);

  await dispatch(getAllNotificationCenter(page(1), 'RESET'));
  expect(ids()).toEqual(['n0', 'n1']);
});

test('a notice that newer ones have pushed onto the next page shows once', async () => {
  const { market, dispatch, ids } = await open();
  await dispatch(getAllNotificationCenter(page(1), 'init'));
  // The server's order is now newest, n0, n1, n2, so page 2 brings n1 and n2. n1 is already held
  // and only n2 is added; newest itself waits for a reload.
  market.account().notifications.unshift({ id: 'newest', type: 'transaction', hasRead: false });
  await dispatch(getAllNotificationCenter(page(2), 'load-more'));
  expect(ids()).toEqual(['n0', 'n1', 'n2']);

  // An entry that is null must be dropped, not stored.
  const docs = [null, { id: 'n3' }];
  market.control.route({ ...LIST, data: { docs }, times: 1 });
  await dispatch(getAllNotificationCenter(page(1), 'RESET'));
  expect(ids()).toEqual(['n3']);
});

test('a page asked for before a refresh does not come behind it', async () => {
  const { market, dispatch, ids } = await open();
  await dispatch(getAllNotificationCenter(page(1), 'init'));
  // Only the next request is slowed down, which is page 2. The reset after it is answered first.
  market.control.route({ ...LIST, delayMs: 60, times: 1 });
  const late = dispatch(getAllNotificationCenter(page(2), 'load-more'));
  await dispatch(getAllNotificationCenter(page(1), 'RESET'));
  // Without this wait the check would run before the late page has arrived, and would prove
  // nothing.
  await late;
  expect(ids()).toEqual(['n0', 'n1']);
});

test('the two lists load side by side', async () => {
  const { dispatch, state } = await open();
  await Promise.all([
    dispatch(getAllNotificationCenter(page(1), 'init')),
    dispatch(getAllNotificationCenter(page(1, 'update'), 'init')),
  ]);
  const { transaction, update } = state().notificationCenter;
  expect(transaction.transactionNotif.map(({ id }) => id)).toEqual(['n0', 'n1']);
  expect(update.updateNotif.map(({ id }) => id)).toEqual(['n5', 'n6']);
});

test('marking all as read empties the counts and lasts until the next page', async () => {
  const { dispatch, state } = await open();
  await dispatch(getCountUnreadNotif());
  expect(state().notificationCenter).toMatchObject({ unReadTrx: 5, unReadUpdate: 5 });
  await dispatch(markReadAllNotification());
  expect(state().notificationCenter).toMatchObject({
    isSuccessMarkAll: true,
    unReadTrx: 0,
    unReadUpdate: 0,
  });
  // Loading a page takes the success mark back, so it does not linger from an earlier marking.
  await dispatch(getAllNotificationCenter(page(1), 'RESET'));
  expect(state().notificationCenter.isSuccessMarkAll).toBe(false);
});

test('a refused load keeps the list; a refused mark is nobody’s business', async () => {
  const { market, dispatch, state, ids } = await open();
  await dispatch(getAllNotificationCenter(page(1), 'init'));
  // Without times the refusal stays for the rest of the test.
  market.control.route({ ...LIST, refuse: 'Coba lagi nanti' });
  await dispatch(getAllNotificationCenter(page(1), 'RESET'));
  expect(state().notificationCenter).toMatchObject({ isError: true, message: 'Coba lagi nanti' });
  expect(ids()).toEqual(['n0', 'n1']);

  const before = state().notificationCenter;
  await dispatch(getMarkReadNotification('unknown'));
  // toBe compares the reference: the very same object means that no action has changed this part
  // of the state.
  expect(state().notificationCenter).toBe(before);
});
