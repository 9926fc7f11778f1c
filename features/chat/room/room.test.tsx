/*
 * Drives the chat room through the whole app. Each test opens a room with openRoom, acts through
 * labels and button titles, and then checks the field, the posts that were made to SEND or the
 * records in the simulated cloud. Routes set on market.control refuse, drop or delay chosen
 * requests, and settle lets time pass, so the delays and the waits of a test have to fit each
 * other. Drafts outlive a screen, which is why every test ends with a sign-out.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import type { RouteParams } from '../../../core/navigation/params';
import { LOGIN_STATE } from '../../../core/session/actions';
import { getProfile } from '../../../core/session/profile';
import { appStore } from '../../../core/state/storeReference';
import { changeAppState } from '../../../platform/app/appState';
import { BUYERS } from '../../../sandbox/seed/buyers';
import { fileOf, openDevice } from '../../../testing/device';
import { pressBackKey } from '../../../testing/gestures';
import { openApp } from '../../../testing/openApp';
import { rerendersOf } from '../../../testing/rerenders';
import { settle } from '../../../testing/time';
import { setAddressCoordinate } from '../../geolocation/actions';
import { isShowAttachProduct } from '../actions';

type Item = NonNullable<RouteParams['inbox-chat']>['item'];

const signOut = () => act(async () => appStore().dispatch(LOGIN_STATE.LOGOUT_SUCCESS()));
// Drafts live in a map at module level that is cleared at sign-out. Without this, a text left for
// Rina in one test could stand in the field of the next.
afterEach(signOut);

/**
 * The profile is awaited because opening a room needs the seller's id from it.
 */
const signIn = ({ store, market }: Opened) =>
  act(async () => {
    store.dispatch(LOGIN_STATE.SUCCESS({ token: market.signIn() }));
    await store.dispatch(getProfile());
  });

const OFFLINE = /Koneksi Anda terputus/;
const SEND = '/chat-core/send-message';
const HELLO = 'Selamat pagi, apakah bisa dikirim hari ini?';

/**
 * The undefined userId is needed: openRoom spreads this over Rina's record, and her members would
 * otherwise stay and decide who the partner is. With no members the partner is the id, which each
 * use of NEW adds.
 */
const NEW = { roomId: 'private:roomnew', userId: undefined, isNew: true, title: 'Sinar' };

const field = () => screen.getByLabelText('Pesan').props.value as string;
/** Writes on, where `type` empties the field first. */
const writeOn = (more: string) =>
  fireEvent.changeText(screen.getByLabelText('Pesan'), `${field()}${more}`);

/** The room that the seller shares with Rina, unless `item` names another. */
async function openRoom(item: Item = {}, prepare: (app: Opened) => unknown = () => {}) {
  const app = await openApp('payment-status', { signedIn: true });
  const seller = app.market.account().user.seller?._id ?? '';
  const rooms = () => app.market.cloud.all('room-users').map(({ data }) => data);
  const rina = rooms().find(({ roomId }) => String(roomId).endsWith('rina')) ?? {};
  // Runs before the room opens, so that routes and dispatched state already hold for its first
  // requests.
  await prepare(app);
  const params = { item: { ...rina, title: 'Rina', ...item } as Item };
  await act(async () => nav.navigate('inbox-chat', params));
  await app.waitForRoute('inbox-chat');
  await settle(200);
  // Counts attempts, in order: a post that was refused or dropped is in here too.
  const sent = () => app.market.control.requests(SEND).map(({ body }) => body as Sent);
  // Replaces whatever the field holds, then gives an undelayed answer time to come. With a route
  // that delays by 500 ms or more, the message is still on its way when this returns.
  const write = async (text: string) => {
    await app.type('Pesan', text);
    await app.press('Kirim');
    await settle(300);
  };
  return { ...app, seller, rooms, sent, write };
}

type Opened = Awaited<ReturnType<typeof openApp>>;
type Sent = Record<string, unknown>;

test('messages come and go as they are written', async () => {
  const app = await openRoom();
  await app.waitFor(HELLO);
  await app.write('Bisa, siang ini.');
  await app.waitFor('Bisa, siang ini.');
  expect(field()).toBe('');
  expect(app.sent()).toEqual([
    expect.objectContaining({
      message: 'Bisa, siang ini.',
      receiver: { id: expect.any(String), role: 'buyer' },
      encryptable: true,
      products: null,
    }),
  ]);
  await act(async () => app.market.act.buyerWrites('rina', 'Terima kasih!'));
  await app.waitFor('Terima kasih!');
  // Whatever comes for a room that was left changes nothing.
  await act(async () => nav.goBack());
  await act(async () => app.market.act.buyerWrites('rina', 'Satu lagi'));
  await settle(200);
  expect(app.store.getState().inboxChat.data).toEqual([]);
});

test('what the buyer writes is read once the seller sees it, all of it in one go', async () => {
  const app = await openRoom();
  await app.waitFor(HELLO);
  await settle(500);
  const path = '/cloud/records/room-conversation/:id/messages';
  const marks = () =>
    app.market.control.requests(path).filter(({ method }) => method === 'PATCH').length;
  // Opening the room may have marked the greeting already, so the counts below are differences
  // from this one.
  const before = marks();
  const write = (...texts: string[]) =>
    act(async () => texts.forEach((text) => app.market.act.buyerWrites('rina', text)));
  const isRead = () => {
    const { messageCollectionId = '' } = app.store.getState().inboxChat.roomConversation;
    return app.market.cloud
      .all('room-conversation', messageCollectionId, 'messages')
      .every(({ data }) => data.read);
  };
  // Three messages in one go may cost a single PATCH, hence the 1 below.
  await write('Kak', 'Yang merah', 'masih ada?');
  await settle(1000);
  expect([isRead(), marks() - before]).toEqual([true, 1]);

  // In the background the room is still open but nobody sees it, so the new message has to stay
  // unread until the app is active again.
  await act(async () => changeAppState('background'));
  await write('Halo?');
  await settle(1000);
  expect(isRead()).toBe(false);
  await act(async () => changeAppState('active'));
  await settle(1000);
  expect([isRead(), marks() - before]).toEqual([true, 2]);

  // Without an end to that the app would do nothing else.
  app.market.control.route({ method: 'PATCH', path, status: 403, times: 5 });
  // Five refusals are prepared, yet the count goes only from 2 to 3: a refused mark isn't tried
  // again by itself.
  await write('Terima kasih');
  await settle(1000);
  expect([isRead(), marks() - before]).toEqual([false, 3]);
});

test('ready-made sentences are set apart from what is written', async () => {
  const app = await openRoom();
  await app.type('Pesan', 'Halo, Bu.');
  await app.press('Terima kasih atas pesanan Anda!');
  await app.press('Terima kasih atas pesanan Anda!');
  // One space is put before each sentence, also when the same one is pressed twice.
  expect(field()).toBe('Halo, Bu. Terima kasih atas pesanan Anda! Terima kasih atas pesanan Anda!');
});

test.each([
  ['refused', { refuse: 'Pembeli tidak aktif' }, 'Pembeli tidak aktif'],
  ['lost', { drop: true }, OFFLINE],
] as const)('a message that is %s stays with its file', async (_, rule, reason) => {
  const app = await openRoom();
  openDevice([fileOf('foto.png', 'image/png')]);
  await app.press('Lampirkan file');
  await app.press('Galeri');
  await app.waitFor('foto.png');
  // The rule holds for one post only, so the second press below gets through with the same text
  // and file.
  app.market.control.route({ method: 'POST', path: SEND, times: 1, ...rule });
  await app.write('Ini fotonya');
  await app.waitFor(reason);
  expect(field()).toBe('Ini fotonya');
  expect(app.sees('foto.png')).toBe(true);
  await app.press('Kirim');
  await waitFor(() => expect(field()).toBe(''));
  expect(app.sees('foto.png')).toBe(false);
  // Looks at the last post, since the failed one comes first. A picture goes as image and leaves
  // document null; a file of another kind isn't covered here.
  expect(app.sent().at(-1)).toMatchObject({
    message: 'Ini fotonya',
    image: /foto/,
    document: null,
  });
});

test('a picture that can’t be shown says so', async () => {
  const app = await openRoom();
  openDevice([fileOf('foto.png', 'image/png')]);
  await app.press('Lampirkan file');
  await app.press('Galeri');
  await app.press('Kirim');
  await settle(500);
  const [picture] = screen.getByLabelText('Lihat gambar').queryAll(({ props }) => props.source);
  // The failure to load is raised by hand, through the handler that the picture was given.
  await act(async () => picture?.props.onError());
  expect(app.sees('Gambar tidak dapat dimuat.')).toBe(true);
});

test('a file that could not be stored sends nothing', async () => {
  const app = await openRoom();
  openDevice([fileOf('nota.pdf', 'application/pdf')]);
  await app.press('Lampirkan file');
  await app.press('Dokumen');
  await app.waitFor('nota.pdf');
  app.market.control.route({ method: 'POST', path: '/cloud/files', status: 500, times: 1 });
  await app.press('Kirim');
  await app.waitFor('File gagal diunggah, silakan coba lagi.');
  // The file is stored before the message is posted, so a failed upload must leave no post at all.
  // The next press starts over with the file that was kept.
  expect(app.sent()).toEqual([]);
  await app.press('Kirim');
  await waitFor(() => expect(app.sent()).toHaveLength(1));
});

test('one press sends once, and what is typed meanwhile stays', async () => {
  const app = await openRoom();
  // A second is long enough for the second press and the further typing to fall before the answer.
  app.market.control.route({ method: 'POST', path: SEND, delayMs: 1000 });
  await app.type('Pesan', 'Baik');
  await app.press('Kirim');
  await app.press('Kirim');
  // The field now reads "Baik, kami kirim", of which "Baik" is on its way. Once that has arrived,
  // its 4 characters are cut from the front and ", kami kirim" is left.
  await writeOn(', kami kirim');
  await settle(1500);
  expect(app.sent()).toHaveLength(1);
  expect(field()).toBe(', kami kirim');
});

test('what takes the place of a text on its way stays whole, however it begins', async () => {
  const app = await openRoom();
  app.market.control.route({ method: 'POST', path: SEND, delayMs: 1000 });
  await app.type('Pesan', 'Ya');
  await app.press('Kirim');
  // Emptying the field first is what counts here: "" doesn't begin with "Ya", so sentText is reset
  // and nothing is cut later. If it were still "Ya", the new text would come out as "ng merah
  // habis kak".
  await app.type('Pesan', 'Yang merah habis kak');
  await settle(1500);
  expect(app.sent()).toHaveLength(1);
  expect(field()).toBe('Yang merah habis kak');
});

async function goTo(item: Item) {
  await act(async () => nav.navigate('inbox-chat', { item }));
  await settle(200);
}

async function leaveFor(item: Item) {
  await act(async () => nav.goBack());
  // Outlasts the one-second delays used with it, so that an answer still under way comes in while
  // no room is open.
  await settle(2000);
  await goTo(item);
}

test('what is typed waits for its buyer, in whichever room, until the session ends', async () => {
  const app = await openRoom();
  openDevice([fileOf('foto.png', 'image/png')]);
  await app.type('Pesan', 'Segera dikirim');
  await app.press('Lampirkan file');
  await app.press('Galeri');
  await app.waitFor('foto.png');
  // As a push message does, over the open room.
  await goTo({ ...NEW, id: 'user-sinar' });
  expect(field()).toBe('');
  expect(app.sees('foto.png')).toBe(false);
  await app.type('Pesan', 'Halo Sinar');
  // Another room id with the same buyer: the draft is found by the buyer's id, although it was
  // begun in the room that the two share.
  const rina = { ...NEW, roomId: 'private:roomother', id: BUYERS.rina._id };
  await leaveFor(rina);
  expect(field()).toBe('Segera dikirim');
  expect(app.sees('foto.png')).toBe(true);

  // The same room is opened again afterwards, so the empty field can only come from the end of the
  // session.
  await signOut();
  await signIn(app);
  await goTo(rina);
  expect(field()).toBe('');
});

test('a message that arrived although its answer got lost leaves the field', async () => {
  const app = await openRoom();
  const { control, act: others } = app.market;
  await app.waitFor(HELLO);
  await app.write('Bisa.');
  // An older one that says the same doesn't count.
  control.route({ method: 'POST', path: SEND, drop: true, times: 1 });
  // This post never reaches the server, while an equal text is already in the room. Taking the
  // older message for this one would empty the field and lose the answer.
  await app.write('Bisa.');
  await app.waitFor(OFFLINE);
  expect(field()).toBe('Bisa.');
  // With "after" the message is stored and only its answer is lost. Two such posts are prepared:
  // one for the press below and one for "Siang ini".
  control.route({ method: 'POST', path: SEND, drop: 'after', times: 2 });
  await app.press('Kirim');
  await waitFor(() => expect(field()).toBe(''));
  expect(app.sees(OFFLINE)).toBe(false);

  // With the cloud gone too, nothing can show that the message has arrived, so the field keeps it
  // along with the error.
  others.cloudBreaks();
  await app.write('Siang ini');
  await app.waitFor(OFFLINE);
  expect(field()).toBe('Siang ini');
  await writeOn(', ya?');
  others.cloudReturns();
  await settle(30_000);
  // As soon as the message is seen in the room, the 9 characters of "Siang ini" leave the field
  // and what was added stays. Four posts in all means that nothing was sent again on its own.
  expect(field()).toBe(', ya?');
  expect(app.sent()).toHaveLength(4);
});

test('a message that came with nulls meanwhile doesn’t lock the field', async () => {
  const app = await openRoom();
  const { control, cloud } = app.market;
  await app.waitFor(HELLO);
  control.route({ method: 'POST', path: SEND, drop: 'after', delayMs: 500, times: 1 });
  await app.write('Bisa.');
  const { messageCollectionId = '' } = app.store.getState().inboxChat.roomConversation;
  // Comes under the seller's own id, with null where a ciphered message has its data, while the
  // app is still looking for the posted one. It has to be passed over without stopping that
  // search.
  const plain = { message: 'Halo?', decipher: null, userId: app.seller, timestamp: new Date() };
  const path = ['room-conversation', messageCollectionId, 'messages', 'plain'];
  await act(async () => cloud.set(path, plain));
  await app.waitFor('Halo?');
  await waitFor(() => expect(field()).toBe(''));
  await app.write('Siang ini.');
  // The second post proves that the first is no longer held to be sending.
  expect(app.sent()).toHaveLength(2);
});

test('everything shows once when several write at the same time', async () => {
  const app = await openRoom();
  await app.waitFor(HELLO);
  // 63 times 8 characters make 504, cut to 499, the longest text that may be sent. It ends in
  // "Pan", so there is no space at the end that trimming could take off.
  const long = 'Panjang '.repeat(63).slice(0, 499);
  app.market.control.route({ method: 'POST', path: SEND, delayMs: 300 });
  await app.type('Pesan', long);
  await act(async () => {
    app.market.act.buyerWrites('rina', 'Satu');
    app.market.act.buyerWrites('rina', long);
  });
  await app.press('Kirim');
  await app.press('Kirim');
  await act(async () => app.market.act.buyerWrites('rina', 'Dua'));
  await settle(1000);
  expect(app.sent().map(({ message }) => message)).toEqual([long]);
  // One is the buyer's and one the seller's: equal texts from two people are two messages and
  // mustn't be merged.
  expect(screen.getAllByText(long)).toHaveLength(2);
  for (const text of ['Satu', 'Dua']) expect(screen.getAllByText(text)).toHaveLength(1);
});

// With true the post is lost and the text must be back in the field; with "after" it was stored,
// so the field must be empty. Both are settled while another room is open.
test.each([
  ['fails', true, 'Segera dikirim'],
  ['arrives', 'after', ''],
] as const)('what %s after the seller has left the room reads so there', async (_, drop, left) => {
  const app = await openRoom();
  // Read before leaving, because the route's parameters are those of another room by the time this
  // one is opened again.
  const rina = app.route()?.params as RouteParams['inbox-chat'];
  app.market.control.route({ method: 'POST', path: SEND, delayMs: 1000, drop, times: 1 });
  await app.write('Segera dikirim');
  await leaveFor({ ...NEW, id: 'user-sinar' });
  expect(field()).toBe('');
  await leaveFor(rina?.item);
  expect(field()).toBe(left);
});

test('what is on its way when the session ends isn’t sent by the next seller', async () => {
  const app = await openRoom();
  openDevice([fileOf('foto.png', 'image/png')]);
  await app.press('Lampirkan file');
  await app.press('Galeri');
  await app.waitFor('foto.png');
  // Holds the upload, so that the session ends between storing the file and posting the message.
  // The wait of 5 seconds then gives a late post every chance to show up.
  app.market.control.route({ method: 'POST', path: '/cloud/files', delayMs: 1000 });
  await app.press('Kirim');
  await signOut();
  await signIn(app);
  await settle(5000);
  expect(app.sent()).toEqual([]);
});

test('a text of 500 characters is too long', async () => {
  const app = await openRoom();
  // The limit lies between the two lengths: 500 is stopped before any request is made, 499 goes
  // out and clears the error.
  await app.write('a'.repeat(500));
  await app.waitFor('Message is too long');
  expect(app.sent()).toEqual([]);
  await app.write('a'.repeat(499));
  expect(app.sees('Message is too long')).toBe(false);
  expect(app.sent()).toHaveLength(1);
});

test('a new room is entered into the inboxes once, and its product goes with the first text', async () => {
  const app = await openRoom(
    { ...NEW, id: 'user-sinar', product: { id: 'p-1', name: 'Kertas A4', price_per_item: 45_000 } },
    ({ store }) => store.dispatch(isShowAttachProduct(true)),
  );
  expect(app.sees('Kertas A4')).toBe(true);
  await app.write('Halo');
  expect(app.sees('Kertas A4')).toBe(false);
  await app.write('Barangnya siap.');
  // The product goes with the first text only; the second carries null, as messages without one
  // do.
  expect(app.sent().map(({ products }) => products)).toEqual([['p-1'], null]);
  // Comparing with a list of one also proves that the second message made no second entry.
  expect(app.rooms().filter(({ roomId }) => roomId === NEW.roomId)).toEqual([
    expect.objectContaining({ userId: [app.seller, 'user-sinar'] }),
  ]);
});

test('a room that was opened as new goes on in the one that the two have', async () => {
  // Opened as new, although Rina and the seller have a room already. Its greeting appears because
  // that room is looked up first and takes the place of the one named here.
  const app = await openRoom({ ...NEW, id: BUYERS.rina._id });
  await app.waitFor(HELLO);
  await app.write('Bisa.');
  await app.waitFor('Bisa.');
  expect(
    app.rooms().filter(({ userId }) => [userId].flat().includes(BUYERS.rina._id)),
  ).toHaveLength(1);
});

// The entry in the inboxes depends on whether the message got there, not on whether an answer came
// back.
test('a first message that is refused is in no inbox; one whose answer got lost does', async () => {
  const app = await openRoom({ ...NEW, id: 'user-sinar' });
  const entered = () => app.rooms().filter(({ roomId }) => roomId === NEW.roomId);
  app.market.control.route({ method: 'POST', path: SEND, refuse: 'Ditolak', times: 1 });
  await app.write('Transfer langsung saja');
  await app.waitFor('Ditolak');
  expect(entered()).toEqual([]);
  app.market.control.route({ method: 'POST', path: SEND, drop: 'after', times: 1 });
  await app.write('Halo');
  await waitFor(() => expect(entered()).toHaveLength(1));
});

test('a new room whose place can’t be written in time keeps the text, and opens once', async () => {
  const app = await openRoom({ ...NEW, id: 'user-sinar' }, ({ market }) =>
    market.control.route({ method: 'PUT', path: '/cloud/records/*', drop: true }),
  );
  await app.write('Halo');
  // Long enough for the app to give up on a write that never gets its answer.
  await settle(11_000);
  await app.waitFor('Pesan gagal dikirim, silakan coba lagi.');
  expect(field()).toBe('Halo');
  app.market.control.clearRoutes();
  await app.press('Kirim');
  await waitFor(() => expect(app.sent()).toHaveLength(1));
  await waitFor(() => expect(field()).toBe(''));
  const places = app.market.cloud.all('room-conversation');
  // The attempt that failed mustn't leave a second place behind once the next press succeeds.
  expect(places.filter(({ data }) => data.roomId === NEW.roomId)).toHaveLength(1);
});

test('a room whose messages are refused says so, and opens with its templates on the next try', async () => {
  const messages = '/cloud/records/room-conversation/:id/messages';
  const app = await openRoom({}, ({ market }) => {
    // Messages and templates are refused together, so that a single press of "Coba Lagi" has to
    // bring back both.
    for (const path of [messages, '/chat-core/shortcut-message']) {
      market.control.route({ method: 'GET', path, refuse: 'No' });
    }
  });
  await app.waitFor('Percakapan belum dapat dibuka.');
  app.market.control.clearRoutes();
  await app.press('Coba Lagi');
  await app.waitFor(HELLO);
  await app.waitFor('Terima kasih atas pesanan Anda!');
});

test('without the chat’s database nothing is written, and the text stays', async () => {
  const app = await openRoom({ ...NEW, id: 'user-sinar' }, ({ market }) =>
    market.control.route({ method: 'GET', path: '/firebase-chat-custom-token', status: 500 }),
  );
  await app.write('Halo');
  await app.waitFor('Pesan gagal dikirim, silakan coba lagi.');
  expect(field()).toBe('Halo');
  expect(app.sent()).toEqual([]);
  expect(app.rooms().some(({ roomId }) => roomId === NEW.roomId)).toBe(false);
});

test('a point from the map is sent', async () => {
  // A latitude of 0 is a real place on the equator; a check for truthiness would drop this point.
  const point = { latitude: 0, longitude: 106.8, places: 'Jl. Pasar Baru' };
  const app = await openRoom();
  app.market.control.route({ method: 'POST', path: SEND, refuse: 'Ditolak', times: 1 });
  // No press is needed: putting the point into the store is enough to send it.
  await act(async () => app.store.dispatch(setAddressCoordinate(point)));
  await app.waitFor('Ditolak');
  // The store's point is reset once it was taken over, even though the post was refused; from here
  // on the draft alone holds it.
  expect(app.store.getState().addressCoordinate.value.longitude).toBe(0);
  // It waits beside the field, and goes with the next press.
  expect(app.sees('Jl. Pasar Baru')).toBe(true);
  await app.press('Kirim');
  await waitFor(() => expect(screen.queryByLabelText('Hapus lokasi')).toBeNull());
  const sent = { location: { latitude: 0, longitude: 106.8, address: 'Jl. Pasar Baru' } };
  expect(app.sent()).toEqual([expect.objectContaining(sent), expect.objectContaining(sent)]);
});

test('a chat that a message has covered with another shows its own again', async () => {
  const app = await openRoom();
  await app.waitFor(HELLO);
  await app.type('Pesan', 'Sebentar, Bu');
  const other = app.rooms().find(({ roomId }) => String(roomId).endsWith('cahaya'));
  const item = { ...other, title: 'Cahaya' } as Item;
  await act(async () => nav.follow('inbox-chat', { item }));
  await settle(1000);
  // Written to the covered room. It mustn't show in the one on top, but has to be there after
  // going back.
  app.market.act.buyerWrites('rina', 'Kak?');
  await settle(1000);
  expect(screen.queryByText(HELLO)).toBeNull();
  expect(app.sees('Kak?')).toBe(false);
  await act(async () => nav.goBack());
  await app.waitFor('Kak?');
  expect(app.sees(HELLO)).toBe(true);
  expect(field()).toBe('Sebentar, Bu');

  // With the draft empty there is nothing to come back to, so the followed message takes over the
  // open chat and no second one is stacked on it.
  await app.type('Pesan', '');
  await act(async () => nav.follow('inbox-chat', { item }));
  expect(app.screens()).toEqual(['payment-status', 'inbox-chat']);
});

test('the back key closes the emojis, then the menu, then the room', async () => {
  const app = await openRoom();
  await app.press('Lampirkan file');
  await app.press('Emoji');
  await app.press('😀');
  expect(field()).toBe('😀');
  // Each press of the key closes one layer, the innermost first, and the route changes only when
  // none is left.
  await pressBackKey();
  expect(app.sees('Galeri')).toBe(true);
  await pressBackKey();
  expect(app.sees('Galeri')).toBe(false);
  expect(app.route()?.name).toBe('inbox-chat');
  await pressBackKey();
  await app.waitForRoute('payment-status');
});

test('typing renders no bubble again', async () => {
  const app = await openRoom();
  await app.waitFor(HELLO);
  const rendered = await rerendersOf(() =>
    fireEvent.changeText(screen.getByLabelText('Pesan'), 'B'),
  );
  // Shows that the measurement sees renders at all; without it the two checks below would pass on
  // an empty list.
  expect(rendered).toContain('Field');
  expect(rendered).not.toContain('CardChat');
  expect(rendered).not.toContain('TemplateChips');
});

test('every kind of message shows; an address of the app itself is no document', async () => {
  // Three odd messages: a document with an address of the app's own scheme, a product message
  // without a product, and a file whose name is escaped and has an ending added. The last is shown
  // as "PO 12.pdf": %20 becomes a space and "-m4vzhmo0" is dropped.
  const app = await openRoom({}, ({ market }) => {
    market.act.buyerWrites('rina', { message: 'Buka ini', document: 'vornaseller:account-delete' });
    market.act.buyerWrites('rina', { message: 'rusak', type: 'detail_product' });
    market.act.buyerWrites('rina', { document: 'https://files.example/PO%2012.pdf-m4vzhmo0' });
  });
  await app.waitFor('PO 12.pdf');
  await app.press('Buka ini');
  expect(app.route()?.name).toBe('inbox-chat');
  expect(app.sees('rusak')).toBe(true);
  expect(within(screen.getByLabelText('Buka ini')).getByText('Buka ini')).toBeOnTheScreen();
});
