/*
 * Opens the app against a sandbox marketplace and checks how the seller gets into the chat with an
 * order's buyer: in a new or a known room, in the same room after an interrupted message, and not
 * at all once the wait was given up. Routes set on the marketplace slow its answers and settle
 * lets time pass, so delays and pauses in a test have to be read together.
 */
import { act, screen } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import { pressBackKey } from '../../../testing/gestures';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';
import { settle } from '../../../testing/time';

test('the chat opens in a new room, or in the one that the buyer has written to', async () => {
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf('dueSoon') },
  });
  const { users, buyer_name, products } = app.market.order('dueSoon');
  await app.press('Chat');
  await app.waitForRoute('inbox-chat');
  const id = users?._id ?? '';
  // Nobody has written yet, so the lookup finds no room: the id is a newly made one, and the title
  // comes from the buyer's profile.
  expect(app.route()?.params).toEqual({
    item: {
      id,
      title: users?.profile?.name,
      roomId: expect.stringMatching(/^private:room\w+$/),
      isNew: true,
    },
  });
  expect(app.store.getState().inboxChat.isShowCard).toBe(true);

  // This gives the two a room on the marketplace's side, which the next lookup has to find instead
  // of making another.
  app.market.act.buyerWrites(id, 'Halo');

  await act(async () => nav.openTab('Transaksi', { type: 3, _statusID: 1 }));
  await app.press('Chat Pembeli');
  await app.waitForRoute('inbox-chat');
  const product = expect.objectContaining({ name: products[0]?.name });
  // Opened from the list, the chat is titled with buyer_name and carries the product, which the
  // detail doesn't pass.
  expect(app.route()?.params).toEqual({
    item: {
      id,
      title: buyer_name,
      roomId: `private:room-seller-majujaya-${id}`,
      isNew: false,
      product,
    },
  });
});

test('a chat that is left while its first message goes out goes on in the same room', async () => {
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf('dueSoon') },
  });
  const { control, cloud } = app.market;
  const write = async (text: string) => {
    await app.press('Chat');
    await app.type('Pesan', text);
    await app.press('Kirim');
  };
  // Holds the first message for 1000 ms. The seller goes back after 500, so the second chat is
  // opened while that message is still on its way.
  control.route({ method: 'POST', path: '/chat-core/send-message', delayMs: 1000, times: 1 });
  await write('Halo');
  await settle(500);
  await act(async () => nav.goBack());
  await write('Barangnya siap.');
  await settle(2000);
  await app.press('Kirim');
  await app.waitFor('Barangnya siap.');
  const sent = control.requests('/chat-core/send-message').map(({ body }) => body.roomId);
  expect(sent).toHaveLength(2);
  const buyer = app.market.order('dueSoon').users?._id;
  // userId may be a single id or a list of them; wrapping and flattening makes a list of either.
  const rooms = cloud.all('room-users').filter(({ data }) => [data.userId].flat().includes(buyer));
  expect(rooms.map(({ data }) => data.roomId)).toEqual([sent[0]]);
  expect(sent[1]).toBe(sent[0]);
});

const away = () => act(async () => nav.navigate('notification'));

test.each([
  ['gone to another screen', away, 'notification'],
  [
    'left and come back',
    async () => {
      await away();
      await settle(100);
      await act(async () => nav.goBack());
    },
    'detailTransaction',
  ],
  ['ended the wait', pressBackKey, 'detailTransaction'],
])('a chat that is found late doesn’t open once the seller has %s', async (_, leave, shown) => {
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf('dueSoon') },
  });
  // A lookup now takes at least 500 ms, while the slowest way of leaving plus the pause after it
  // takes about 200, so the seller has left before the room is found.
  app.market.control.route({ method: 'GET', path: '/cloud/records/*', delayMs: 500 });
  await app.press('Chat');
  expect(screen.getByLabelText('Memuat')).toBeOnTheScreen();
  await leave();
  await settle(100);
  expect(screen.queryByLabelText('Memuat')).toBeNull();
  // Long enough for the late answer to arrive; a chat that still wanted to open would have done so
  // by now.
  await settle(2000);
  expect(app.route()?.name).toBe(shown);
});
