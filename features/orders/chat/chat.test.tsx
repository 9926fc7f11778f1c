import { act } from '@testing-library/react-native';
import { nav } from '../../../core/navigation/navigation';
import { ORDER_NOTICES } from '../../../sandbox/seed/orderNotices';
import { invoiceOf } from '../../../testing/invoiceOf';
import { openApp } from '../../../testing/openApp';

const room = { roomId: expect.stringMatching(/^private:room\w+$/), isNew: true };

test('the chat opens with the buyer, from the list with the product too', async () => {
  const app = await openApp('detailTransaction', {
    signedIn: true,
    seen: ORDER_NOTICES,
    params: { transaction_id: invoiceOf('dueSoon') },
  });
  const { users, buyer_name, products } = app.market.order('dueSoon');
  await app.press('Chat');
  await app.waitForRoute('inbox-chat');
  const buyer = { ...room, id: users?._id };
  expect(app.route()?.params).toEqual({ item: { ...buyer, title: users?.profile?.name } });

  await act(async () => nav.openTab('Transaksi', { type: 3, _statusID: 1 }));
  await app.press('Chat Pembeli');
  await app.waitForRoute('inbox-chat');
  const product = expect.objectContaining({ name: products[0]?.name });
  expect(app.route()?.params).toEqual({ item: { ...buyer, title: buyer_name, product } });
});
