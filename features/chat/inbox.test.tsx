/*
 * Runs the whole app against a simulated market and checks the chat inbox by what is on screen,
 * which requests went out and what the store holds. Tests that need a special answer, clock or set
 * of rooms open the app on `help` first, so that all is in place before the inbox asks for
 * anything; the others start in the inbox. Buyers' messages go straight into the market, and
 * `settle` then lets time pass for the app to follow.
 */
import { act, screen } from '@testing-library/react-native';
import { dispatcher, LOGIN_STATE } from '../../core/session/actions';
import { getProfile, setLogoutSuccess } from '../../core/session/profile';
import { appStore } from '../../core/state/storeReference';
import { changeAppState } from '../../platform/app/appState';
import { openApp } from '../../testing/openApp';
import { rerendersOf } from '../../testing/rerenders';
import { settle } from '../../testing/time';

// The sign-out changes the store while screens may still be mounted, hence `act`.
afterEach(() => act(async () => appStore().dispatch(LOGIN_STATE.LOGOUT_SUCCESS())));

const openInbox = () => openApp('drawer', { signedIn: true, params: { screen: 'Chat' } });
type App = Awaited<ReturnType<typeof openInbox>>;

/**
 * Counts the requests for buyers' profiles, such as `/user/buyer-rina`, since the app was opened.
 * Tests compare two counts rather than clear the record.
 */
const profilesAsked = ({ market }: App) =>
  market.control.requests().filter(({ path }) => path.includes('/user/buyer'));

test('a row shows who has written what, and a press marks it read', async () => {
  const app = await openInbox();
  await app.waitFor('Selamat pagi, apakah bisa dikirim hari ini?');
  expect(app.sees('Hari ini')).toBe(true);
  // The unread count beside the room, before it is opened.
  await app.waitFor('1');
  await app.press(/Selamat pagi/);
  await app.waitForRoute('inbox-chat');
  const members = ['seller-majujaya', 'buyer-rina'];
  // The seller comes first among the members, then the buyer.
  expect(app.route()?.params).toMatchObject({ item: { userId: members } });
  // Arrives while the room is open, so it must count as read when the list is seen again.
  await act(async () => app.market.act.buyerWrites('rina', 'Satu lagi'));
  await settle(500);
  await app.press('Kembali');
  await app.waitFor('Satu lagi');
  // `queryBy` gives null where `getBy` would throw, which is what a check for absence needs.
  expect(screen.queryByLabelText(/belum dibaca/)).toBeNull();
});

// Runs once with the lookup of the conversation refused and once with the reading of its messages,
// so that either step of the count fails.
test.each(['/cloud/records/room-conversation', '/cloud/records/room-conversation/:id/messages'])(
  'a count that the cloud refuses at %s comes with the next message, not before',
  async (path) => {
    const app = await openApp('help', { signedIn: true });
    // Set before the inbox is opened, so the very first count is refused.
    app.market.control.route({ method: 'GET', path, status: 403 });
    await app.open('drawer');
    await app.press('Chat');
    await app.waitFor(/Selamat pagi/);
    await settle(500);
    const asked = () => app.market.control.requests('/cloud/records/room-conversation').length;
    const before = asked();
    // From here a new try would succeed, so the unchanged number of requests after three seconds
    // shows that none was made.
    app.market.control.clearRoutes();
    await settle(3000);
    expect(asked()).toBe(before);
    expect(app.sees('1')).toBe(false);
    await act(async () => app.market.act.buyerWrites('rina', 'Ada yang merah?'));
    // The refused count isn't lost: the one message from before and the new one make 2.
    await app.waitFor('2');
  },
);

test('a room whose time is no date takes no other away', async () => {
  const app = await openApp('help', { signedIn: true });
  const [first, second] = app.market.cloud.all('room-users');
  // The first room gets a time in milliseconds and the second a word, so sorting has to cope with
  // both. The records are changed in place, before the inbox reads them.
  Object.assign(first?.data ?? {}, { updatedAt: Date.now() });
  Object.assign(second?.data ?? {}, { updatedAt: 'kemarin' });
  await app.open('drawer');
  await app.press('Chat');
  await app.waitFor(/Selamat pagi/);
  // Either name will do: the point is that a second row stands beside the first.
  await app.waitFor(/Cahaya|Agus/);
});

test('what was unread shows at once on the way back', async () => {
  const app = await openInbox();
  await app.waitFor('1');
  await app.press('Beranda');
  // Holds back each answer of the cloud for three seconds, so what shows before that can only come
  // from what the app has kept.
  app.market.control.route({ method: 'GET', path: '/cloud/*', delayMs: 3000 });
  await app.press('Chat');
  // `getBy` doesn't wait, which makes this a check of the first picture after the press.
  expect(screen.getByLabelText('1 belum dibaca')).toBeOnTheScreen();
});

test('a new message among 200 rooms, or another visit, asks for no profile; it renders its own row alone', async () => {
  const app = await openApp('help', { signedIn: true });
  // These 198 buyers and the two rooms the market starts with make the 200 expected below.
  for (let count = 1; count <= 198; count += 1) {
    app.market.act.buyerWrites(`buyer-x${count}`, `Pesan ${count}`);
  }
  await app.open('drawer');
  await app.press('Chat');
  await app.waitFor('Pesan 198');
  await settle(3000);
  expect(app.store.getState().inbox.data).toHaveLength(200);
  const before = profilesAsked(app).length;
  // At most one request for each room.
  expect(before).toBeLessThanOrEqual(200);
  // Collects the names of the components that render again while one message arrives in one of the
  // 200 rooms.
  const rerendered = await rerendersOf(async () => {
    app.market.act.buyerWrites('buyer-x198', 'Masih ada?');
    await settle(1000);
  });
  expect(app.sees('Masih ada?')).toBe(true);
  // One row, not 200: a row has to keep its props unchanged when another room gets a message.
  expect(rerendered.filter((name) => name === 'ListChat')).toHaveLength(1);
  await app.press('Beranda');
  await app.press('Chat');
  await settle(1000);
  expect(app.sees('Masih ada?')).toBe(true);
  // Neither the new message nor the second visit has added a request for a profile.
  expect(profilesAsked(app)).toHaveLength(before);
});

test('the rooms wait for the profile, which says whose they are', async () => {
  const app = await openApp('help', { signedIn: true });
  // Empties the profile that came with the sign-in, so the inbox doesn't know the seller yet.
  await act(async () => app.store.dispatch(dispatcher.profileSuccess({})));
  app.market.control.route({ method: 'GET', path: '/seller/profile', delayMs: 5000 });
  await app.open('drawer');
  await app.press('Chat');
  // After 1.5 of the 5 seconds the list must still be loading, not empty.
  await settle(1500);
  expect(screen.getByLabelText('Memuat')).toBeOnTheScreen();
  // Makes 6.5 seconds in all, past the delayed answer.
  await settle(5000);
  await app.waitFor(/Selamat pagi/);
});

test('a profile without the seller is no wait for ever', async () => {
  const app = await openApp('help', { signedIn: true });
  // The request succeeds but brings no seller, which has to end in an error that can be tried
  // again, not in endless loading.
  app.market.control.route({ method: 'GET', path: '/seller/profile', data: { seller: null } });
  await act(async () => app.store.dispatch(getProfile()));
  await app.open('drawer');
  await app.press('Chat');
  await app.waitFor('Data belum dapat dimuat');
  app.market.control.clearRoutes();
  // The stored profile has no seller, so trying again has to fetch the profile as well as the
  // rooms.
  await app.press('Coba Lagi');
  await app.waitFor('Selamat pagi, apakah bisa dikirim hari ini?');
});

const [RINA, AGUS] = ['Rina Wulandari', 'Agus Prasetyo'];

test('each search goes through all rooms', async () => {
  const app = await openInbox();
  await app.waitFor(AGUS);
  // A row is the text typed, then the names it must find. Capitals and a space at the end don't
  // matter, swapped letters find nothing, and an empty text brings all back.
  const searches: [string, ...string[]][] = [
    ['RINA', RINA],
    ['agus ', AGUS],
    ['agsu'],
    ['', RINA, AGUS],
  ];
  for (const [text, ...found] of searches) {
    await app.type('Cari Percakapan', text);
    await settle(1500);
    // Changes a room in the middle of the search; the result has to stay filtered when the rooms
    // are updated.
    await act(async () => app.market.act.buyerWrites('rina', `Pesan setelah ${text}`));
    await settle(500);
    // `filter` keeps the order of the two names, so the rows above have to list Rina before Agus.
    expect([RINA, AGUS].filter(app.sees)).toEqual(found);
    // The note shows exactly when nothing is found, so it has to go again after `agsu`.
    expect(app.sees('Pesan yang anda cari tidak ditemukan.')).toBe(found.length === 0);
  }
});

test('a buyer whose name can’t be loaded is there all the same, and has it later', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.control.route({ method: 'GET', path: '/user/:id', status: 500 });
  await app.open('drawer');
  await app.press('Chat');
  await app.waitFor(/Selamat pagi/);
  // Both rooms are listed under the general word for a buyer while their names are missing.
  expect(screen.getAllByText('Pembeli')).toHaveLength(2);
  app.market.control.clearRoutes();
  // The second round fails for Rina alone, which shows that one name's failure doesn't hold back
  // another's.
  app.market.control.route({ method: 'GET', path: '/user/buyer-rina', status: 500 });
  await app.press('Coba Lagi');
  await app.waitFor(AGUS);
  expect(screen.getAllByText('Pembeli')).toHaveLength(1);
  // One name is still missing, yet the offer to try again is gone.
  expect(app.sees('Coba Lagi')).toBe(false);
});

test('a last message without a text of its own says what came', async () => {
  const app = await openInbox();
  await app.waitFor('Kalau yang ini, ada diskon untuk 100 buah?');
  // Decoded, the path ends in `documents/Surat jalan.pdf-m4vzhmo0`. The row shows what follows the
  // last slash, without the ending after the hyphen: `Surat jalan.pdf`.
  const document = 'https://files.example/o/documents%2FSurat%20jalan.pdf-m4vzhmo0?alt=media';
  // Pairs what the buyer sends with the line the row must show: a file's name, a note for a
  // picture, an address, and a note for a product in place of its JSON.
  for (const [message, text] of [
    [{ document }, 'Surat jalan.pdf'],
    [{ image: 'https://files.example/foto.png' }, 'Mengirim gambar'],
    [{ location: { latitude: 1, longitude: 2, address: 'Jl. Pasar' } }, 'Jl. Pasar'],
    [{ message: '[{"product":{"id":"p-1"}}]', type: 'detail_product' }, 'Mengirim produk'],
  ] as const) {
    await act(async () => app.market.act.buyerWrites('rina', message));
    await app.waitFor(text);
  }
});

test('what came today is yesterday’s after midnight, and when the app comes back a day later', async () => {
  const app = await openApp('help', { signedIn: true });
  // One minute before midnight, local time.
  jest.setSystemTime(new Date().setHours(23, 59, 0, 0));
  await app.open('drawer');
  await app.press('Chat');
  await act(async () => app.market.act.buyerWrites('rina', 'Halo?'));
  await app.waitFor('Halo?');
  expect(app.sees('Hari ini')).toBe(true);
  // 61 seconds lead past midnight with no new message, so the row has to change its day by itself.
  await settle(61_000);
  expect(app.sees('Hari ini')).toBe(false);
  expect(app.sees('Kemarin')).toBe(true);
  await act(async () => changeAppState('background'));
  // Moves the clock by a day, 86,400,000 milliseconds, while the app is in the background. The day
  // has to be worked out again on the return, as no minute has passed for the app's timers.
  jest.setSystemTime(Date.now() + 86_400_000);
  await act(async () => changeAppState('active'));
  // The message is now two days old, so it is no longer yesterday's.
  expect(app.sees('Kemarin')).toBe(false);
});

test('the rooms stay when the database, without a connection, knows of none', async () => {
  const app = await openInbox();
  await app.waitFor(/Selamat pagi/);
  const { cloud, state } = app.market;
  // Takes the rooms away without a word to the app. The room written next has no members, so it
  // isn't the seller's, and what the database then knows for this seller is nothing.
  state.cloud.records['room-users'] = {};
  await act(async () => cloud.set(['room-users', 'another'], { roomId: 'another', userId: [] }));
  await settle(500);
  expect(app.sees(/Selamat pagi/)).toBe(true);
});

test('a failed sign-in says so, and can be tried again', async () => {
  const app = await openApp('help', { signedIn: true });
  const token = { method: 'GET', path: '/firebase-chat-custom-token' };
  app.market.control.route({ ...token, status: 500 });
  await app.open('drawer');
  await app.press('Chat');
  await app.waitFor('Coba Lagi');
  // A failure mustn't look like an inbox without conversations.
  expect(app.sees('Belum ada percakapan')).toBe(false);
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor(/Selamat pagi/);
});

test('after a sign-out nothing of the former seller reaches the next', async () => {
  const app = await openInbox();
  await app.waitFor(/Selamat pagi/);
  await act(async () => app.store.dispatch(setLogoutSuccess()));
  await settle(500);
  await act(async () => app.store.dispatch(LOGIN_STATE.SUCCESS({ token: app.market.signIn() })));
  await settle(500);
  // Taken after the new sign-in has settled, as the state that the former seller's message mustn't
  // change.
  const { inbox, inboxChat } = app.store.getState();
  // Goes to a room of the former seller; a listener left over from before the sign-out would bring
  // it into the store.
  await act(async () => app.market.act.buyerWrites('rina', 'Untuk yang dulu'));
  await settle(1000);
  expect(app.store.getState()).toMatchObject({ inbox, inboxChat });
  // Needed beside the comparison, which would also pass if the old rooms had stayed in both
  // states.
  expect(inbox.data).toEqual([]);
  expect(screen.queryByText('Untuk yang dulu')).toBeNull();
});
