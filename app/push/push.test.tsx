/*
 * Follows push messages from their arrival to the screen that a tap on them opens. Small tables
 * check the notice's channel and sound and the choice of target, by calling the functions
 * directly. The later tests run the whole way, with a message sent by the market or one that
 * started the app, and press the notice as a seller would. Others guard what the seller is busy
 * with: typed forms, an open room, a screen he has gone on to. The simulated push service is
 * shared between the tests and put back after each.
 */
import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '../../core/navigation/navigation';
import { isShowAttachProduct } from '../../features/chat/actions';
import { changeAppState } from '../../platform/app/appState';
import { browserPush, type PushMessage } from '../../platform/push/push';
import { reports } from '../../platform/reporting/reports';
import { ORDER_NOTICES } from '../../sandbox/seed/orderNotices';
import { openApp } from '../../testing/openApp';
import { settle } from '../../testing/time';
import { getChannelNotifcationId, getSoundNotifcation, onFirestoreNotificaiton } from './notices';
import { onNotificationNavigate, type PushNotificationData } from './taps';

const order = (type: string, more = {}): PushNotificationData => ({
  type,
  invoice_number: 'INV-1',
  ...more,
});

afterEach(() => {
  // The object outlives a single test. A message left in initial would open its order at the next
  // start.
  Object.assign(browserPush, { initial: null, token: '' });
  changeAppState('active');
});

// In the last row the Android sound is set to "default" and wins, although the general one names
// the app's own sound.
test.each<[PushMessage['notification'], string, string]>([
  [undefined, 'DEFAULT_NOTIFICATION', 'default'],
  [{ sound: 'notif_vorna_2' }, 'SOUND_VORNA_2', 'notif_vorna_2.mp3'],
  [{ android: { sound: 'notif_vorna_2.mp3' } }, 'SOUND_VORNA_2', 'notif_vorna_2.mp3'],
  [{ sound: 'notif_vorna_2', android: { sound: 'default' } }, 'DEFAULT_NOTIFICATION', 'default'],
])('a message with %p goes to channel %s', (notification, channel, sound) => {
  expect(getChannelNotifcationId({ notification })).toBe(channel);
  expect(getSoundNotifcation({ notification })).toBe(sound);
});

/** What the marketplace's notification history was told. */
function marked({ market }: Awaited<ReturnType<typeof openApp>>) {
  // Counts PUT requests whatever their path, so an empty list means that no notice was marked as
  // seen.
  const told = market.control.requests().filter(({ method }) => method === 'PUT');
  return told.map(({ body }) => body);
}

/**
 * Without params the route must have none, and without history nothing may have been sent.
 */
type Opened = { key: string; params?: object; history?: object };

/** The screens a tap finds open, with what they were opened with. */
const OPEN = { help: undefined, detailTransaction: { transaction_id: 'INV-0' } };

// A named screen goes before the type: the first row is a new order and still opens bank. Its
// broken JSON counts as an empty record, so only notificationData arrives. For choose-category,
// "Baju" is dropped because selected must be a list, and "x" because setSelect must be a function,
// while prodType passes as a record. The reupload message marks nothing, as it has neither a
// notification_type nor the type new-order. The unknown room leads only to the inbox.
test.each<[PushNotificationData, keyof typeof OPEN, Opened]>([
  [
    { route_mobile: 'bank', route_params_mobile: 'not JSON', type: 'new-order' },
    'help',
    {
      key: 'bank',
      params: { notificationData: expect.anything() },
      history: { type: 'new_order' },
    },
  ],
  [
    { route_mobile: 'help', route_params_mobile: '{"tab":2}' },
    'help',
    { key: 'help', params: { tab: 2, isSameScreen: true } },
  ],
  [
    { route_mobile: 'previewDocument', route_params_mobile: '{"title":"Faktur","link":null}' },
    'help',
    {
      key: 'previewDocument',
      params: { title: 'Faktur', link: undefined, notificationData: expect.anything() },
    },
  ],
  [
    {
      route_mobile: 'choose-category',
      route_params_mobile: '{"selected":"Baju","prodType":{"stuff":{}},"setSelect":"x"}',
    },
    'help',
    {
      key: 'choose-category',
      params: { prodType: { stuff: {} }, notificationData: expect.anything() },
    },
  ],
  [{ route_mobile: 'no-such-screen' }, 'help', { key: 'help' }],
  [
    order('process-order', { notification_type: 'order' }),
    'help',
    {
      key: 'detailTransaction',
      params: { transaction_id: 'INV-1', isSameScreen: false },
      history: { type: 'order' },
    },
  ],
  [
    order('reupload-faktur'),
    'detailTransaction',
    { key: 'detailTransaction', params: { transaction_id: 'INV-1', isSameScreen: true } },
  ],
  [{ channel: '{"channel_url":"no-such-room"}' }, 'help', { key: 'InboxStack' }],
  [{ type: 'promo' }, 'help', { key: 'help' }],
])('a tap on %j over "%s" opens %j', async (data, from, { key, params, history }) => {
  const app = await openApp(from, { signedIn: true, params: OPEN[from] });
  onNotificationNavigate({ data });
  // Just past the 500 ms that a tap waits before it acts.
  await settle(600);
  expect(app.route()?.name).toBe(key);
  // toEqual treats a value of undefined like a missing one, so this doesn't tell the two apart.
  expect(app.route()?.params).toEqual(params);
  expect(marked(app)).toEqual(history ? [{ mobile: true, ...history }] : []);
});

const BILLS = { transType: 4, subMenu: 2 };

// The tab can be named directly or inside a drawer's parameters; both have to arrive at the same
// list.
test.each<PushNotificationData>([
  { route_mobile: 'Transaksi', route_params_mobile: JSON.stringify(BILLS) },
  {
    route_mobile: 'drawer',
    route_params_mobile: JSON.stringify({ screen: 'Transaksi', params: BILLS }),
  },
])('a tap on %j opens the tab there, over a form with what was typed', async (data) => {
  const app = await openApp('drawer', { signedIn: true, seen: ORDER_NOTICES });
  const { control } = app.market;
  const tap = async () => {
    // Empties the log, so that the second tap can't pass on the list that the first one loaded.
    control.clearRequests();
    onNotificationNavigate({ data });
    await settle(2500);
    expect(app.route()?.name).toBe('TransactionStack');
    const lists = control.requests('/seller/transaction/orders').map(({ query }) => query);
    // The tab's numbers reach the marketplace as the query's texts: transType 4 as type "4" and
    // subMenu 2 as status "2".
    expect(lists).toContainEqual(expect.objectContaining({ type: '4', status: '2' }));
  };
  await tap();
  // The drawer was open already, so the tap changes its tab and puts no second one on top.
  expect(app.screens()).toEqual(['drawer']);

  await app.open('formJobExp');
  await app.type('Nama Pekerjaan', 'Pengadaan Kursi');
  await tap();
  // Two steps back lead from the tab to the form. Had the tap returned to the drawer below, the
  // form would have been closed and its text lost.
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.goBack());
  await app.waitForRoute('formJobExp');
  expect(screen.queryByDisplayValue('Pengadaan Kursi')).not.toBeNull();
});

// The token is looked at when the delay is over, before anything else, so neither a screen opens
// nor a request goes out. The tap isn't kept for after the login either.
test('a tap while nobody is signed in is forgotten', async () => {
  const app = await openApp('login');
  onNotificationNavigate({ data: order('new-order') });
  await settle(600);
  expect(app.route()?.name).toBe('login');
  expect(marked(app)).toEqual([]);
});

test('a push shows as a notice, and its tap opens the order', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.control.push({
    notification: { title: 'Pesanan dibatalkan' },
    data: { type: 'cancel-order', invoice_number: 'INV-7' },
  });
  await app.press('Pesanan dibatalkan');
  await app.waitForRoute('detailTransaction');
  // False, because help was open and the order had to be opened as a new screen.
  expect(app.route()?.params).toEqual({ transaction_id: 'INV-7', isSameScreen: false });
  // Among the order messages only a cancelled one is reported to analytics.
  expect(reports.map(({ name }) => name)).toContain('notif_mobile_order_cancel_order');
});

test('in the background the app shows only what the system would not', async () => {
  const app = await openApp('help', { signedIn: true });
  await act(async () => changeAppState('background'));
  // With no notification in it, the message gets its title from its type, here "Pesanan Baru".
  // Having no invoice_number or order_id, it falls back on id for the order to open.
  await act(async () => onFirestoreNotificaiton({ data: { type: 'new-order', id: 'INV-8' } }));
  await app.press('Pesanan Baru');
  await app.waitForRoute('detailTransaction');
  app.market.control.push({
    notification: { title: 'Pesan baru' },
    data: { route_mobile: 'term' },
  });
  await app.press('Pesan baru');
  await app.waitForRoute('term');
});

test('the message whose tap started the app opens its target', async () => {
  // Has to be set before the app opens, since the start is when it is read.
  browserPush.initial = { data: { type: 'new-order', id: 'INV-9' } };
  // No first screen is given, so the app goes through its own start, and the target must still be
  // open after that.
  const app = await openApp(undefined, { signedIn: true });
  await app.waitForRoute('detailTransaction');
});

/** Answers in the open room, and gives the buyer who was written to. */
async function answer({ market, ...app }: Awaited<ReturnType<typeof openApp>>) {
  // Waits for the buyer's name as well as for the route, so that the text is typed into a room
  // that has loaded.
  await app.waitForRoute('inbox-chat');
  await app.waitFor('Rina Wulandari');
  await app.type('Pesan', 'Bisa');
  await app.press('Kirim');
  await app.waitFor('Bisa');
  // One entry for each message sent, so comparing with a list of one also proves that it went out
  // just once.
  return market.control.requests('/chat-core/send-message').map(({ body }) => body.receiver);
}
const RINA_ROOM = 'private:room-seller-majujaya-buyer-rina';
const RINA = [{ id: 'buyer-rina', role: 'buyer' }];

test('a buyer’s message whose tap started the app opens his room, over the inbox', async () => {
  // The channel comes as a record here; the table above has one as JSON text. Both are read alike.
  browserPush.initial = { data: { channel: { channel_url: RINA_ROOM } } };
  const app = await openApp(undefined, { signedIn: true });
  expect(await answer(app)).toEqual(RINA);
  // At the start the drawer is on top, so the inbox is opened first and the room over it, and
  // going back finds the inbox.
  await app.press('Kembali');
  await app.waitForRoute('InboxStack');
  await app.waitFor('Bisa');
});

test('a buyer’s message over a form leaves what was typed there', async () => {
  // Set before the app opens, so that this device has a token by the time the buyer writes.
  browserPush.token = 'phone';
  const app = await openApp('formCompanySdm', { signedIn: true, from: 'companySdm' });
  await app.type('Nama', 'Dewi Lestari');
  await act(async () => app.market.act.buyerWrites('rina', 'Halo?'));
  await settle(5000);
  await app.press('Rina Wulandari');
  expect(await answer(app)).toEqual(RINA);
  // Over a form no inbox is put in between, so one step back is enough to return to it.
  await app.press('Kembali');
  await app.waitForRoute('formCompanySdm');
  expect(screen.getByDisplayValue('Dewi Lestari')).toBeOnTheScreen();
});

test('a message of the buyer whose room is open leaves what is about to be sent there', async () => {
  const product = { id: 'product-1', name: 'Buku Agenda' };
  // The room's id equals the one in the message below, which is how the tap finds that the seller
  // is there already.
  const item = { roomId: RINA_ROOM, id: 'buyer-rina', title: 'Rina', product };
  const app = await openApp('inbox-chat', { signedIn: true, from: 'help', params: { item } });
  await act(async () => app.store.dispatch(isShowAttachProduct(true)));
  await app.waitFor('Buku Agenda');
  onNotificationNavigate({ data: { channel: { channel_url: RINA_ROOM } } });
  await settle(2000);
  // The tap ends before it opens anything. A room opened anew would come with the item that was
  // looked up, without this product.
  expect(app.sees('Buku Agenda')).toBe(true);
});

test('a buyer’s room that takes long to find opens over nothing that the seller has gone on to', async () => {
  const app = await openApp('help', { signedIn: true });
  // The tap acts at 500 ms and the buyer's record takes 5000 more, so the room is found only after
  // the seller has opened the form at about 3000.
  app.market.control.route({ method: 'GET', path: '/user/:id', delayMs: 5000 });
  onNotificationNavigate({ data: { channel: { channel_url: RINA_ROOM } } });
  await settle(3000);
  await app.open('formJobExp');
  // Lasts beyond the late answer. By then the top route has another key than when the search
  // began, and the room is given up.
  await settle(5000);
  expect(app.route()?.name).toBe('formJobExp');
});

test('a notice that its cross closes opens nothing', async () => {
  const app = await openApp('help', { signedIn: true });
  app.market.control.push({
    notification: { title: 'Pesanan dibatalkan' },
    data: { type: 'promo' },
  });
  await app.waitFor('Pesanan dibatalkan');
  await app.press('Tutup pemberitahuan');
  expect(app.sees('Pesanan dibatalkan')).toBe(false);
  expect(app.route()?.name).toBe('help');
});
