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
  expect(app.route()?.params).toEqual({
    item: {
      id,
      title: users?.profile?.name,
      roomId: expect.stringMatching(/^private:room\w+$/),
      isNew: true,
    },
  });
  expect(app.store.getState().inboxChat.isShowCard).toBe(true);

  app.market.act.buyerWrites(id, 'Halo');

  await act(async () => nav.openTab('Transaksi', { type: 3, _statusID: 1 }));
  await app.press('Chat Pembeli');
  await app.waitForRoute('inbox-chat');
  const product = expect.objectContaining({ name: products[0]?.name });
  expect(app.route()?.params).toEqual({
    item: { id, title: buyer_name, roomId: `private:room-${id}`, isNew: false, product },
  });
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
  app.market.control.route({ method: 'GET', path: '/cloud/records/*', delayMs: 500 });
  await app.press('Chat');
  expect(screen.getByLabelText('Memuat')).toBeOnTheScreen();
  await leave();
  await settle(100);
  expect(screen.queryByLabelText('Memuat')).toBeNull();
  await settle(2000);
  expect(app.route()?.name).toBe(shown);
});
