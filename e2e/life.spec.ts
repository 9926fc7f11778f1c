/*
 * Keeps the sandbox marketplace running by itself, moves its clock on by a minute and follows the
 * notice of an order to its detail.
 */
import { live } from '../sandbox/life/live.ts';
import { expect, expectScreen, test } from './app.ts';

test('a new order comes in by itself, and its notice opens it', async ({ seller, shop }) => {
  const stop = live(shop.market);
  shop.market.moveClock({ minutes: 1 });
  await seller.getByText('Pesanan Baru', { exact: true }).first().click();
  await expectScreen(seller, 'detailTransaction');
  stop();
  expect(shop.market.account().orders[0]?.logs[0]?.status?.name).toMatch(/Dibayar|Disetujui/);
});
