/*
 * Tests the notice screens in the running app: reading and opening a notice, marking all as read,
 * loading by tab, recovery after failures, and the notice about payment on credit. Notices are
 * seeded in the market before the screen opens, and an answer that should fail or be late is set
 * before the step that asks for it. Results are read from the cards, the route, the store and the
 * request log.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { nav } from '../../core/navigation/navigation';
import { setInfoUserData } from '../../core/session/profile';
import { retrieveData } from '../../foundation/deviceStorage';
import type { NotificationItem } from '../../services/types/notification';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';

const LIST = '/seller/notification-center';
/**
 * Must equal the theme's background for unread cards, as isUnread has nothing else to go by.
 */
const UNREAD = '#E6F4F7';

/**
 * The notices have to be set before the screen opens, because opening it loads the first list. The
 * log is cleared in between, so asked sees only what the screen requests.
 */
async function openNotices(notices: NotificationItem[]) {
  const app = await openApp('profile', { signedIn: true });
  app.market.account().notifications = notices;
  // Beranda, too, has asked for the count.
  app.market.control.clearRequests();
  await app.open('notification');
  const asked = (path = LIST) => app.market.control.requests(path);
  return { ...app, asked };
}

/**
 * The title is used as a pattern, so characters with a meaning in a regular expression would need
 * escaping.
 */
const cardOf = (title: string) => screen.getByRole('button', { name: new RegExp(title) });
const isUnread = (title: string) =>
  StyleSheet.flatten(cardOf(title).props.style).backgroundColor === UNREAD;

test('a notice that leads nowhere is read in the list', async () => {
  const notice = { id: 'a', type: 'info', title: 'Pemeliharaan', hasRead: false, url: null };
  const app = await openNotices([notice]);
  await app.press('Update');
  await app.waitFor('Pemeliharaan');
  expect(isUnread('Pemeliharaan')).toBe(true);
  await app.press(/Pemeliharaan/);
  // The card changes although the list is not loaded again; the count below follows from the
  // server.
  await waitFor(() => expect(isUnread('Pemeliharaan')).toBe(false));
  await waitFor(() => expect(app.store.getState().notificationCenter.unReadUpdate).toBe(0));
  expect(app.route()?.name).toBe('notification');
});

// The second case carries script in its url: pressing it must open nothing and stay on the list.
test.each([
  ['a product', { url: null, payload: { product_id: 'product-kemeja-batik' } }, 'addProduct'],
  ['code in place of an address', { url: 'javascript:alert(1)' }, 'notification'],
])('a notice of %s opens %#', async (_, more, route) => {
  const app = await openNotices([{ id: 'a', type: 'update', title: 'Stok', ...more }]);
  await app.press('Update');
  await app.press(/Stok/);
  await app.waitForRoute(route);
});

test('news are read together, and a refusal says so', async () => {
  const app = await openNotices([{ id: 'a', type: 'info', title: 'Pemeliharaan', hasRead: false }]);
  const path = `${LIST}/reset-read`;
  // Refuses the first marking only. The second round of presses shows that the button can still be
  // used after the refusal.
  app.market.control.route({ method: 'PUT', path, refuse: 'Server sedang sibuk', times: 1 });
  await app.press('Update');
  await app.waitFor(/Pemeliharaan/);
  await app.press('Tandai Sudah Dibaca');
  await app.press('Ya, Sudah');
  await app.waitFor('Server sedang sibuk');
  await app.press('Tandai Sudah Dibaca');
  await app.press('Ya, Sudah');
  await waitFor(() => expect(isUnread('Pemeliharaan')).toBe(false));
});

test('the lists load when shown, and their empty state waits for them', async () => {
  const app = await openNotices([]);
  // The first list is already loaded at this point, so the delay falls on the one for "Update".
  app.market.control.route({ method: 'GET', path: LIST, delayMs: 3000, times: 1 });
  await app.press('Update');
  // After 1000 of the 3000 ms the answer is still out, and the empty text must not show yet.
  await settle(1000);
  expect(app.sees('Data tidak ditemukan')).toBe(false);
  await app.waitFor('Data tidak ditemukan');
  // One request per list, each made when its tab was first shown.
  expect(app.asked().map(({ query }) => query.type)).toEqual(['transaction', 'update']);
  expect(app.asked(`${LIST}/count-unread`)).toHaveLength(1);
});

test('"Coba Lagi" brings the notices, and with their count the button that marks them as read', async () => {
  const app = await openApp('help', { signedIn: true });
  // Drops every request, the count included, so the retry has to fetch both the list and the
  // count.
  app.market.control.route({ method: 'GET', path: '/*', drop: true });
  await app.open('notification');
  await app.waitFor('Coba Lagi');
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await settle(100);
  expect(screen.getByRole('button', { name: 'Tandai Sudah Dibaca' })).toBeEnabled();
});

test('notices that an earlier visit has loaded stay, with word that no newer ones came', async () => {
  const app = await openNotices([{ id: 'a', type: 'transaction', title: 'Pemeliharaan' }]);
  await app.waitFor(/Pemeliharaan/);
  // Leaves the screen while the store keeps the loaded list; the next visit starts with it.
  await act(async () => nav.goBack());
  app.market.control.route({ method: 'GET', path: LIST, refuse: 'Server sedang sibuk' });
  await app.open('notification');
  await app.waitFor('Server sedang sibuk');
  expect(app.sees(/Pemeliharaan/)).toBe(true);
});

test('who has understood payment on credit sees no more of it', async () => {
  const app = await openApp('info-user', { signedIn: true });
  await act(async () => void app.store.dispatch(setInfoUserData('hasPostpaid', true)));
  await app.press('Selengkapnya!');
  // Closing the explanation is not the same as having understood it, so nothing may be stored yet.
  await app.press('Tutup');
  expect(await retrieveData('read-has-postpaid')).toBeUndefined();
  await app.press('Selengkapnya!');
  await app.press('Ok, Saya Mengerti');
  // The screen does not wait for the device storage, hence the repeated look.
  await waitFor(async () => expect(await retrieveData('read-has-postpaid')).toBe('true'));
  expect(app.market.account().user.seller?.flagging).toContain('read_has_postpaid');
  // The notice does not vanish from the open page; the stored mark counts later.
  expect(app.sees('Ada Metode Pembayaran Tempo!')).toBe(true);
});
