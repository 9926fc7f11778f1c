import type { Locator, Page } from '@playwright/test';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import type { Running } from '../sandbox/serve.ts';
import { expect, expectScreen, signIn, test } from './app.ts';

const LIST = '/seller/transaction/orders';

/** The Transaksi tab, of a seller who has seen its notices. */
async function openOrders(app: Page, shop: Running) {
  shop.market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
  await signIn(app, shop);
  await app.getByRole('tab', { name: /^Transaksi/ }).click();
  const list = app.getByTestId('orders-');
  await expect(list.getByText(/^VSO-/).first()).toBeVisible();
  return list;
}

/** The number of the order in the middle of the list; '' while there is none. */
const inTheMiddle = (list: Locator) =>
  list.evaluate((element) => {
    const { top, bottom } = element.getBoundingClientRect();
    const isThere = (text: Element) => {
      const { y } = text.getBoundingClientRect();
      return /^VSO-\d+$/.test(text.textContent ?? '') && y > top + 50 && y < bottom - 50;
    };
    return [...element.querySelectorAll('*')].find(isThere)?.textContent ?? '';
  });

test('thousands of orders scroll smoothly, and wait where they were left', async ({
  app,
  shop,
}) => {
  shop.market.reset('large');
  const list = await openOrders(app, shop);
  const pages = () => shop.market.control.requests(LIST).map(({ query }) => Number(query.page));
  await list.hover();
  await expect(async () => {
    await app.mouse.wheel(0, 3000);
    expect(Math.max(...pages())).toBeGreaterThan(12);
  }).toPass({ intervals: [100] });
  await app.mouse.wheel(0, -6000);
  await expect.poll(() => inTheMiddle(list)).not.toBe('');
  expect(await app.getByText(/^VSO-/).count()).toBeLessThan(50);

  const order = await inTheMiddle(list);
  const asked = pages().length;
  await list.getByText(order, { exact: true }).click();
  await expectScreen(app, 'detailTransaction');
  await expect(app.getByText('Detail Pesanan')).toBeVisible();
  await app.goBack();
  await expect.poll(() => inTheMiddle(list)).toBe(order);
  expect(pages()).toHaveLength(asked);
});
