/*
 * Tests of when the chat's cloud client is loaded and how fast it delivers. The first notes every
 * outgoing request and expects none until the seller presses "Chat"; the second writes as buyers,
 * before and during a break, and waits for the texts in the inbox.
 */
import type { Page } from '@playwright/test';
import { button, expect, signIn } from './app.ts';
import { ordersOf, test } from './orderHosts.ts';

// The stand-in lets its pages call no other site.
test.use({ bypassCSP: true });

/** Whether no further script has come for a while. */
async function loadedAhead(page: Page) {
  const count = () =>
    page.evaluate(
      () =>
        performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js')).length,
    );
  const before = await count();
  await page.waitForTimeout(1500);
  return before === (await count());
}

test('the cloud’s client loads, and calls out, only for a seller who opens a chat', async ({
  page,
  shop,
}) => {
  // As a build that has a cloud project: there the bundler writes the setting in place of nothing.
  let isSet = false;
  await page.route('**/index-*.js', async (route) => {
    const response = await route.fetch();
    const code = await response.text();
    // Turns `FIREBASE_CORE_API_KEY:void 0` into `FIREBASE_CORE_API_KEY:"test"`, and the project id
    // likewise.
    const body = code.replace(/(FIREBASE_CORE_(PROJECT_ID|API_KEY)):void 0/g, '$1:"test"');
    // Remembers whether any script was changed. If none was, the silence checked below would prove
    // nothing, so the test insists on it after signing in.
    isSet ||= body !== code;
    await route.fulfill({ response, body });
  });
  // Calls to https addresses are cut off, but the listener below still notes that they were tried.
  await page.route(/^https:/, (route) => route.abort());
  const asked: string[] = [];
  page.on('request', (request) => {
    const url = request.url();
    // Noted are requests that leave the shop's address, and those within it that name the cloud or
    // its client.
    if (!url.startsWith(shop.url) || /firebase|\/cloud\//i.test(url)) asked.push(url);
  });

  await page.goto(shop.url);
  await signIn(page, shop);
  expect(isSet).toBe(true);
  await ordersOf(page, shop).open('dueSoon', 'detail');
  await expect(button(page, 'Chat')).toBeVisible();
  // The screens' own files load ahead, those of the chat among them.
  await expect.poll(() => loadedAhead(page), { timeout: 30_000 }).toBe(true);
  expect(asked).toEqual([]);

  await button(page, 'Chat').click();
  await expect.poll(() => asked.some((url) => url.includes('firebaseCloud'))).toBe(true);
  await expect.poll(() => asked.some((url) => url.includes('signInWithCustomToken'))).toBe(true);
});

test('what buyers write stands in the inbox within a second, after a break too', async ({
  seller,
  shop,
}) => {
  await seller.getByRole('tab', { name: /^Chat/ }).click();
  await expect(seller.getByText('Selamat pagi, apakah bisa dikirim hari ini?')).toBeVisible();
  shop.market.act.buyerWrites('rina', 'Ada yang merah?');
  await expect(seller.getByText('Ada yang merah?')).toBeVisible({ timeout: 1000 });

  shop.market.act.cloudBreaks();
  shop.market.act.buyerWrites('rina', 'Atau yang biru?');
  shop.market.act.buyerWrites('doni', 'Halo, saya Doni');
  // The break lasts a while, so both texts have to be caught up on afterwards.
  await seller.waitForTimeout(1500);
  shop.market.act.cloudReturns();
  await expect(seller.getByText('Atau yang biru?')).toBeVisible();
  await expect(seller.getByText('Halo, saya Doni')).toBeVisible();
});
