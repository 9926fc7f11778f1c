/*
 * Checks the order list at its limits: thousands of rows, a saved report, and a narrow screen.
 * openOrders() marks the notices as seen, signs in and hands back the list that the tests scroll
 * and search. Positions and heights are measured inside the page, while the request log tells
 * which pages of orders were loaded.
 */
import type { Locator, Page } from '@playwright/test';
import { readFile } from 'node:fs/promises';
import { ORDER_NOTICES } from '../sandbox/seed/orderNotices.ts';
import type { Running } from '../sandbox/serve.ts';
import { button, expect, expectScreen, signIn, test } from './app.ts';

const LIST = '/seller/transaction/orders';

/** The Transaksi tab, of a seller who has seen its notices. */
async function openOrders(app: Page, shop: Running) {
  // Comes before signing in, so that the app finds the notices already seen when it loads the
  // account.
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
      // Keeps 50 pixels clear of both edges, so a row that is half cut off isn't taken. In a list
      // from 100 to 700, the text must start between 150 and 650.
      return /^VSO-\d+$/.test(text.textContent ?? '') && y > top + 50 && y < bottom - 50;
    };
    // Takes the first match in document order. The order number must be the element's entire text,
    // which rules out the card around it.
    return [...element.querySelectorAll('*')].find(isThere)?.textContent ?? '';
  });

test('thousands of orders scroll smoothly, and wait where they were left', async ({
  app,
  shop,
}) => {
  // Resetting comes first, because openOrders() then changes the account and signs in on the new
  // data.
  shop.market.reset('large');
  const list = await openOrders(app, shop);
  const pages = () => shop.market.control.requests(LIST).map(({ query }) => Number(query.page));
  await list.hover();
  // Scrolls on every 100 ms until a page beyond the twelfth is asked for. Before any request
  // Math.max() gives -Infinity, which just leads to another try.
  await expect(async () => {
    await app.mouse.wheel(0, 3000);
    expect(Math.max(...pages())).toBeGreaterThan(12);
  }).toPass({ intervals: [100] });
  await app.mouse.wheel(0, -6000);
  await expect.poll(() => inTheMiddle(list)).not.toBe('');
  // More than twelve pages have been asked for, yet fewer than 50 order numbers are in the page:
  // rows far out of sight must not stay there.
  expect(await app.getByText(/^VSO-/).count()).toBeLessThan(50);

  const order = await inTheMiddle(list);
  // Remembers how many list requests there were. The same number after going back proves that the
  // list was kept and not loaded again.
  const asked = pages().length;
  await list.getByText(order, { exact: true }).click();
  await expectScreen(app, 'detailTransaction');
  await expect(app.getByText('Detail Pesanan')).toBeVisible();
  await app.goBack();
  await expect.poll(() => inTheMiddle(list)).toBe(order);
  expect(pages()).toHaveLength(asked);
});

/** So many days ago, as the calendar names it: "3 Januari 2027". */
const dayInJakarta = (daysAgo: number) =>
  new Date(Date.now() - daysAgo * 86_400_000).toLocaleDateString('id-ID', {
    timeZone: 'Asia/Jakarta',
    dateStyle: 'long',
  });

test('a report of thirty days is saved as the marketplace wrote it', async ({ app, shop }) => {
  await openOrders(app, shop);
  await button(app, 'Lainnya').click();
  await app.getByText('Download Laporan').click();
  // Both ends count, so 29 days ago up to today makes the thirty days that the button names.
  const [first, last] = [dayInJakarta(29), dayInJakarta(0)];
  // The second word is the month: "3 Januari 2027" gives "Januari". If today is 10 June, the first
  // day is 12 May, so the calendar goes back a month for it and forward again for today.
  const isLastMonth = first.split(' ')[1] !== last.split(' ')[1];
  if (isLastMonth) await button(app, 'Bulan sebelumnya').click();
  await button(app, first).click();
  if (isLastMonth) await button(app, 'Bulan berikutnya').click();
  await button(app, last).click();
  await button(app, '30 Hari Terpilih').dblclick();
  await expect(app.getByText('Diproses', { exact: true }).last()).toBeVisible();
  expect(shop.market.control.requests('/seller/export/orders')).toHaveLength(1);

  await shop.market.act.reportIsReady();
  await button(app, 'Lihat Semua').click();
  await expectScreen(app, 'export-history');
  // The wait starts before the press, as a download that began earlier than the wait would be
  // missed.
  const saving = app.waitForEvent('download');
  await app
    .getByRole('button', { name: /^Download Export_/ })
    .first()
    .click();
  const written = await readFile(await (await saving).path());
  const { file_path = '' } = shop.market.account().reports[0] ?? {};
  // Drops what stands before the first slash, so "a/b.csv" becomes "/b.csv" under /files. The
  // saved file is then compared with the stored one byte by byte.
  const stored = await fetch(`${shop.url}/files${file_path.slice(file_path.indexOf('/'))}`);
  expect(written.equals(Buffer.from(await stored.arrayBuffer()))).toBe(true);
});

test('on a narrow phone a button grows with a label of two lines, and the one beside it, too', async ({
  app,
  shop,
}) => {
  await app.setViewportSize({ width: 360, height: 800 });
  const list = await openOrders(app, shop);
  const accept = button(list, 'Mulai Pengerjaan').first();
  await list.hover();
  // The short timeout lets a failed look end quickly, so that the next try can scroll another 300
  // pixels.
  await expect(async () => {
    await app.mouse.wheel(0, 300);
    await expect(accept).toBeVisible({ timeout: 300 });
  }).toPass();
  // Climbs from the button to the nearest ancestor that holds at least two buttons, which is
  // enough to reach its neighbour. The first height is that of the label inside the button, the
  // others are those of the buttons; a label of 40 pixels would call for 54 on both.
  const [label = 0, ...buttons] = await accept.evaluate((element) => {
    let card: Element = element;
    while (card.querySelectorAll('[role=button]').length < 2 && card.parentElement) {
      card = card.parentElement;
    }
    const views = [element.firstElementChild, ...card.querySelectorAll('[role=button]')];
    return views.map((view) => view?.getBoundingClientRect().height ?? 0);
  });
  // Two lines with room above and below, and "Tolak Pesanan" as high.
  expect(buttons).toEqual([label + 14, label + 14]);
});
