import { act } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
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

test('a chat that is found late doesn’t cover the screen that the seller has gone to', async () => {
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf('dueSoon') },
  });
  app.market.control.route({ method: 'GET', path: '/cloud/records/*', delayMs: 300 });
  await app.press('Chat');
  await act(async () => nav.navigate('notification'));
  await settle(1000);
  expect(app.route()?.name).toBe('notification');
});
