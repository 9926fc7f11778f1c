/*
 * Gives the order tests a seller who isn't interrupted by notices, and one set of actions that
 * works both on the order's card and on its own page. A test calls open() to find an order,
 * press() and pick() to work on it, back() to return to the list, and changes() to see what was
 * sent.
 */
import type { Page } from '@playwright/test';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import type { PlanName } from '../sandbox/seed/plans.ts';
import type { Running } from '../sandbox/serve.ts';
import { button, chooseFile, expect, pdf, test as base } from './app.ts';

/** A seller who knows the notices that would cover the orders. */
export const test = base.extend<{ shop: Running }>({
  shop: async ({ shop }, give) => {
    // Done before the fixture is handed on, so the notices count as seen by the time a test uses
    // the shop.
    shop.market.account().user.seller?.flagging?.push(...ORDER_NOTICES);
    await give(shop);
  },
});

export const HOSTS = ['list', 'detail'] as const;
export type Host = (typeof HOSTS)[number];

/** One order where the seller works on it: on its card, or on its own page. */
export function ordersOf(app: Page, { market }: Running) {
  const list = app.getByTestId('orders-');
  // A dialog often repeats the name of the button that opened it; last() takes the one later in
  // the page. The double click makes every press through here a test against sending twice.
  const press = (name: string) => button(app, name).last().dblclick();
  const openDetail = async (plan: PlanName) => {
    await list.getByText(market.order(plan).sales_order_number).click();
    await expect(app.getByText('Detail Pesanan')).toBeVisible();
  };
  const find = async (plan: PlanName, host: Host) => {
    const { sales_order_number } = market.order(plan);
    await app.getByPlaceholder('Cari pesanan (pembeli,..)').fill(sales_order_number);
    // An array must match in number as well as in text, so this waits until the search has left
    // exactly this order.
    await expect(list.getByText(/^VSO-/)).toHaveText([sales_order_number]);
    if (host === 'detail') await openDetail(plan);
  };
  return {
    list,
    press,
    find,
    openDetail,
    async open(plan: PlanName, host: Host) {
      await app.getByRole('tab', { name: 'Transaksi' }).click();
      await find(plan, host);
    },
    async back() {
      await button(app, 'Kembali').last().click();
      await expect(app.getByText('Detail Pesanan')).toBeHidden();
    },
    async pick(name: string, from: string) {
      await chooseFile(app, button(app, from).last(), pdf(name));
      await expect(app.getByText(name)).toBeVisible();
    },
    /** What the marketplace was asked to change about an order. */
    changes: (plan: PlanName) =>
      market.control
        .requests()
        .filter(
          ({ method, path }) =>
            method !== 'GET' && path.includes(market.order(plan).invoice_number),
        )
        .map(({ method, path, body }) => [method, path, body] as const),
  };
}
